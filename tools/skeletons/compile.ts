import { picture } from '../../content/art/svg'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { SCALE } from '../atlas/measures'
import { boxOf, type Pixels, render } from '../atlas/render'
import { few } from '../building/few'
import type { Part, SkeletonSource } from './source'
import { timelinesOf } from './timelines'

/** A part's drawing without the empty space around it. */
export interface Cut extends Pixels {
  /** The left upper corner, in points from the joint. */
  x: number
  y: number
}

/** A skeleton's file but for the places of the pictures on the page, and the pictures themselves. */
export interface Compiled {
  file: Omit<SkeletonFile, 'slots'>
  slots: { name: string; bone: number; alpha?: number; cut: Cut }[]
}

export async function compileSkeleton(source: SkeletonSource): Promise<Compiled> {
  const { size = 1, reach = 130 } = source
  const parts = enlarge(source.parts, size)
  const names = carriersFirst(parts)
  const indexOf = (part: string): number => {
    const index = names.indexOf(part)
    if (index < 0) throw new Error(`There is no part "${part}".`)
    return index
  }
  const bones = names.map(name => {
    const { on, x = 0, y = 0, turn, scale } = parts[name]
    const parent = on === undefined ? undefined : indexOf(on)
    return {
      name,
      ...(parent !== undefined && { parent }),
      x,
      y,
      ...(turn && { turn }),
      ...(scale && { scale }),
    }
  })
  const points = Object.entries(source.points ?? {}).map(([name, [part, x, y]]) => [
    name,
    { bone: indexOf(part), x, y },
  ])
  const animations = Object.entries(source.animations).map(([name, one]) => [name, timelinesOf(one, parts)])
  // Both hands are one picture.
  const cuts = new Map<string, Promise<Cut>>()
  const cutOf = (svg: string): Promise<Cut> => {
    if (!cuts.has(svg)) cuts.set(svg, draw(svg, size, Math.ceil(reach * size)))
    return cuts.get(svg)!
  }
  const drawn = Object.entries(parts).filter(([, part]) => part.svg)
  const slots = await few(drawn, async ([name, { svg, alpha }]) => ({
    name,
    bone: indexOf(name),
    ...(alpha !== undefined && { alpha }),
    cut: await cutOf(svg!),
  }))
  return {
    file: {
      scale: SCALE * size,
      bones,
      points: Object.fromEntries(points),
      animations: Object.fromEntries(animations),
    },
    slots,
  }
}

/** Puts everything on one more joint that makes it larger. */
function enlarge(parts: Record<string, Part>, size: number): Record<string, Part> {
  if (size === 1) return parts
  const all = Object.entries(parts).map(([name, part]) => [name, { ...part, on: part.on ?? 'size' }])
  return { size: { scale: size }, ...Object.fromEntries(all) }
}

function carriersFirst(parts: Record<string, Part>): string[] {
  const names: string[] = []
  const add = (name: string, carried: readonly string[] = []): void => {
    if (names.includes(name)) return
    if (!parts[name] || carried.includes(name)) throw new Error(`The part "${carried[0]}" hangs on nothing.`)
    const { on } = parts[name]
    if (on !== undefined) add(on, [name, ...carried])
    names.push(name)
  }
  for (const name in parts) add(name)
  return names
}

/** How far shadows and glows may reach beyond the shapes that throw them, in points. */
const GLOW = 16

async function draw(svg: string, size: number, reach: number): Promise<Cut> {
  const from = (x: number, y: number, width: number, height: number) =>
    picture('', width, height, `<g transform="translate(${-x} ${-y}) scale(${size})">${svg}</g>`)
  // Most drawings fill a small part of their reach, and only that is drawn.
  const shapes = boxOf(from(-reach, -reach, 2 * reach, 2 * reach))
  if (!shapes) throw new Error('A drawing is empty.')
  const start = (at: number): number => Math.max(0, Math.floor(at - GLOW)) - reach
  const end = (at: number): number => Math.min(2 * reach, Math.ceil(at + GLOW)) - reach
  const [x, y] = [start(shapes.x), start(shapes.y)]
  const [width, height] = [end(shapes.x + shapes.width) - x, end(shapes.y + shapes.height) - y]
  const { left, top, ...cut } = trim(await render(from(x, y, width, height)))
  return { ...cut, x: (left / SCALE + x) / size, y: (top / SCALE + y) / size }
}

/** A picture without the empty space around it, and where it stood. */
function trim({ width, height, data }: Pixels): Pixels & { left: number; top: number } {
  let [left, top, right, bottom] = [width, height, 0, 0]
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] < 3) continue
      left = Math.min(left, x)
      right = Math.max(right, x + 1)
      top = Math.min(top, y)
      bottom = Math.max(bottom, y + 1)
    }
  if (left >= right) throw new Error('A drawing is empty.')
  // An empty rim lets the edges look smooth when they turn.
  left = Math.max(0, left - 1)
  top = Math.max(0, top - 1)
  right = Math.min(width, right + 1)
  bottom = Math.min(height, bottom + 1)
  const cut = new Uint8Array((right - left) * (bottom - top) * 4)
  for (let y = top; y < bottom; y++)
    cut.set(data.subarray((y * width + left) * 4, (y * width + right) * 4), (y - top) * (right - left) * 4)
  return { width: right - left, height: bottom - top, data: cut, left, top }
}
