/*
 * Sends a row's monsters to the rival one after another. `check` fills the queue and fixes the hit
 * points and energy that all of them share; `refresh` then counts down and sends the next. The
 * effect stays out of the pool while the queue holds anything, and returns itself after the last.
 */
import { CSVMonsterData } from '@/staticdata/monsters'
import { isOnline } from '../../actions/acting'
import { Camp, opposite } from '../../kinds'
import { MonsterKind } from '../../monster/monsterKinds'
import { PveActionControl } from '../../PveActionControl'
import { StatePVEPlayBoss } from '../../state/StatePVEPlayBoss'
import { effects } from '../../tower/asking'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** Sends the monsters of `structIntVec` to the rival, one every p1 milliseconds. */
export class PveSkillEffectTowerConditionCreateMonster extends AbsRowEffect {
  private waiting: number[] = []
  private interval = 0
  private hp = 0
  private sp = 0

  check(): boolean {
    const { p1, structIntVec } = this.row
    // Cleared before the early returns, so that no queue from an earlier use lives on.
    this.waiting = []
    if (isOnline() && this.camp === Camp.other) return false
    if (!VOPveControl.getInstance().isBattleMod() || StatePVEPlayBoss.bossEnterIng) return true
    const sent = playerOfCamp(this.camp).summonMonsterInfo
    const first = CSVMonsterData.getData(structIntVec[0])
    this.hp = sent?.hp ?? first?.hp ?? 0
    this.sp = sent?.sp ?? first?.dropEnergy ?? 0
    this.interval = p1
    // A copy, because `refresh` shifts from it and would otherwise empty the table's row.
    if (this.hp > 0) this.waiting = [...structIntVec]
    return true
  }

  override isAutoPool(): boolean {
    return !this.waiting.length
  }

  override refresh(elapsedMs: number): void {
    this.interval -= elapsedMs
    if (this.interval > 0) return
    this.interval = this.row.p1
    const { hp, sp } = this
    const homeaway = opposite(playerOfCamp(this.camp).homeaway)
    // Taken even while a boss enters, so that monster is dropped, not postponed. The queue must
    // not be empty here.
    const id = this.waiting.shift()!
    if (!StatePVEPlayBoss.bossEnterIng)
      PveActionControl.getInstance().addMonsterBySeaBoss({
        id,
        homeaway,
        kind: MonsterKind.towerSkill,
        hp,
        sp,
      })
    if (!this.waiting.length) effects().poolSkillEffectByType(this.type, this)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerConditionCreateMonster, [EffectType.sendsMonsterAtMerge])
