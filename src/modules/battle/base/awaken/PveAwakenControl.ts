import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { ExtSource, VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { ANY } from '../utils/fits'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'

/** As a rate: once for each merge level of the tower. */
const BY_MIX_LEVEL = -1

/** The attributes that awakened heroes give to themselves, or to all. */
export class PveAwakenControl {
  static readonly getInstance = single(() => new PveAwakenControl())

  /** Once a round, before the first tower is built. */
  resetData(): void {
    for (const hero of VOPveControl.getInstance().getBattleAllHeroList()) this.addAttributes(hero)
  }

  private addAttributes({ heroID, awakenLevel, homeaway }: VOBattleHero): void {
    const row = BattleHeroAwakenTableDataUtils.getDataByHeroIDAndTrainLevelAndMixLevel(heroID, awakenLevel, 1)
    if (!row) {
      LogUtils.error(`没找到觉醒数据： heroID${heroID} awakenLevel:${awakenLevel}`)
      return
    }
    const battle = VOPveControl.getInstance()
    const target = row.attributeTarget === ANY ? ANY : heroID
    const isOneSided = battle.isBattleMod() || (battle.isCooperationMod() && target !== ANY)
    const side = isOneSided ? homeaway : ANY
    const rate = row.attributeRate === BY_MIX_LEVEL ? BY_MIX_LEVEL : 1
    for (const attribute of row.attributeVec)
      VOPveExtAttributeControl.getInstance().addExtAttribute(
        ExtSource.awakening,
        attribute,
        target,
        side,
        rate,
      )
  }
}
