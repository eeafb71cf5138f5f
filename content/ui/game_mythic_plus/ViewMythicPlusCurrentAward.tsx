import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** What the player's key brings if it is finished in time. */
export const ViewMythicPlusCurrentAward = component(
  {},
  <Panel title={['限时通关奖励', 'For beating the time']}>
    <Heading name="txt_level" sample={['5级', 'Level 5']} size={34} align="center" height={48} />
    <list
      name="list_award"
      of={ItemRewardCell}
      layout="row"
      align="center"
      gap={10}
      selection="none"
      height={118}
      sample={5}
    />
    <Foot>
      <ButtonSecond name="btn_info" title={['所有等级', 'All levels']} width={280} />
    </Foot>
  </Panel>,
)
