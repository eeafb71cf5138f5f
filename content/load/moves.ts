import type { Picture } from '#views'
import { place } from '../art/icons'
import { picture } from '../art/svg'

/** The small films over the opening picture: builders at the tower, shields beside the gate. */

const HAMMER_FRAMES = 21
const SHIELD_FRAMES = 9

/** Turns of a hammer, in degrees, frame by frame: it strikes, springs back, rises slowly, waits and falls. */
const BLOW = [0, 8, 3, 0, 6, 14, 23, 32, 40, 46, 50, 52, 52, 50, 50, 50, 50, 50, 51, 48, 26]

/** Two hammers, one on each side of the tower, that strike in turn. */
export const hammers = (): Picture[] =>
  Array.from({ length: HAMMER_FRAMES }, (_, frame) => {
    const right = hammer(frame)
    const left = `<g transform="matrix(-1 0 0 1 276 0)">${hammer((frame + 10) % HAMMER_FRAMES)}</g>`
    return picture(`load-hammers-${frame}`, 276, 130, left + right)
  })

function hammer(frame: number): string {
  const sparks = frame < 2 ? place('sparkles', 170, 34 - frame * 5, 34 + frame * 6) : ''
  return `<g transform="rotate(${BLOW[frame]} 250 116)">${place('hammer', 180, 46, 76)}</g>${sparks}`
}

/** A light that runs over both shields. */
export const shields = (): Picture[] =>
  Array.from({ length: SHIELD_FRAMES }, (_, frame) => {
    const both = [13, 207].map(x => shield(x, frame)).join('')
    return picture(`load-shields-${frame}`, 300, 156, `<g transform="translate(0 56)">${both}</g>`)
  })

function shield(x: number, frame: number): string {
  const at = x - 60 + frame * 24
  const clip = `shield-${x}`
  const light = `<path d="M${at} 100l30 -100h18l-30 100zM${at + 26} 100l30 -100h7l-30 100z" fill="#fff" fill-opacity=".55"/>`
  const face = `M${x + 40} 18c7 5 14 7 21 7v21c0 14-9 24-21 30c-12-6-21-16-21-30v-21c7 0 14-2 21-7z`
  return `${place('shield', x, 8, 80)}<clipPath id="${clip}"><path d="${face}"/></clipPath><g clip-path="url(#${clip})">${light}</g>`
}
