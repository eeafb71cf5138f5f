import { theme } from '../theme'
import bursts from './bursts'
import {
  between,
  type Draw,
  disc,
  drop,
  faded,
  heart,
  jagged,
  moved,
  out,
  oval,
  rimmed,
  spread,
} from './strokes'

/** What shows on one monster where a shot has struck, in a square of 64 points. */

const { tints } = theme

const fading = (body: string, share: number): string => faded(body, 1 - between(share, 0.55, 1.1))

/** Pieces that fly apart from a flash, with their tops towards it unless they stay upright. They soon leave the face free. */
const scatter =
  (count: number, piece: string, flash: string, isUpright = false): Draw =>
  share => {
    const far = 11 + 14 * out(share)
    const pieces = spread(count, (angle, i) => {
      const turn = isUpright ? 0 : (angle * 180) / Math.PI - 90
      const size = (i % 2 ? 0.6 : 0.8) * (1 - 0.4 * share)
      return moved(piece, Math.cos(angle) * far, Math.sin(angle) * far, size, turn)
    })
    return disc(0, 0, 15 * (1 - between(share, 0, 0.5)), flash, 0.8) + fading(pieces.join(''), share)
  }

/** A cut from left to right, which opens and closes. */
const cut = (share: number, colour: string, rim: string): string => {
  const [tail, head] = [-28 + 50 * between(share, 0.5, 1.1), -28 + 56 * out(between(share, -0.15, 0.45))]
  const middle = (tail + head) / 2
  return share < 0 ? '' : rimmed(`M${tail} 0Q${middle}-12 ${head} 0Q${middle} 1 ${tail} 0z`, colour, rim)
}

const cross: Draw = share =>
  moved(cut(share, '#fff', '#5f27a4'), 0, 0, 1, 42) +
  moved(cut(share * 1.2 - 0.2, '#fff', '#5f27a4'), 0, 0, 1, 138)

const claws: Draw = share =>
  [-12, 0, 12].map(x => moved(cut(share, '#ffb62e', tints.red[2]), x, x / 2, x ? 0.85 : 1.1, 118)).join('')

const punch: Draw = share => {
  const size = 28 * out(between(share, -0.15, 0.35)) * (1 - 0.3 * share)
  return fading(jagged(7, size, tints.red[1]) + jagged(7, size * 0.72, '#fff'), share)
}

const rings: Draw = share => {
  const ring = (radius: number) => oval(radius, radius, '#a8480f', 6) + oval(radius, radius, '#ffa14a', 3.5)
  return fading(ring(8 + 19 * out(share)) + ring(2 + 12 * share), share)
}

export default {
  cross,
  leaves: scatter(5, rimmed('M0-9Q9 0 0 9Q-9 0 0-9z', '#b4f566'), '#f2ffd9'),
  gore: scatter(7, drop('#d81f4a'), '#7a1f8f'),
  hearts: scatter(5, moved(heart('#ff5fa8'), 0, 0, 0.75), '#ffe0f0', true),
  punch,
  rings,
  chips: scatter(6, rimmed('M-6-3 0-7 7-2 4 6-4 5z', '#b0a69c'), '#f3e3c8'),
  claws,
  splash: scatter(6, moved(drop('#4fc3ff'), 0, 0, 0.75), '#dff5ff'),
  glitter: (share => moved(bursts.sparks(share), 0, 0, 0.66)) as Draw,
  frost: (share => moved(bursts.freeze(share), 0, 0, 0.66)) as Draw,
}
