import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemHeroInfoSkin } from './ItemHeroInfoSkin'

/** A skin that was tapped anywhere, among the others of its hero. */
export const ViewHeroSkinShow = component(
  {},
  <Panel titleName="txt_title" sample="Fire Wizard" width={624} padding={4} tint="purple">
    <ItemHeroInfoSkin name="item_skin" />
  </Panel>,
)
