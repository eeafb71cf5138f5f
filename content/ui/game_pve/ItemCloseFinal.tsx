import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { swing } from '../theme/battle'

/** Warns that monsters are close to the player: a sign at the tower, and red light that goes with the foremost one. */
export const ItemCloseFinal = component(
  {
    width: 150,
    height: 150,
    passThrough: true,
    transitions: {
      show: [
        ...swing('light', 'alpha', [0.1], [0.6], 320),
        ...swing('img_warn', 'scale', [0.9, 0.9], [1.2, 1.2], 320),
      ],
    },
  },
  <>
    <image name="light" center src={glow(theme.colours.redPoint)} width={170} height={170} />
    <image name="img_warn" center="x" bottom={-14} src={icon('warning', 48)} />
  </>,
)
