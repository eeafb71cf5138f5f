import { component } from '#views'
import { icon } from '../../art/icons'
import { PrizeSlot, trackStates } from '../theme/cells'
import { Caption } from '../theme/texts'
import { ItemPartnerDrop } from './ItemPartnerDrop'
import { ProgressCommon } from './ProgressCommon'

/**
 * A prize on a track. It stands with what it needs at the end of its bar, which `showMilestones` begins at the prize before.
 */
export const ItemMilestone = component(
  {
    width: 128,
    height: 168,
    controllers: { state: trackStates, rank: ['plain', 'high'] },
    sample: [
      { pages: { state: 'claimed' }, pro_value: { title: '' } },
      { pages: { state: 'can be claimed' }, pro_value: { title: '' } },
      { pages: { rank: 'high' }, pro_value: { title: '' } },
    ],
  },
  <>
    <ProgressCommon name="pro_value" left={0} right={64} bottom={36} height={24} />
    <PrizeSlot center="x" top={12}>
      <image
        src={icon('crown', 44)}
        left={-10}
        top={-12}
        rotation={-18}
        touchable={false}
        show={{ rank: 'high' }}
      />
    </PrizeSlot>
    <Caption name="txt_need" sample="800" size={20} left={4} right={4} bottom={4} height={30} />
    <ItemPartnerDrop name="itemPartnerDrop" right={-4} top={0} hidden />
    <graph name="click" fill />
  </>,
)
