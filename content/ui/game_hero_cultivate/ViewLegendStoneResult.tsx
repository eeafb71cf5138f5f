import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemLegendFace } from './ItemLegendFace'

/** A gem that is new, or has a new star. */
export const ViewLegendStoneResult = component(
  {},
  <Panel titleName="txt_title" sample="legend_gem_starred" tint="gold" close={false}>
    <ItemLegendFace name="item_gem" pages={{ ground: 'paper' }} alignSelf="center" margin={[20, 0, 0, 0]} />
    <Body name="txt_info" sample="All heroes' crit damage +4%" size={24} align="center" height={110} />
    <Foot>
      <ButtonMain name="btn_ensure" title={['确定', 'OK']} width={240} />
    </Foot>
  </Panel>,
)
