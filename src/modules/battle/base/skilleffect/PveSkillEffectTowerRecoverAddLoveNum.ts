import { AbsTowerEffect } from './AbsTowerEffect'
import { addLove } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** A piece that is recycled leaves love. */
export class PveSkillEffectTowerRecoverAddLoveNum extends AbsTowerEffect {
  check(): void {
    const { heroID } = this.tower
    if (playerOfCamp(this.camp).getHeroIndexByID(heroID) >= 0) addLove(this.camp, heroID, this.row)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerRecoverAddLoveNum, [EffectType.loveAtRecycling])
