import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { single } from '@/utils/single'
import { ExtSource, VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { CAMPS } from '../kinds'
import { ANY } from '../utils/fits'
import { DEFAULT_SKIN_GROUP } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'

const CRIT_DAMAGE = 4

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

  /** For the profile: the critical damage that the player's skins give, in percent. Each group counts once. */
  getHeroSkinHarmNumber(ownedSkinIds: readonly number[]): number {
    const counted = new Set([DEFAULT_SKIN_GROUP])
    let sum = 0
    for (const id of ownedSkinIds) {
      const skin = HeroSkinGroupTableDataUtils.getItemHeroSkinTableDataBySkinID(id)
      if (!skin || counted.has(skin.heroSkinGroupID)) continue
      const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(skin.heroID, skin.heroSkinGroupID)
      if (!group?.allAttr.length) continue
      counted.add(skin.heroSkinGroupID)
      for (const { type, value } of group.allAttr) if (type === CRIT_DAMAGE) sum += value / 100
    }
    return sum
  }
}
