import { promisify } from 'node:util'
import { deflateRaw, inflateRaw } from 'node:zlib'
import { type BBox, Resvg, renderAsync } from '@resvg/resvg-js'
import { rememberedBy } from '../building/remembered'
import type { Picture } from '../views/vocabulary'
import { SCALE } from './measures'

const remembered = rememberedBy('tools/atlas/render.ts')

export interface Pixels {
  width: number
  height: number
  /** Red, green, blue and opacity of each pixel, not multiplied with each other. */
  data: Uint8Array
}

/** For PNG files: whoever publishes them makes them small. */
export const QUICK = { compressionLevel: 3 } as const

const pack = promisify<Uint8Array, { level: number }, Buffer>(deflateRaw)
const unpack = promisify<Uint8Array, Buffer>(inflateRaw)

/**
 * The inner shadows of icons. The renderer ends the process where what is subtracted differs in size, as it can when a filter
 * is a whole number of pixels large. Cutting it out looks the same, and works at any size.
 */
const SUBTRACTED = '<feComposite in2="hardAlpha" k2="-1" k3="1" operator="arithmetic"/>'
const CUT_OUT = '<feComposite in="hardAlpha" operator="out"/>'

/** They begin at the shape's hard rim, which is ragged in a picture of few pixels. With its soft rim they end smoothly. */
const HARD_RIM = 'result="hardAlpha" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 127 0"'
const SOFT_RIM = HARD_RIM.replace('127', '1')

/** Draws a picture. */
export async function render(picture: Picture, scale = SCALE): Promise<Pixels> {
  const svg = picture.svg.replaceAll(SUBTRACTED, CUT_OUT).replaceAll(HARD_RIM, SOFT_RIM)
  const options = {
    fitTo: { mode: 'zoom', value: scale },
    font: { loadSystemFonts: svg.includes('<text') },
  } as const
  const { width, height, pixels } = await renderAsync(svg, options)
  return { width, height, data: divideByOpacity(pixels) }
}

/** The box around a picture's shapes, but not around their shadows. */
export const boxOf = ({ svg }: Picture): BBox | undefined =>
  new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox()

/** The renderer's colours are multiplied with their opacity; files store them plain. */
function divideByOpacity(pixels: Uint8Array): Uint8Array {
  for (let at = 0; at < pixels.length; at += 4) {
    const opacity = pixels[at + 3]
    if (!opacity || opacity === 255) continue
    for (let i = at; i < at + 3; i++) pixels[i] = Math.min(255, Math.round((pixels[i] * 255) / opacity))
  }
  return pixels
}

/** The same for pictures whose neighbours on a page may change: what nobody has changed is taken from the cache. */
export async function renderOnce(picture: Picture, scale = SCALE): Promise<Pixels> {
  let drawn: Pixels | undefined
  const bytes = await remembered([picture.svg, scale], async () => {
    drawn = await render(picture, scale)
    const head = Buffer.alloc(4)
    head.writeUInt16LE(drawn.width, 0)
    head.writeUInt16LE(drawn.height, 2)
    return Buffer.concat([head, await pack(drawn.data, { level: 1 })])
  })
  return (
    drawn ?? {
      width: bytes.readUInt16LE(0),
      height: bytes.readUInt16LE(2),
      data: await unpack(bytes.subarray(4)),
    }
  )
}
