import type { Picture } from '#views'
import { theme } from '../theme'
import { place } from './icons'
import { darker, gradient, lighter, picture, rect } from './svg'

/** A place in a colour of its own: a landmark, and two smaller things that stand around it. */
export interface Landscape {
  readonly colour: string
  readonly drawings: readonly [string, string, string]
}

/** Sky, hills and what stands on them, 640 wide. The horizon lies at `y`, the ground reaches down to `bottom`. */
function scenery(
  { colour, drawings: [landmark, tall, low] }: Landscape,
  y: number,
  bottom: number,
  size: number,
): string {
  const hill = (path: string, fill: string) => `<path d="${path}V${bottom}H0Z" fill="${fill}"/>`
  return [
    `<defs>${gradient('sky', darker(colour, 0.62), darker(colour, 0.2), lighter(colour, 0.55))}</defs>`,
    `<rect width="640" height="${y + 40}" fill="url(#sky)"/>`,
    `<circle cx="320" cy="${y - size * 0.4}" r="${size * 0.78}" fill="#fff" opacity=".14"/>`,
    hill(`M0 ${y - 30}Q110 ${y - 90} 250 ${y - 10}T640 ${y - 50}`, darker(colour, 0.12)),
    place(landmark, 320 - size / 2, y - size + 22, size),
    hill(`M0 ${y + 24}Q320 ${y - 6} 640 ${y + 24}`, darker(colour, 0.34)),
    place(tall, 70, y - 76, 110) + place(tall, 490, y - 60, 92),
    place(low, 178, y - 16, 52) + place(low, 424, y - 12, 46),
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
