import { PveAwakenControl } from '../awaken/PveAwakenControl'
import { PveHeroSkinControl } from '../heroskin/PveHeroSkinControl'
import { BattleState, CAMPS } from '../kinds'
import { PveWaveControl } from '../PveWaveControl'
import { PHASE } from '../rules'
import { PveRuneControl } from '../rune/PveRuneControl'
import { VOPveSceneBuffControl } from '../scene_buff/VOPveSceneBuffControl'
import { hud } from '../seams/hud'
import { beginParts } from '../seams/parts'
import { AbsStatePVE } from './AbsStatePVE'
import { PveStateControl } from './PveStateControl'

/** A round opens: what the players bring takes effect, and they have a moment for their first summons. */
export class StatePVEStart extends AbsStatePVE {
  override enter(): void {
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
    this.timeLeft = PHASE.opening
    hud.roundOpens()
  }

  protected override onTimer(): void {
    PveStateControl.getInstance().switchState(BattleState.monsters)
  }
}
