import { picture } from '../../content/art/svg'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { type Pixels, render, SCALE } from '../atlas/render'
import type { Part, SkeletonSource } from './source'
import { timelinesOf } from './timelines'

/** Drawings reach at most this far from their joint. */
const REACH = 130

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
  const names = carriersFirst(source.parts)
  const indexOf = (part: string): number => {
    const index = names.indexOf(part)
    if (index < 0) throw new Error(`There is no part "${part}".`)
    return index
  }
  const bones = names.map(name => {
    const { on, x = 0, y = 0, turn } = source.parts[name]
    return { name, ...(on !== undefined && { parent: indexOf(on) }), x, y, ...(turn && { turn }) }
  })
  const points = Object.entries(source.points ?? {}).map(([name, [part, x, y]]) => [
    name,
    { bone: indexOf(part), x, y },
  ])
  const animations = Object.entries(source.animations).map(([name, one]) => [
    name,
    timelinesOf(one, source.parts),
  ])
  const drawn = Object.entries(source.parts).filter(([, part]) => part.svg)
  const slots = drawn.map(async ([name, { svg, alpha }]) => ({
    name,
    bone: indexOf(name),
    ...(alpha !== undefined && { alpha }),
    cut: await draw(svg!),
  }))
  return {
    file: {
      scale: SCALE,
      bones,
      points: Object.fromEntries(points),
      animations: Object.fromEntries(animations),
    },
    slots: await Promise.all(slots),
  }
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

async function draw(svg: string): Promise<Cut> {
  const body = `<g transform="translate(${REACH} ${REACH})">${svg}</g>`
  return trim(await render(picture('', 2 * REACH, 2 * REACH, body)))
}

function trim({ width, height, data }: Pixels): Cut {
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
  return {
    width: right - left,
    height: bottom - top,
    data: cut,
    x: left / SCALE - REACH,
    y: top / SCALE - REACH,
  }
}
