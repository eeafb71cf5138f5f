import { button } from '#views'
import { cell, cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture } from '../theme/cells'

/** The place of an emote that is at hand. */
export const ItemEmojiSlot = button(
  { width: 88, height: 92, controllers: { state: ['plain', 'offered', 'lifted'] } },
  <>
    <image fill src={cell('white')} on={{ state: { offered: { src: cell('green') } } }} />
    <CellPicture name="icon" sample={icon('face-with-tears-of-joy', 72)} />
    <image fill src={cellHighlight()} show={{ state: 'lifted' }} />
  </>,
)
