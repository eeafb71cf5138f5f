import { component } from '#views'
import { icon } from '../../art/icons'
import { driftingClouds } from '../../load/opening'
import { theme } from '../../theme'
import { fadeIn, toAndFro } from '../theme/motion'

const DRIFT_MS = 22_000

/** One for all sizes, and small, since the title waits for it: clouds may be soft. */
const softCloud = icon('cloud', 130)

/** The clouds of the title's painted sky, in front of it. In a wide window they end where it does. */
export const ItemTitleClouds = component(
  {
    width: theme.stage.width,
    height: theme.tallest,
    clip: true,
    transitions: {
      drift: {
        auto: -1,
        steps: driftingClouds.flatMap(({ way }, i) =>
          toAndFro({ child: `cloud_${i}`, property: 'move' }, DRIFT_MS, [0, 0], [way, 0]),
        ),
      },
      clouds: { auto: 1, steps: driftingClouds.flatMap((_, i) => fadeIn({ child: `cloud_${i}`, ms: 700 })) },
    },
  },
  driftingClouds.map(({ left, top, size }, i) => (
    <image name={`cloud_${i}`} left={left} top={top} width={size} height={size} src={softCloud} />
  )),
)
