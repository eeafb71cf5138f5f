import { clock } from '@/engine/clock'
import { FightType } from '@/modules/battle/base/fightTypes'
import { LIVES } from '@/modules/battle/base/rules'
import { fight as messages, type PTCL_C_Fight_Player_Blood_SYNC } from '@/modules/protocol/fight'
import { settings } from '../../content/settings'
import type { Field } from './Field'
import type { Match } from './Match'
import { modeOf } from './Mode'
import { hears, isThere, isUndecided, type Post, type Word } from './Post'
import { canBeThrough } from './Waves'

/**
 * A line that is cut for a moment costs nothing by another player's word: so long that word waits for the player to come
 * back, or to load.
 */
const HOLD_MS = { played: 10_000, loading: 30_000 }
/** By so much two clients may differ about when a monster arrives. */
export const LATE_MS = 1200
/** A player is away after so long a silence, in which their client may not have seen what the other one has. */
const UNSEEN_MS = 7000

const livesIn = ({ fightType }: Match): number =>
  fightType === FightType.huntingRace ? settings.fight_huntingmatch_player_max_blood.value : LIVES

/** What both clients say of monsters that get through, when it is believed, and the lives that it costs. */
export class Arrivals {
  constructor(
    private readonly field: Field,
    private readonly struck: (post: Post, gid: number, left: number) => void,
  ) {}

  /**
   * Both clients report each arrival; the one on whose path it was is believed, between rivals only of its own lives, and
   * between partners once both have seen it. No monster: the battle has run out.
   */
  take(post: Post, said: PTCL_C_Fight_Player_Blood_SYNC): void {
    const { isOver, isVersus } = this.field
    const gid = said.monsterGid
    const owner = this.field.ownerOf(gid) ?? post
    const isOwnAndLate = isVersus && owner === post && post.presence === 'asking' && !isOver
    if (!this.field.isHeard(post) && !isOwnAndLate) return
    if (isVersus && said.playerBlood.keys.some(roleID => !roleID.equal(owner.roleID))) return
    if (owner !== post) {
      const untilMs = owner.totalMs + post.playedMs - owner.playedMs + LATE_MS
      if (!owner.claims.has(gid)) owner.claims.set(gid, { told: said, untilMs })
    } else if (isVersus) this.takeLives(said)
    else post.words.push({ told: said, saidAt: clock.now() })
    this.believe()
  }

  /** What the other client has seen happen to a player who is away by now. Whoever is there speaks for themselves. */
  believe(): void {
    const { posts } = this.field
    for (const post of posts) this.believePartner(post)
    for (const post of posts) if (this.isGone(post)) this.takeClaims(post)
  }

  /** None of a moment that the player's own client has seen, too, or as good as seen. */
  takeClaims(post: Post, toleranceMs = 0): void {
    for (const { told, untilMs } of post.claims.values())
      if (post.totalMs + toleranceMs <= untilMs) this.takeLives(told)
    post.claims.clear()
  }

  /** The wave is over: what its monsters could still have cost somebody who is there is forgotten. */
  forgetWave(): void {
    for (const each of this.field.posts)
      for (const gid of each.claims.keys())
        if (hears(each) || this.field.monsters.isDead(gid)) each.claims.delete(gid)
  }

  forget(post: Post): void {
    post.claims.clear()
    post.words = []
  }

  /** Away for longer than a line may take to come back. */
  private isGone(post: Post): boolean {
    const holdMs = post.isNew || post.isReloading ? HOLD_MS.loading : HOLD_MS.played
    return !isThere(post) && (!isUndecided(post) || clock.now() - post.awayAt >= holdMs)
  }

  /**
   * One client may see a monster get through that the other one's heroes have just killed. So as long as the partner is
   * there, their client must have seen it too. Once they are gone, what it has not seen before stays undone.
   */
  private believePartner(post: Post): void {
    const other = this.field.otherOf(post)
    const isSeen = ({ told: { monsterGid: gid }, saidAt }: Word): boolean =>
      !other ||
      (this.isGone(other) && (gid <= 0 || saidAt > other.awayAt - UNSEEN_MS)) ||
      (gid > 0
        ? post.claims.has(gid)
        : this.isThrough() || other.words.some(({ told }) => told.monsterGid <= 0))
    const seen = post.words.filter(isSeen)
    post.words = post.words.filter(word => !seen.includes(word))
    for (const { told } of seen) this.takeLives(told)
  }

  /** The server knows by itself that the battle has run out. */
  private isThrough(): boolean {
    const { match } = this.field
    return modeOf(match).end?.isThrough?.(match) ?? canBeThrough(match)
  }

  private takeLives({ playerBlood, monsterGid: gid }: PTCL_C_Fight_Player_Blood_SYNC): void {
    if (gid > 0 && this.field.monsters.isDead(gid)) return
    for (const post of this.field.posts) {
      const drop = playerBlood.getObj(post.roleID)
      if (drop && drop.dropBlood > 0 && !this.hasCost(post, gid)) this.hurt(post, gid, drop.dropBlood)
    }
  }

  private hurt(post: Post, gid: number, damage: number): void {
    const { field } = this
    const { lives, arrived } = field.match.fight!
    if (field.isOver) return
    const left = (lives[post.at] ?? livesIn(field.match)) - damage
    if (gid > 0) arrived?.[post.at].push(gid)
    lives[post.at] = left
    field.world.changed()
    field.tell(messages.Fight_Player_Blood_SYNC, field.livesOf([post]))
    this.struck(post, gid, left)
  }

  private hasCost(post: Post, gid: number): boolean {
    return !!this.field.match.fight!.arrived?.[post.at].includes(gid)
  }
}
