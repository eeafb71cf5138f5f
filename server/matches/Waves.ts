import { clock } from '@/engine/clock'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterKind, partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import { MOST_WAVES } from '@/modules/battle/base/rules'
import { fight as messages, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { rowsOf } from '../tables'
import type { Arrivals } from './Arrivals'
import type { Field } from './Field'
import type { Match } from './Match'
import { hears, type Post } from './Post'

/** Twice as long as any wave that two clients have ended so far. */
const LONGEST_WAVE_MS = 4 * 60_000

export const lastWave = (fightType: number): number =>
  FIGHT_RULES[fightType]?.mode === 'cooperation' ? rowsOf(CoopRationRoundTableData).length : MOST_WAVES

/** Whether partners can have outlasted the last wave. The server may hear of the one before a moment late. */
export const canBeThrough = ({ fightType, wave }: Match): boolean => wave + 2 >= lastWave(fightType)

/** Says when a wave is over, so that both clients begin the next one together. */
export class Waves {
  constructor(
    private readonly field: Field,
    private readonly arrivals: Arrivals,
  ) {}

  takeEnd(post: Post, report: PTCL_T_Fight_BattleReport): void {
    const round = report.fightRoleInfo.getObj(post.roleID)?.round ?? 0
    if (!this.field.isHeard(post) || round <= this.field.match.wave) return
    post.hasSeenEnd = true
    this.endSeen()
  }

  /** The first client to see the wave end ends it for both. Between rivals, it waits until the other one's boss is gone, too. */
  endSeen(): void {
    const { match, posts } = this.field
    if (posts.some(post => post.hasSeenEnd && this.mayEndFor(this.field.otherOf(post))))
      this.begin(match.wave + 1)
  }

  private mayEndFor(post: Post | undefined): boolean {
    const { isVersus, match, monsters } = this.field
    if (!isVersus || !post || !hears(post) || post.hasSeenEnd) return true
    const isTheirBoss = (gid: number): boolean => {
      const { wave, kind } = partsOfGid(gid)
      return wave === match.wave && kind === MonsterKind.boss && this.field.ownerOf(gid) === post
    }
    const hasArrived = match.fight!.arrived?.[post.at].some(isTheirBoss)
    return hasArrived || [...monsters.blood.keys()].some(gid => isTheirBoss(gid) && monsters.isDead(gid))
  }

  /** Should neither client ever see its end, the battle goes on all the same. */
  endForgotten(): void {
    const { match, posts } = this.field
    if (posts.some(({ playedMs }) => playedMs > LONGEST_WAVE_MS)) this.begin(match.wave + 1)
  }

  private begin(round: number): void {
    const { isVersus, match, monsters, posts } = this.field
    if (round > lastWave(match.fightType)) return
    this.arrivals.believe()
    match.wave = round
    this.field.alikeAt = clock.now()
    for (const each of posts) Object.assign(each, { playedMs: 0, hasSeenEnd: false })
    if (isVersus) {
      this.arrivals.forgetWave()
      monsters.forgetBefore(match.wave)
    }
    this.field.tell(messages.Fight_Round_Sync, { round })
  }
}
