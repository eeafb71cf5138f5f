import { component } from '#views'
import { theme } from '../../theme'

/** Ground for all counters of the home page. */
export const ItemHomeStrip = component(
  { width: 640, height: 60, passThrough: true },
  <graph
    left={6}
    right={6}
    top={-5}
    bottom={-6}
    radius={20}
    color={theme.colours.nightDeep}
    opacity={0.62}
    touchable={false}
  />,
)
