import { SoundId } from '@/common/sound/SoundId'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { CAMPS, Camp } from '../../kinds'
import { PveActionControl } from '../../PveActionControl'
import { PveWaveControl } from '../../PveWaveControl'
import { HALT_BUFF } from '../../rules'
import { type Accent, higher } from '../../seams/accents'
import { extras } from '../../seams/extras'
import { hud } from '../../seams/hud'
import { show } from '../../seams/show'
import { VOPveControl } from '../../vos/VOPveControl'
import { PveMonsterControl } from '../PveMonsterControl'
import { rewardArrival } from '../rewards'
import { AbsStateMonster } from './AbsStateMonster'

/** The rival's lost life sounds like good news from afar. */
const RIVALS_LOSS: Accent = { rate: higher(3), volume: 0.5 }

/** It has reached the end of its path, which costs lives. */
export class StateMonsterPass extends AbsStateMonster {
  override enter(): void {
    const monster = this.voRole
    const battle = VOPveControl.getInstance()
    this._bo.isRemove = true
    PveMonsterControl.getInstance().gotThrough(monster)
    const isRivals = monster.campId !== Camp.own && !battle.isCooperationMod()
    show.sound(SoundId.lifeLost, isRivals ? RIVALS_LOSS : undefined)
    hud.monsterGone(monster, false)

    if (battle.isMythicPlus()) extras.monsterPassDeductTime(monster.campId)
    const losers = losersOf(monster.campId)
    if (losers.length)
      PveActionControl.getInstance().playerBloodChange(losers, monster.csvMonsterData.damage, monster.gid)

    if (battle.isBattleMod()) haltOthers(monster.campId)

    rewardArrival(monster)
    if (battle.isRoguelikeMod()) PveWaveControl.getInstance().checkRougelikeGameOver()
    else for (const camp of battle.isCooperationMod() ? CAMPS : [monster.campId]) show.playerHit(camp)
  }
}

/** Who has lost a life has a moment to save the next: a whole pack would take them all within a second. */
function haltOthers(camp: number): void {
  const buffs = PveBuffControl.getInstance()
  for (const other of PveMonsterControl.getInstance().getMonsterNumVector(camp))
    buffs.addBuff(HALT_BUFF, other, undefined, undefined)
  show.monstersHalt(camp)
}

/** The camps that lose lives, in their order, when a monster of this camp arrives. */
function losersOf(camp: number): readonly number[] {
  const battle = VOPveControl.getInstance()
  // These end by the clock, by their tasks, or with the boss.
  if (battle.isMythicPlus() || battle.isUnionBoss()) return []
  if (battle.isRoguelikeMod()) return [Camp.own]
  return battle.isHuntingRace() ? CAMPS : [camp]
}
