import sharp, { type OverlayOptions } from 'sharp'

export interface Shot {
  name: string
  picture: Buffer
}

const COLUMNS = 5
const WIDTH = 384
const HEIGHT = 682
const LABEL = 26
const GAP = 6

/** Each row of shots is one walk. Gives as many sheets as the longest one needs, as PNG. */
export function contactSheets(walks: readonly (readonly Shot[])[]): Promise<Buffer[]> {
  // A single walk goes on in a second row.
  const each = walks.length === 1 ? 2 * COLUMNS : COLUMNS
  const count = Math.ceil(Math.max(...walks.map(walk => walk.length)) / each)
  return Promise.all(
    Array.from({ length: count }, (_, at) => {
      const rows = walks.map(walk => walk.slice(at * each, (at + 1) * each))
      return sheet(rows.flatMap(row => [row.slice(0, COLUMNS), row.slice(COLUMNS)]).filter(row => row.length))
    }),
  )
}

async function sheet(rows: readonly (readonly Shot[])[]): Promise<Buffer> {
  const layers = await Promise.all(
    rows.flatMap((row, y) => row.map((shot, x) => placed(shot, x * (WIDTH + GAP), y * (HEIGHT + LABEL)))),
  )
  const width = Math.max(...rows.map(row => row.length)) * (WIDTH + GAP) - GAP
  return sharp({ create: { width, height: rows.length * (HEIGHT + LABEL), channels: 3, background: '#fff' } })
    .composite(layers.flat())
    .png()
    .toBuffer()
}

async function placed({ name, picture }: Shot, left: number, top: number): Promise<OverlayOptions[]> {
  const text = `<text y="19" font-family="sans-serif" font-size="17">${name.replace(/[<&]/g, ' ')}</text>`
  const small = await sharp(picture)
    .resize(WIDTH, HEIGHT, { fit: 'contain' })
    .png({ compressionLevel: 0 })
    .toBuffer()
  return [
    { input: Buffer.from(`<svg width="${WIDTH}" height="${LABEL}">${text}</svg>`), left, top },
    { input: small, left, top: top + LABEL },
  ]
}
