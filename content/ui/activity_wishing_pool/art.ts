import { gradient, picture } from '../../art/svg'
import { theme } from '../../theme'

const oval = (rx: number, ry: number, looks: string, cy = 245): string =>
  `<ellipse cx="304" cy="${cy}" rx="${rx}" ry="${ry}" ${looks}/>`
const EDGE = `stroke="${theme.colours.night}" stroke-width="4"`
const wave = (opacity: number): string =>
  `fill="none" stroke="#fff" stroke-opacity="${opacity}" stroke-width="4"`

/** A basin of stone, seen from above. */
export const basin = () =>
  picture(
    'wishing-basin',
    608,
    506,
    [
      `<defs>${gradient('stone', '#f3f0ff', '#b9b4dd')}${gradient('water', '#1d78c9', '#5fe0f0')}</defs>`,
      oval(300, 242, `fill="#7d77ad" ${EDGE}`, 260),
      oval(300, 242, `fill="url(#stone)" ${EDGE}`),
      oval(280, 223, `fill="url(#water)" ${EDGE}`),
      oval(230, 180, wave(0.15)),
      oval(175, 136, wave(0.22)),
      oval(120, 92, wave(0.3)),
    ].join(''),
  )

export const ripple = () =>
  picture(
    'wishing-ripple',
    200,
    160,
    '<ellipse cx="100" cy="80" rx="94" ry="74" fill="none" stroke="#fff" stroke-width="7"/>',
  )
