import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { tile } from '../activity_lucky_star/art'
import { Burst, burst } from '../theme/drawBoards'
import { numbered, pageLooks } from '../theme/pages'

export const CELL = 78
export const ringPages = numbered('ring', 3)

/**
 * By ring, in the colours by which the odds name it. What a cell holds is decided when the walker stops there, so none
 * shows a prize.
 */
const tiles = (['blue', 'purple', 'red'] as const).map(colour =>
  tile(theme.quality[colour], 'wrapped-gift', CELL),
)
const golden = tile(theme.tints.gold[1], 'sparkles', CELL)
const directions = ['up', 'down', 'left', 'right'] as const

/** A cell of a ring. What was taken leaves a pit. */
export const ItemTreasureHuntCell = component(
  {
    width: CELL,
    height: CELL,
    controllers: {
      look: ['prize', 'signpost', 'treasure', 'pit', 'off'],
      layer: ringPages,
      direction: directions,
    },
    transitions: { burst },
  },
  <stack fill>
    <image src={icon('deciduous-tree', 60)} alpha={0.8} show={{ look: 'off' }} />
    <graph fill color="#5a3a1c" opacity={0.4} radius={20} show={{ look: 'pit' }} />
    <image
      src={tiles[0]}
      show={{ look: 'prize' }}
      on={pageLooks('layer', ringPages, (_, at) => ({ src: tiles[at] }))}
    />
    <image src={golden} show={{ look: ['signpost', 'treasure'] }} />
    <image
      src={icon('up-arrow', 50)}
      margin={[0, 0, 8, 0]}
      show={{ look: 'signpost' }}
      on={pageLooks('direction', directions, page => ({ src: icon(`${page}-arrow`, 50) }))}
    />
    <image src={chestPicture('legend', 70)} margin={[0, 0, 10, 0]} show={{ look: 'treasure' }} />
    <Burst />
  </stack>,
)
