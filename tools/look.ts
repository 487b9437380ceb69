// npm run look: any symbol in the browser, at any size and frame. It follows every change of a record or a drawing.
import { basename } from 'node:path'
import { fileURLToPath } from 'node:url'
import { createServer } from 'vite'
import { drawingOf, render, sharedColours } from './pictures/drawing'
import { pictureRows, root } from './pictures/table'

const server = await createServer({
  configFile: false,
  root: fileURLToPath(new URL('look/page', import.meta.url)),
  server: { fs: { allow: [root] }, port: 5180 },
  plugins: [
    {
      name: 'pictures',
      configureServer({ middlewares, watcher, ws }) {
        watcher.add(`${root}art`)
        watcher.on('all', (_event, file) => {
          if (file.startsWith(`${root}art`)) ws.send('drawing', basename(file, '.svg'))
        })
        middlewares.use('/pictures', (request, response) => {
          const row = pictureRows.find(({ id }) => request.url?.startsWith(`/${id}.png`))
          response.setHeader('Content-Type', row ? 'image/png' : 'application/json')
          response.end(row ? render(drawingOf(row, sharedColours()), row.fineness) : JSON.stringify(pictureRows))
        })
      },
    },
  ],
})
await server.listen()
server.printUrls()
