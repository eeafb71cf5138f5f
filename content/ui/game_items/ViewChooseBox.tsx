import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemRandomChestReward } from './ItemRandomChestReward'

/** The player picks what a box gives. As high as its rows need. */
export const ViewChooseBox = component(
  { width: 590, height: 1090 },
  <Panel fill titleName="txt_name" sample={['史诗自选箱', 'Epic Choice']} tint="purple" gap={8} padding={16}>
    <Body name="txt_desc" sample={['请选择1项', 'Choose 1']} align="center" height={36} />
    <list
      name="list_options"
      of={ItemRandomChestReward}
      layout="grid"
      align="center"
      selection="none"
      grow={1}
      sample={20}
    />
    <ButtonMain name="btn_confirm" title="common_ensure" width={240} alignSelf="center" />
  </Panel>,
)
