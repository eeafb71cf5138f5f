import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemSlot } from '../theme/cells'
import { Body } from '../theme/texts'

/** A prize of a floor, and behind how many positions it lies. */
export const ItemRewardPiece = component(
  { width: 96, height: 126, controllers: { is_great_prize: ['usual', 'grand'] } },
  <column fill align="center" padding={[6, 0, 0, 0]}>
    <ItemSlot />
    <Body name="txt_piece" sample="x3" size={21} align="center" width={92} height={28} />
    <image right={-2} top={-2} src={icon('crown', 34)} rotation={18} show={{ is_great_prize: 'grand' }} />
  </column>,
)
