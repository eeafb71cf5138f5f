import sharp, { type OverlayOptions } from 'sharp'

export interface Shot {
  name: string
  picture: Buffer
}

/** How many stand side by side, and how large. */
const UPRIGHT = { columns: 5, width: 384, height: 682 }
const WIDE = { columns: 3, width: 644, height: 362 }
type Cell = typeof UPRIGHT
const LABEL = 26
const GAP = 6

/** Each row of shots is one walk. Gives as many sheets as the longest one needs, as PNG. */
export async function contactSheets(walks: readonly (readonly Shot[])[]): Promise<Buffer[]> {
  const { width = 0, height = 0 } = await sharp(walks[0][0].picture).metadata()
  const cell = width > height ? WIDE : UPRIGHT
  const { columns } = cell
  // A single walk goes on in a second row.
  const each = walks.length === 1 ? 2 * columns : columns
  const count = Math.ceil(Math.max(...walks.map(walk => walk.length)) / each)
  return Promise.all(
    Array.from({ length: count }, (_, at) => {
      const rows = walks.map(walk => walk.slice(at * each, (at + 1) * each))
      const lines = rows.flatMap(row => [row.slice(0, columns), row.slice(columns)])
      return sheet(
        lines.filter(line => line.length),
        cell,
      )
    }),
  )
}

async function sheet(rows: readonly (readonly Shot[])[], cell: Cell): Promise<Buffer> {
  const [across, down] = [cell.width + GAP, cell.height + LABEL]
  const layers = await Promise.all(
    rows.flatMap((row, y) => row.map((shot, x) => placed(shot, cell, x * across, y * down))),
  )
  const width = Math.max(...rows.map(row => row.length)) * across - GAP
  return sharp({ create: { width, height: rows.length * down, channels: 3, background: '#fff' } })
    .composite(layers.flat())
    .png()
    .toBuffer()
}

async function placed(
  { name, picture }: Shot,
  { width, height }: Cell,
  left: number,
  top: number,
): Promise<OverlayOptions[]> {
  const text = `<text y="19" font-family="sans-serif" font-size="17">${name.replace(/[<&]/g, ' ')}</text>`
  const small = await sharp(picture)
    .resize(width, height, { fit: 'contain' })
    .png({ compressionLevel: 0 })
    .toBuffer()
  return [
    { input: Buffer.from(`<svg width="${width}" height="${LABEL}">${text}</svg>`), left, top },
    { input: small, left, top: top + LABEL },
  ]
}
