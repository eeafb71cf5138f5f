import { opposite, Side } from '../../kinds'
import { MonsterKind } from '../../monster/monsterKinds'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { effects } from '../../tower/asking'
import type { VOMonster } from '../../vos/VOMonster'
import type { VOMonsterSummon } from '../../vos/VOMonsterSummon'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { playerOfCamp } from '../pieces'

const BossCampType = { plain: 0, other: 2, both: 3 } as const

/** Brings the monsters of `structSummonVec` one by one, every p1 milliseconds, while the boss lives. */
export abstract class AbsBossSummon extends AbsRowEffect<unknown, VOMonster> {
  private index = 0
  private interval = 0

  check(): void {
    this.index = 0
    this.interval = this.row.p1 / this.getBossSkillCampVec(this.camp).length
  }

  override isAutoPool(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    this.interval -= elapsedMs
    if (this.interval > 0) return
    const { row, source: boss } = this
    const isForBoth = row.bossCampType === BossCampType.both
    const place = isForBoth ? this.index >> 1 : this.index
    const entry = row.structSummonVec[place]
    if (!entry || boss.hp <= 0) return void effects().poolSkillEffectByType(this.type, this)
    const homeaway = isForBoth ? (this.index % 2) + Side.home : boss.homeaway
    const { hp, sp } = this.patternOf(homeaway) ?? { hp: boss.hp * entry.hp, sp: entry.sp }
    this.interval = row.p1
    this.index++
    PveMonsterControl.getInstance().addWithBounty({
      id: entry.id,
      homeaway,
      kind: MonsterKind.bossSummon,
      hp: Math.max(1, Math.floor(hp)),
      sp,
      distance: this.distanceOf(place),
    })
  }

  /** Where on the path the entry at this place appears. */
  protected abstract distanceOf(place: number): number

  /** What the wave sends, which most kinds of summon take over. */
  private patternOf(homeaway: number): VOMonsterSummon | undefined {
    const kind = this.row.bossCampType
    const camp = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    if (kind === BossCampType.plain) return undefined
    return playerOfCamp(kind === BossCampType.other ? opposite(camp) : camp).summonMonsterInfo
  }
}
