import { expect, test } from 'vitest'
import { filesIn } from '../building/cache'

const ROOMS = ['content', 'server', 'src', 'tests', 'tools']

// What the build writes is not looked for.
test('every file that the map or a README names is there', async () => {
  const files = (
    await Promise.all(ROOMS.map(async room => (await filesIn(room)).map(file => `/${file}`)))
  ).flat()
  const readmes = import.meta.glob<string>(['/*.md', '/{content,server,src,tests,tools}/**/*.md'], {
    eager: true,
    query: '?raw',
    import: 'default',
  })
  expect(Object.keys(readmes)).toContain('/ARCHITECTURE.md')
  const missing = Object.entries(readmes).flatMap(([readme, text]) =>
    [...text.matchAll(/`((?!dist\/)[\w/-][\w./-]*\.(?:tsx?|json|md|txt))`/g)]
      .filter(([, named]) => !files.some(file => file.endsWith(`/${named}`)) && !(`/${named}` in readmes))
      .map(([, named]) => `${readme}: ${named}`),
  )
  expect(missing).toEqual([])
})
