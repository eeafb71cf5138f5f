import { setting, settingText } from '@/modules/utils/setting'
import { CSVDuelMatchRoundFigthValue } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { PveWaveControl } from '../base/PveWaveControl'
import { PvePlayerSkillDuelControl } from '../base/playerSkillDuel/PvePlayerSkillDuelControl'
import { VOPveControl } from '../base/vos/VOPveControl'
import { PveDuelMatchLevelControl } from './PveDuelMatchLevelControl'
import { PveDuelMatchSkillControl } from './PveDuelMatchSkillControl'

/** No difference of fight values changes damage by more than this share. */
const MOST_CHANGE = 0.5

/** Who the spirit of a duel match is, and how the partners' strength compares with its own. */
export class PveDuelMatchControl {
  static readonly getInstance = single(() => new PveDuelMatchControl())

  /** 0 in all other battles. */
  evilId = 0
  /** Of both partners together. */
  fightPower = 0
  private damageChangeP1 = 1
  private damageChangeP2 = 0

  resetData(): void {
    const battle = VOPveControl.getInstance()
    const { duel } = battle.setup
    if (!battle.isDuelMatchMod() || !duel) return
    this.damageChangeP1 = setting('fight_duelmatch_damage_change_p1')
    this.damageChangeP2 = Number(settingText('fight_duelmatch_damage_change_p2'))
    this.evilId = duel.evilId
    this.fightPower = duel.fightPower
    PvePlayerSkillDuelControl.getInstance().addPlayerSkillDuel(duel.evilId)
    PveDuelMatchLevelControl.getInstance().reset()
  }

  getDuelMatchFigthValueByRound(round: number): number {
    return CSVDuelMatchRoundFigthValue.getData(round)?.figthValue ?? 0
  }

  getDuelMatchPlayerFigthValue(): number {
    return PveDuelMatchSkillControl.getInstance().getNextDuelSkillTableData()?.figthValue ?? 0
  }

  /** The partners' fight value stands against that of the spirit and its wave. */
  checkDuelMatchDamageChange(damage: number): number {
    if (!this.evilId) return damage
    const ofWave = this.getDuelMatchFigthValueByRound(PveWaveControl.getInstance().getWave())
    const lead = this.fightPower - this.getDuelMatchPlayerFigthValue() - ofWave
    const change = Math.trunc(lead / this.damageChangeP1) * this.damageChangeP2
    return damage * (1 + Math.max(-MOST_CHANGE, Math.min(change, MOST_CHANGE)))
  }

  destroy(): void {
    this.evilId = this.fightPower = 0
    PveDuelMatchLevelControl.getInstance().destroy()
    PvePlayerSkillDuelControl.getInstance().destroy()
  }
}
