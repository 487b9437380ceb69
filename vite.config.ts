import { cpSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'

/** What the page loads by itself is copied as it is. */
const loadedFiles = ['manifest.json', 'settings.json', 'images', 'sounds']
const typefaces = ['fredoka', 'pacifico']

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
    // Children play on the tablets that their parents no longer use.
    target: ['chrome72', 'safari15'],
  },
  plugins: [
    {
      name: 'loaded-files',
      apply: 'build',
      writeBundle({ dir }) {
        for (const file of loadedFiles) cpSync(`www/${file}`, `${dir}/${file}`, { recursive: true })
        for (const name of typefaces) cpSync(`node_modules/@fontsource/${name}/LICENSE`, `${dir}/assets/${name}-LICENSE.txt`)
      },
    },
  ],
})
