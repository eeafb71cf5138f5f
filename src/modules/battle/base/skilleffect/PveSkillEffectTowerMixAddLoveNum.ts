import { VOBattleHero } from '../vos/VOBattleHero'
import { AbsTowerEffect } from './AbsTowerEffect'
import { addLove } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Every merge of the camp brings love to a hero of its deck. */
export class PveSkillEffectTowerMixAddLoveNum extends AbsTowerEffect {
  check(): void {
    const hero = this.extData
    if (hero instanceof VOBattleHero) addLove(hero.camp, hero.heroID, this.row)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixAddLoveNum, [EffectType.loveAtMerge])
