import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { single } from '@/utils/single'
import { ExtSource, VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { CAMPS } from '../kinds'
import { ANY } from '../utils/fits'
import { DEFAULT_SKIN_GROUP } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'

/** The attributes that the skins of heroes give. */
export class PveHeroSkinControl {
  static readonly getInstance = single(() => new PveHeroSkinControl())

  /** Once a round, before the first tower is built. */
  resetData(): void {
    for (const camp of CAMPS) this.addHeroSkinAttribute(camp)
  }

  addHeroSkinAttribute(camp: number): void {
    const { m_heroList, homeaway } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    const store = VOPveExtAttributeControl.getInstance()
    for (const { heroID, m_skinGroupID } of m_heroList) {
      if (m_skinGroupID === DEFAULT_SKIN_GROUP) continue
      const row = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(heroID, m_skinGroupID)
      for (const attribute of row?.extAttribute ?? [])
        store.addExtAttribute(ExtSource.skin, attribute, ANY, homeaway)
      for (const attribute of row?.extAttributeSelf ?? [])
        store.addExtAttribute(ExtSource.skin, attribute, heroID, homeaway)
    }
  }
}
