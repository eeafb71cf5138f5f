import { clock } from '@/engine/clock'
import { fight as messages, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { Arrivals } from './Arrivals'
import type { Ending } from './Ending'
import type { Field } from './Field'
import { hears, type Post } from './Post'
import {
  bossOfWave,
  LATE_END_MS,
  lastWave,
  leastWaveMs,
  MOST_WAITING_MS,
  MOST_WAVE_MS,
  partnersWaveMs,
  USUAL_WAVE_MS,
} from './possible'

/** Of the time since the last look at it, only so much counts: a busy server holds that against nobody. */
const LOOK_MS = 200

/** Says when a wave is over, so that both clients begin the next one together. */
export class Waves {
  /** Between rivals, the running one is over by then. */
  private endsBy = clock.now() + MOST_WAVE_MS
  private watchedAt = clock.now()

  constructor(
    private readonly field: Field,
    private readonly arrivals: Arrivals,
    private readonly ending: Ending,
  ) {}

  /** A wave begins, and the players' clocks are alike. */
  begin(): void {
    this.field.alikeAt = clock.now()
    this.endsBy = this.field.alikeAt + MOST_WAVE_MS
  }

  /** A client has seen the running one end. */
  takeEnd(post: Post, report: PTCL_T_Fight_BattleReport): void {
    const round = report.fightRoleInfo.getObj(post.roleID)?.round ?? 0
    if (!this.field.isHeard(post) || round <= this.field.match.wave) return
    post.hasEndedWave = true
    this.endInTime()
  }

  watch(): void {
    const passedMs = Math.min(clock.now() - this.watchedAt, LOOK_MS)
    this.watchedAt = clock.now()
    this.endInTime()
    if (this.field.isVersus) this.endHeld(passedMs)
  }

  /**
   * One at a time, and none before its last monster can have come: a word that is early counts then. Nobody hurries the
   * other one like that: while both are there, both must have seen its end, or the server knows that rivals' bosses are gone
   * and partners' monsters have fallen.
   */
  private endInTime(): void {
    const { alikeAt, isVersus, match, monsters, posts } = this.field
    if (match.wave + 1 > lastWave(match.fightType) || !posts.some(post => post.hasEndedWave)) return
    const isSeenByAll = posts.every(post => post.hasEndedWave || !this.field.isHeard(post))
    if (isVersus && !isSeenByAll && this.withBoss.length) return
    const leastMs =
      isVersus || isSeenByAll
        ? leastWaveMs(match.fightType, match.wave + 1)
        : partnersWaveMs(match, monsters.isWaveCleared)
    if (clock.now() - alikeAt >= leastMs) this.goOn()
  }

  /**
   * Each rival's client is right about its own path, and the other one waits for the boss there. So a client could hold up
   * its rival for as long as that one stays: whoever does so for minutes has lost.
   */
  private endHeld(passedMs: number): void {
    const { alikeAt, posts } = this.field
    const { withBoss: holders } = this
    if (!holders.length) this.endsBy = Math.min(this.endsBy, clock.now() + LATE_END_MS)
    const isLate = clock.now() - alikeAt > USUAL_WAVE_MS
    // For who is away, the other client plays.
    if (isLate && holders.length === 1 && hears(holders[0])) holders[0].keptWaitingMs += passedMs
    const loser = posts.find(post => post.keptWaitingMs > MOST_WAITING_MS)
    if (loser) this.ending.end(posts.filter(post => post !== loser))
    else if (clock.now() >= this.endsBy) this.goOn()
  }

  /** Between rivals: on whose path the wave's boss has not yet fallen or come through. */
  private get withBoss(): Post[] {
    const { match, monsters, posts } = this.field
    return posts.filter(({ at }) => {
      const boss = bossOfWave(match.wave, at)
      return !monsters.isDead(boss) && !match.fight!.arrived?.[at].includes(boss)
    })
  }

  private goOn(): void {
    const { isVersus, match, monsters, posts } = this.field
    this.arrivals.believe()
    match.wave++
    this.begin()
    for (const post of posts) Object.assign(post, { playedMs: 0, sent: 0, hasEndedWave: false })
    if (isVersus) {
      this.arrivals.forgetWave()
      monsters.forgetBefore(match.wave)
    }
    this.field.tell(messages.Fight_Round_Sync, { round: match.wave })
  }
}
