import { AbsTowerEffect } from './AbsTowerEffect'
import { addLove } from './deeds'
import { MOMENT_EFFECTS } from './effectTypes'
import { playerOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A piece that is recycled leaves love. */
export class PveSkillEffectTowerRecoverAddLoveNum extends AbsTowerEffect {
  check(): void {
    const { heroID } = this.tower
    if (playerOf(this.camp).getHeroIndexByID(heroID) >= 0) addLove(this.camp, heroID, this.row)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerRecoverAddLoveNum, MOMENT_EFFECTS.TowerRecoverAddLoveNum)
