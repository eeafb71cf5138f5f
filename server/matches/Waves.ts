import { clock } from '@/engine/clock'
import { fight as messages, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { Arrivals } from './Arrivals'
import type { Field } from './Field'
import type { Post } from './Post'
import { lastWave } from './possible'

/** Says when a wave is over, so that both clients begin the next one together. */
export class Waves {
  constructor(
    private readonly field: Field,
    private readonly arrivals: Arrivals,
  ) {}

  /** The first client to see the running one end ends it for both. */
  takeEnd(post: Post, report: PTCL_T_Fight_BattleReport): void {
    const { isVersus, match, monsters, posts } = this.field
    const round = report.fightRoleInfo.getObj(post.roleID)?.round ?? 0
    if (!this.field.isHeard(post) || round !== match.wave + 1 || round > lastWave(match.fightType)) return
    this.arrivals.believe()
    match.wave = round
    this.field.alikeAt = clock.now()
    for (const each of posts) each.playedMs = 0
    if (isVersus) {
      this.arrivals.forgetWave()
      monsters.forgetBefore(match.wave)
    }
    this.field.tell(messages.Fight_Round_Sync, { round })
  }
}
