import { component } from '#views'
import { cell, emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { CellPicture } from '../theme/cells'

/** Head of a friend who came, or an empty place. */
export const ItemCondSharePlayer = component(
  { width: 104, height: 104, controllers: { isHaveFriend: ['empty place', 'friend'] } },
  <>
    <image fill src={emptyCell()} on={{ isHaveFriend: { friend: { src: cell('green') } } }} />
    <image center src={mark('plus', 44, theme.tints.grey[1])} show={{ isHaveFriend: 'empty place' }} />
    <CellPicture name="loader_head" sample={icon('cat-face')} show={{ isHaveFriend: 'friend' }} />
  </>,
)
