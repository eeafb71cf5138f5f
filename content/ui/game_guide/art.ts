import { picture } from '../../art/svg'
import { theme } from '../../theme'

const [light, gold] = theme.tints.gold

/** Around a rectangular hole. */
export const holeFrame = (width: number) =>
  picture(
    `guide-frame-${width}`,
    64,
    64,
    `<rect x="4" y="4" width="56" height="56" rx="19" fill="none" stroke="${light}" stroke-width="${width}"/>`,
    [26, 26, 26, 26],
  )

/** Its line lies on the edge of a hole when it is 2.6 radii wide. */
export const holeRing = () =>
  picture(
    'guide-ring',
    130,
    130,
    `<circle cx="65" cy="65" r="50" fill="none" stroke="${light}" stroke-width="6"/>`,
  )

/** Points down. */
export const arrow = () =>
  picture(
    'guide-arrow',
    64,
    64,
    `<path d="M21 5H43V28H58L32 59 6 28H21z" fill="${gold}" stroke="${theme.colours.night}" stroke-width="5" stroke-linejoin="round"/><path d="M27 11V30" stroke="${light}" stroke-width="5" stroke-linecap="round"/>`,
  )
