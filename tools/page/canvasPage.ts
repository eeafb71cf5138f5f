import { existsSync } from 'node:fs'
import { basename } from 'node:path'
import type { Plugin } from 'vite'

const html = (script: string): string => `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <link rel="icon" href="data:,">
  <title>${basename(script, '.ts')}</title>
  <style>html, body { height: 100%; margin: 0; overflow: hidden; background: #e8eefb }</style>
  <canvas></canvas>
  <script type="module" src="/${script}"></script>
</html>`

/** Address of the page on which a script of the project finds a canvas that fills the window. */
export const canvasPage = (script: string): string => script.replace(/ts$/, 'html')

/** Lets a development server answer with such pages. */
export const canvasPages: Plugin = {
  name: 'canvas-pages',
  configureServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      const script = request.url!.slice(1).replace(/html$/, 'ts')
      if (!request.url!.endsWith('.html') || !existsSync(script)) return next()
      response.setHeader('Content-Type', 'text/html; charset=utf-8')
      response.end(html(script))
    })
  },
}
