import { VersionInit } from '@/globals/VersionInit'
import { BattleState, NetMod } from '../kinds'
import { PveWaveControl } from '../PveWaveControl'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsStatePVE } from './AbsStatePVE'
import { PveStateControl } from './PveStateControl'

/** The monsters of a wave come. Where a boss follows them, `timeLeft` is the countdown that the panels show. */
export class StatePVEPlayMonster extends AbsStatePVE {
  override enter(): void {
    const battle = VOPveControl.getInstance()
    const waves = PveWaveControl.getInstance()
    if (battle.setup.guide?.bossTime !== 0) {
      const hasBosses = (battle.isBattleMod() || battle.isGuideMod()) && battle.netMod !== NetMod.offline
      if (hasBosses) this.timeLeft = waves.getUnitTime() * 1000
      hud.setPveMonsterOrBoss(0)
    }
    waves.start()
    outside.startGuide()
    if (!VersionInit.isVersionRelease) outside.autoFinishBattle()
  }

  protected override onTimer(): void {
    PveStateControl.getInstance().switchState(BattleState.boss)
  }
}
