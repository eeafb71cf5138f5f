import { component, type Step } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CELL } from './ItemTreasureHuntCell'

const jump = (height: number, ms: number, at = 0): Step[] => [
  { child: 'itemBone', property: 'move', at, ms: ms / 2, from: [0, 0], to: [0, -height], ease: 'quadOut' },
  { child: 'itemBone', property: 'move', at: at + ms / 2, ms: ms / 2, to: [0, 0], ease: 'quadIn' },
]

/** The walker. It looks to the left. */
export const ItemTreasureHuntPlayer = component(
  {
    width: CELL,
    height: CELL,
    transitions: { hop: jump(14, 100), cheer: [...jump(36, 300), ...jump(18, 240, 300)] },
  },
  <>
    <graph fill shape="ellipse" color={theme.colours.night} line={[4, theme.colours.white]} />
    <image name="itemBone" center="x" bottom={11} src={icon('dog', 62)} />
  </>,
)
