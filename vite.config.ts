import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'
import { loadedFiles } from './tools/loaded_files.ts'

export default defineConfig({
  root: 'www',
  base: './',
  // The page stands in www/, so for the development server its scripts lie outside.
  resolve: { alias: { '/src': fileURLToPath(new URL('src', import.meta.url)) } },
  server: { fs: { allow: ['..'] } },
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    assetsInlineLimit: 0,
    // Children often play on old tablets.
    target: ['chrome72', 'safari15'],
  },
  plugins: [loadedFiles()],
})
