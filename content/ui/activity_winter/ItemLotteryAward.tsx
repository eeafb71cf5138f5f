import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ClaimedMark, ItemSlot, paleWhenClaimed } from '../theme/cells'

const special = { special: 'special' }

/** One slot of the ring. */
export const ItemLotteryAward = component(
  {
    width: 116,
    height: 108,
    controllers: { state: ['plain', 'claimed'], special: ['usual', 'special'] },
    transitions: {
      shine: [{ child: 'light', property: 'alpha', ms: 420, from: [1], to: [0] }],
      back: [{ property: 'scale', ms: 200, from: [1, 1], to: [0, 1] }],
      reset: [{ property: 'scale', ms: 200, from: [0, 1], to: [1, 1], ease: 'backOut' }],
    },
  },
  <stack fill>
    <graph name="light" fill radius={24} color={theme.tints.gold[0]} alpha={0} touchable={false} />
    <ItemSlot on={paleWhenClaimed} />
    <image center width={theme.cell.size} height={theme.cell.size} src={cellHighlight()} show={special} />
    <ClaimedMark />
    <ItemBoneBase name="bonebase" center touchable={false} />
  </stack>,
)
