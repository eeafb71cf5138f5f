import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellCount, ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'
import { Caption, Count } from '../theme/texts'
import { ItemPartnerDrop } from './ItemPartnerDrop'
import { ProgressCommon } from './ProgressCommon'

/** Reward of a progress track: what it needs, the bar up to it, and its state. */
export const ItemMilestone = component(
  {
    width: 128,
    height: 168,
    controllers: {
      state: trackStates,
      current: ['other step', 'current step'],
      end: ['inner step', 'first step', 'last step'],
      rank: ['plain', 'high'],
    },
    sample: [
      { pages: { state: 'claimed', end: 'first step' }, pro_value: { title: '' } },
      { pages: { state: 'can be claimed', current: 'current step' }, pro_value: { title: '' } },
      { pages: { end: 'last step', rank: 'high' }, pro_value: { title: '' } },
    ],
  },
  <>
    <ProgressCommon name="pro_value" left={0} right={0} bottom={32} height={26} />
    <stack center="x" top={4} width={theme.cell.size} height={theme.cell.size}>
      <ClaimGlow />
      <ItemSlot on={paleWhenClaimed} />
      <CellCount />
      <ClaimedMark />
      <image
        src={icon('crown', 44)}
        left={-10}
        top={-12}
        rotation={-18}
        touchable={false}
        show={{ rank: 'high' }}
      />
    </stack>
    <Count
      name="txt_value"
      sample="620"
      size={18}
      align="center"
      left={4}
      right={4}
      bottom={32}
      height={26}
      show={{ current: 'current step' }}
    />
    <Caption name="txt_need" sample="800" size={20} left={4} right={4} bottom={0} height={30} />
    <ItemPartnerDrop name="itemPartnerDrop" right={-4} top={-8} hidden />
    <graph name="click" fill />
  </>,
)
