/**
 * Writes `src/engine/text/advances.ts`: how wide each Latin letter and figure is, so that texts are laid
 * out the same without a browser. Run it when a font changes: `npx vite-node tools/fonts/advances.ts`.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { faces } from '../../src/engine/text/faces'
import { openBrowser, openTab } from '../page/browser'

const FONT = 'node_modules/@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2'
const CHARS = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index))

const browser = await openBrowser()
const page = await openTab(browser)
const widths = await page.evaluate(
  async ([data, families, chars]) => {
    const font = new FontFace('Lilita One', `url(data:font/woff2;base64,${data})`, { weight: '100 900' })
    document.fonts.add(await font.load())
    const context = document.createElement('canvas').getContext('2d')!
    return Object.entries(families).map(([face, family]) => {
      context.font = `1000px ${family}`
      return [face, [...chars].map(char => Math.round(context.measureText(char).width))]
    })
  },
  [readFileSync(FONT).toString('base64'), faces, CHARS] as const,
)
await browser.close()

writeFileSync(
  'src/engine/text/advances.ts',
  `/** Widths in thousandths of the size, from the space to the tilde; written by tools/fonts/advances.ts. */
export const advances = ${JSON.stringify(Object.fromEntries(widths), undefined, 2)}
`,
)
