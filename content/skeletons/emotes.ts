import type { Picture } from '#views'
import { boxOf } from '../art/fitted'
import { both, dot, line, painted, spiky } from '../art/lit'
import { flame, heart, moved, rimmed } from '../art/strokes'
import { picture } from '../art/svg'
import { type Emote, type EmoteName, emotes } from '../emotes'
import { wideEyes } from './faceParts'
import { head } from './hero'
import { heroes } from './heroes'

const DARK = '#3d2433'
const WHITE = '#ffffff'
const BLUE = '#4fc3ff'
const RED = '#ff3d6e'
const GOLD = '#ffc21f'

const allEyes = {
  arched: both(line('M4-21Q11-33 18-21', 4, DARK)),
  lowered: both(line('M4-26Q11-18 18-26', 4, DARK)),
  squeezed: both(line('M19-26L6-20 19-14', 4, DARK)),
  wide: wideEyes(12, -28, 9.5),
  hearts: both(moved(heart(RED), 12, -26, 1.1)),
  stars: both(painted(spiky(12, -25, 5, 12.5, 5.6), GOLD)),
}

const throat = (path: string): string => painted(path, '#7a1834')

const mouths = {
  smile: line('M-9-12Q0-2 9-12', 3.4, DARK),
  grin: rimmed('M-17-16Q0-11 17-16C16 3-16 3-17-16z', WHITE, DARK),
  laugh:
    throat('M-17-12H17C17 12-17 12-17-12z') +
    painted('M-15-12H15V-7H-15z', WHITE) +
    painted('M-9 2C-5-4 5-4 9 2 4 6-4 6-9 2z', '#ff6f8c'),
  scream: throat('M0-18C11-18 11 3 0 3S-11-18 0-18z'),
  sob: throat('M-14-1C-14-18 14-18 14-1 7-5-7-5-14-1z'),
}

const z = line('M-8-9H8L-8 9H8', 11, WHITE) + line('M-8-9H8L-8 9H8', 5.5, '#3f6fe8')

const signs = {
  tears: both(painted('M22-22C30-14 34-6 29-1 24 3 18-2 18-8 18-13 21-17 22-22z', BLUE)),
  streams: both(painted('M7-21H17C18-8 20-2 19 6H11C9-2 9-10 7-21z', BLUE)),
  hands: both(dot(27, -5, 8.5, '#d9cdf0')),
  fire: both(moved(flame(), 13, -56, 0.9, 12)) + moved(flame(), 0, -56, 1.2),
  heart: moved(heart(RED), 34, -58, 1.5, 15),
  snores: moved(z, -40, -56) + moved(z, -24, -78, 0.7),
  /** A hat and a blower. */
  party:
    moved(
      painted('M-17 0Q0 7 17 0L0-34z', '#8f4ae0') +
        painted('M-12-10Q0-5 12-10L8-18Q0-14-8-18z', GOLD) +
        dot(0, -34, 6.5, RED),
      4,
      -40,
      1,
      10,
    ) +
    painted('M2-10L30-17V-3z', BLUE) +
    dot(32, -10, 9, RED) +
    dot(32, -10, 4, GOLD),
}

export type Eyes = keyof typeof allEyes
export type Mouth = keyof typeof mouths
export type Sign = keyof typeof signs

export const emote = (name: EmoteName, size: number): Picture => feeling(emotes[name], size)

/** A hero's head, as large as its square allows. */
export function feeling({ hero, eyes, mouth, sign }: Omit<Emote, 'id'>, size: number): Picture {
  const mood = eyes && allEyes[eyes] + (mouth ? mouths[mouth] : '')
  const bare = head({ ...heroes[hero], mood }) + (sign ? signs[sign] : '')
  // Dark hair would be lost on the chat's dark ground.
  const drawing = `<g stroke="#fff" stroke-width="7" stroke-linejoin="round">${bare}</g>${bare}`
  const { x, y, width, height } = boxOf(drawing)
  const scale = size / Math.max(width, height)
  const body = `<g transform="translate(${size / 2} ${size / 2}) scale(${scale}) translate(${-x - width / 2} ${-y - height / 2})">${drawing}</g>`
  return picture(['feeling', hero, eyes, mouth, sign, size].join('-'), size, size, body)
}
