import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'

/** Where the store of extra attributes says that these come from. */
const FROM_AWAKENING = 2
/** As a target every hero, as a side both, as a rate the tower's merge level. */
const ANY = -1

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
    const rate = row.attributeRate === ANY ? ANY : 1
    for (const attribute of row.attributeVec)
      VOPveExtAttributeControl.getInstance().addExtAttribute(FROM_AWAKENING, attribute, target, side, rate)
  }
}
