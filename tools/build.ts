import { cp, rm } from 'node:fs/promises'
import { join, relative } from 'node:path'
import { filesIn } from './building/cache'
import { LISTS, publishedNames } from './building/publish'
import { buildContent, CONTENT } from './content'
import { buildPage } from './page/build'

/** Makes `dist/`: a static site, page and content, that any web server can serve from any folder. */
await buildContent({ isPublished: true })
const page = await buildPage()
const published = await publishedNames(await filesIn(LISTS))
/** Players load a published file by its published name. Only hosts, which show the pictures of shares, go by its own. */
const isDouble = (path: string): boolean =>
  published.has(relative('resource', path)) && !path.startsWith('resource/share/')
await rm('dist', { recursive: true, force: true })
for (const folder of [CONTENT, page])
  for (const file of await filesIn(folder)) {
    const path = relative(folder, file)
    if (!/\.(br|gz|map|draft)$/.test(path) && !isDouble(path)) await cp(file, join('dist', path))
  }
// What a browser needs to show the sources of an error is kept beside the site: players have no use for it.
await rm('dist.maps', { recursive: true, force: true })
await cp(`${page}/assets`, 'dist.maps', {
  recursive: true,
  filter: file => !/\.\w+$/.test(file) || file.endsWith('.map'),
})
await cp('LICENCES.md', 'dist/licences/art-and-fonts.md')
console.log('dist/ holds the site.')
