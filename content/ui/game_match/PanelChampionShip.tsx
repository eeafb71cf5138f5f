import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Count, Heading, Note } from '../theme/texts'

/** The player's championship in short. A tap opens its ranking. */
export const PanelChampionShip = component(
  { width: 576, height: 120 },
  <Card row fill look="lit" padding={[10, 12, 14, 16]}>
    <image src={icon('trophy', 60)} />
    <column grow={1} gap={2}>
      <Heading
        name="txt_condition"
        sample={['合作达到第15波即可参加', 'Reach round 15 in co-op to join']}
        size={24}
        height={52}
      />
      <Note name="txt_time" sample={['距离结束：3天4小时', 'Ends in: 3d 4h']} size={20} height={30} />
    </column>
    <graph name="mask_award" fill />
    <stack>
      <ItemSlot />
      <stack center="x" top={-10} width={96} height={30}>
        <image fill src={plate('gold')} />
        <Count text={['第一名', '1st place']} size={18} align="center" width={90} height={24} />
      </stack>
    </stack>
    <ButtonHelp name="btn_info1" />
  </Card>,
)
