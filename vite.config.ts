import { cpSync } from 'node:fs'
import { defineConfig } from 'vite'

/** What the page loads by itself is copied as it is. */
const loadedFiles = ['manifest.json', 'settings.json', 'images', 'sounds']

export default defineConfig({
  root: 'www',
  base: './',
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    assetsInlineLimit: 0,
    // Children play on the tablets that their parents no longer use.
    target: ['chrome98', 'safari15.4'],
  },
  plugins: [
    {
      name: 'loaded-files',
      apply: 'build',
      writeBundle({ dir }) {
        for (const file of loadedFiles) cpSync(`www/${file}`, `${dir}/${file}`, { recursive: true })
      },
    },
  ],
})
