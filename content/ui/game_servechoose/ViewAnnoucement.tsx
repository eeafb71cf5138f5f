import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemPutong } from './ItemPutong'

/** The maker's notice. */
export const ViewAnnoucement = component(
  { width: 580, height: 730 },
  <Panel fill title="servechoose_btn_annoucement" justify="between">
    <ItemPutong name="item_putong" alignSelf="center" />
    <Foot>
      <ButtonMain name="btn_confrim" title="common_ensure" />
    </Foot>
  </Panel>,
)
