import { cp, rm } from 'node:fs/promises'
import { buildContent, CONTENT } from './content'
import { buildPage } from './page'

/** Makes `dist/`: a static site, page and content, that any web server can serve from any folder. */
await buildContent()
const page = await buildPage()
await rm('dist', { recursive: true, force: true })
for (const folder of [CONTENT, page])
  await cp(folder, 'dist', { recursive: true, filter: file => !file.endsWith('.gz') })
await cp('LICENCES.md', 'dist/licences/art-and-fonts.md')
console.log('dist/ holds the site.')
