import { cp, rm } from 'node:fs/promises'
import { buildContent, CONTENT } from './content'
import { buildPage } from './page'

/** Makes `dist/`: a static site, page and content, that any web server can serve from any folder. */
await buildContent({ isPublished: true })
const page = await buildPage()
await rm('dist', { recursive: true, force: true })
for (const folder of [CONTENT, page])
  await cp(folder, 'dist', { recursive: true, filter: file => !/\.(br|gz|map|draft)$/.test(file) })
// What a browser needs to show the sources of an error is kept beside the site: players have no use for it.
await rm('dist.maps', { recursive: true, force: true })
await cp(`${page}/assets`, 'dist.maps', {
  recursive: true,
  filter: file => !/\.\w+$/.test(file) || file.endsWith('.map'),
})
await cp('LICENCES.md', 'dist/licences/art-and-fonts.md')
console.log('dist/ holds the site.')
