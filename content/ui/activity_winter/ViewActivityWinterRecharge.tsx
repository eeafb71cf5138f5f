import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DropList, TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** The offer of the advanced pass. */
export const ViewActivityWinterRecharge = component(
  {},
  <Panel title="winter_pass_advanced" tint="gold" padding={24}>
    <image alignSelf="center" src={icon('crown', 140)} />
    <Body
      name="txt_levels"
      sample={['升到20级可额外获得，你现在3级', "All this extra by level 20. You're at level 3"]}
      align="center"
      height={40}
    />
    <DropList name="item_list" layout="grid" align="center" gap={14} scroll={false} height={200} sample={7} />
    <TimeLeft alignSelf="center" />
    <Foot>
      <ButtonPrice name="btn_unlock_award" forMoney width={300} sample={{ title: '¥30' }} />
    </Foot>
  </Panel>,
)
