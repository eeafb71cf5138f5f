import { promisify } from 'node:util'
import { deflateRaw, inflateRaw } from 'node:zlib'
import { renderAsync } from '@resvg/resvg-js'
import { rememberedBy } from '../remembered'
import type { Picture } from '../views/vocabulary'
import { SCALE } from './measures'

const remembered = rememberedBy('tools/atlas/render.ts')

export interface Pixels {
  width: number
  height: number
  /** Red, green, blue and opacity of each pixel, not multiplied with each other. */
  data: Uint8Array
}

const pack = promisify<Uint8Array, { level: number }, Buffer>(deflateRaw)
const unpack = promisify<Uint8Array, Buffer>(inflateRaw)

/** Draws a picture, or takes it from the cache if its drawing has not changed. */
export async function render({ svg }: Picture, scale = SCALE): Promise<Pixels> {
  const bytes = await remembered(scale === SCALE ? svg : [svg, scale], () => draw(svg, scale))
  return {
    width: bytes.readUInt16LE(0),
    height: bytes.readUInt16LE(2),
    data: await unpack(bytes.subarray(4)),
  }
}

/** Width and height, then the packed pixels. */
async function draw(svg: string, scale: number): Promise<Buffer> {
  const options = {
    fitTo: { mode: 'zoom', value: scale },
    font: { loadSystemFonts: svg.includes('<text') },
  } as const
  const { width, height, pixels } = await renderAsync(svg, options)
  const head = Buffer.alloc(4)
  head.writeUInt16LE(width, 0)
  head.writeUInt16LE(height, 2)
  return Buffer.concat([head, await pack(divideByOpacity(pixels), { level: 1 })])
}

/** The renderer's colours are multiplied with their opacity; files store them plain. */
function divideByOpacity(pixels: Uint8Array): Uint8Array {
  const plain = new Uint8Array(pixels)
  for (let at = 0; at < plain.length; at += 4) {
    const opacity = plain[at + 3]
    if (!opacity || opacity === 255) continue
    for (let i = at; i < at + 3; i++) plain[i] = Math.min(255, Math.round((plain[i] * 255) / opacity))
  }
  return plain
}
