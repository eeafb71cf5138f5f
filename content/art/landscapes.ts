import type { Picture } from '#views'
import { theme } from '../theme'
import { place } from './icons'
import { darker, gradient, lighter, picture, rect } from './svg'

/** A place in a colour of its own: a landmark, and two smaller things that stand around it. */
export interface Landscape {
  readonly colour: string
  readonly drawings: readonly [string, string, string]
  /** Who lives there: figures with their feet at 0, 0, the largest first. */
  readonly people?: readonly string[]
}

/** Where they stand: from the middle, below the horizon, how large. */
const STANDS = [
  [106, 18, 1.55],
  [-112, 19, 1.4],
  [200, 23, 1.4],
] as const

/**
 * Sky, hills and what stands on them, 640 wide. The ground reaches from the `horizon` down to the `bottom`, and the landmark is
 * `size` high.
 */
function scenery(
  { colour, drawings: [landmark, tall, low], people = [] }: Landscape,
  horizon: number,
  bottom: number,
  size: number,
): string {
  const hill = (path: string, fill: string) => `<path d="${path}V${bottom}H0Z" fill="${fill}"/>`
  return [
    `<defs>${gradient('sky', darker(colour, 0.62), darker(colour, 0.2), lighter(colour, 0.55))}</defs>`,
    `<rect width="640" height="${horizon + 40}" fill="url(#sky)"/>`,
    `<circle cx="320" cy="${horizon - size * 0.4}" r="${size * 0.78}" fill="#fff" opacity=".14"/>`,
    hill(
      `M0 ${horizon - 30}Q110 ${horizon - 90} 250 ${horizon - 10}T640 ${horizon - 50}`,
      darker(colour, 0.12),
    ),
    place(landmark, 320 - size / 2, horizon - size + 32, size),
    hill(`M0 ${horizon + 24}Q320 ${horizon - 6} 640 ${horizon + 24}`, darker(colour, 0.34)),
    place(tall, 70, horizon - 76, 110) + place(tall, 490, horizon - 60, 92),
    // Who lives there stands on the same spots.
    people.length ? '' : place(low, 178, horizon - 16, 52) + place(low, 424, horizon - 12, 46),
    ...people.map((figure, at) => {
      const [aside, down, scale] = STANDS[at]
      return `<g transform="translate(${320 + aside} ${horizon + down}) scale(${scale})">${figure}</g>`
    }),
  ].join('')
}

/** A framed card. */
export function landscapeCard(look: Landscape, width: number, height: number): Picture {
  const face = { x: 4, y: 4, width: width - 8, height: height - 14, radius: 24 }
  return picture(
    `landscape-card-${look.drawings[0]}-${width}`,
    width,
    height,
    rect({ x: 0, y: 0, width, height, radius: 28 }, theme.colours.nightDeep) +
      `<clipPath id="face">${rect(face, '#fff')}</clipPath>` +
      `<g clip-path="url(#face)"><g transform="translate(${width / 2 - 320})">${scenery(look, height - 92, height, 170)}</g></g>`,
  )
}

/** Behind a whole screen. */
export const landscapeGround = (look: Landscape, height: number, horizon: number): Picture =>
  picture(`landscape-${look.drawings[0]}-${height}`, 640, height, scenery(look, horizon, height, 190))
