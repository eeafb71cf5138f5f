import { button } from '#views'
import { chestPicture } from '../../art/chests'

/** Shows what a place brings. */
export const ButtonRankPrize = button(
  { width: 64, height: 64 },
  <image center src={chestPicture('golden', 60)} />,
)
