import { button } from '#views'
import { chestPicture } from '../../art/chests'
import { pageLooks } from '../theme/pages'

/** By the bracket of a place, from the first. */
const chests = ['royal', 'magic', 'golden', 'wooden'] as const

/** Shows what a place brings; the chest tells its bracket. */
export const ButtonRankPrize = button(
  { width: 64, height: 64, controllers: { rank: chests } },
  <image
    center
    src={chestPicture('royal', 60)}
    on={pageLooks('rank', chests, (_, at) => ({ src: chestPicture(chests[at], 60) }))}
  />,
)
