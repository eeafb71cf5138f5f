import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemRuneStone } from './ItemRuneStone'
import { slotStates } from './ItemRuneStoneSlot'

/** A slot of the stone's part. The one that it would go into is lit. */
export const ItemRuneStoneSlotInfo = component(
  { width: 532, height: 84, controllers: { state: slotStates, same_word_type: ['other', 'target'] } },
  <Card row fill padding={[0, 8, 6, 12]} looks={{ same_word_type: { target: { src: card('lit') } } }}>
    <stack width={68} height={68}>
      <ItemRuneStone name="item_rune" center scale={0.68} show={{ state: 'filled' }} />
      <image src={mark('plus', 40)} show={{ state: 'empty' }} />
      <image src={icon('locked', 40)} show={{ state: 'closed' }} />
    </stack>
    <Body name="txt_info" sample="Attack bonus +6%" size={22} grow={1} height={64} />
    <image src={mark('left', 28, theme.tints.gold[0])} show={{ same_word_type: 'target' }} />
  </Card>,
)
