import type { Picture } from '#views'
import { HOSTED, hosted } from './art/hosts'
import { place } from './art/icons'
import { beamsOfLight, darker, inside, lighter, picture, rect } from './art/svg'
import type { HeroName } from './heroes'
import { theme } from './theme'

export const CARD = { width: 608, height: 216 } as const

/** A colour, a large drawing and a small one: what tells a mode from the others. */
export interface CardFace {
  readonly colour: string
  /** The hero who stands there, with what `picture` shows. */
  readonly host?: HeroName
  readonly picture: string
  readonly motif: readonly [string, string]
}

const MIDDLE = [478, 112] as const
/** Small enough for the button in the corner to leave the head free. */
const HOST_SCALE = 0.9

/** The ground of a mode's card; its words stand on the dark left half. */
export function modeCard({ colour, host, picture: drawing, motif }: CardFace): Picture {
  const { width, height } = CARD
  const face = { x: 3, y: 3, width: width - 6, height: height - 15, radius: 25 }
  return picture(
    `mode-card-${host}-${drawing}-${colour}`,
    width,
    height,
    `<defs><linearGradient id="face"><stop stop-color="${darker(colour, 0.38)}"/><stop offset="0.55" stop-color="${colour}"/><stop offset="1" stop-color="${lighter(colour, 0.22)}"/></linearGradient><clipPath id="inside">${rect(face, '#fff')}</clipPath></defs>` +
      rect({ x: 0, y: 0, width, height, radius: 28 }, theme.colours.nightDeep) +
      rect({ ...face, height: height - 6 }, darker(colour, 0.55)) +
      rect(face, 'url(#face)') +
      `<g clip-path="url(#inside)">${beamsOfLight(...MIDDLE, 420)}</g>` +
      (host
        ? inside(hosted(host, drawing), 342, HOSTED.height * (1 - HOST_SCALE) + 8, HOST_SCALE)
        : place(drawing, MIDDLE[0] - 72, MIDDLE[1] - 78, 150)) +
      place(motif[0], 376, 22, 40) +
      place(motif[1], 552, 148, 42),
  )
}
