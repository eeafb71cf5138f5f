import { PveAwakenControl } from '../awaken/PveAwakenControl'
import { PveHeroSkinControl } from '../heroskin/PveHeroSkinControl'
import { BattleState, CAMPS } from '../kinds'
import { PveControl } from '../PveControl'
import { PveWaveControl } from '../PveWaveControl'
import { PHASE } from '../rules'
import { PveRuneControl } from '../rune/PveRuneControl'
import { VOPveSceneBuffControl } from '../scene_buff/VOPveSceneBuffControl'
import { hud } from '../seams/hud'
import { beginParts } from '../seams/parts'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { AbsStatePVE } from './AbsStatePVE'
import { PveStateControl } from './PveStateControl'

/** A round opens: what the players bring takes effect, and they have a moment for their first summons. */
export class StatePVEStart extends AbsStatePVE {
  /** A round may open more than once, as after a broken line, but nothing takes effect twice. */
  isNewRound = true

  override enter(): void {
    if (this.isNewRound) this.setUp()
    // The round before has ended with a pause.
    PveControl.getInstance().resumeGame()
    this.timeLeft = PHASE.opening
    hud.roundOpens()
  }

  private setUp(): void {
    this.isNewRound = false
    // A further round may have other teams.
    VOPveReportControl.getInstance().resetReport()
    const runes = PveRuneControl.getInstance()
    PveAwakenControl.getInstance().resetData()
    PveHeroSkinControl.getInstance().resetData()
    for (const camp of CAMPS) {
      runes.addRuneAttribute(camp)
      runes.addRuneSkill(camp)
    }
    beginParts()
    runes.resetData()
    for (const camp of CAMPS) runes.checkGameStartRuneSkill(camp)
    VOPveSceneBuffControl.getInstance().checkGameStartAddSp()
    PveWaveControl.getInstance().setCurrentBattleBossID()
  }

  protected override onTimer(): void {
    PveStateControl.getInstance().switchState(BattleState.monsters)
  }
}
