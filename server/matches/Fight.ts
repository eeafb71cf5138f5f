import { clock } from '@/engine/clock'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import {
  FightEndReason,
  MuteType,
  fight as messages,
  type PTCL_C_Fight_Monster_Blood_SYNC,
  type PTCL_T_Fight_BattleReport,
} from '@/modules/protocol/fight'
import { settings } from '../../content/settings'
import { announceDeeds } from '../battleEnd'
import { after, now } from '../time'
import type { World } from '../world'
import { Arrivals, LATE_MS } from './Arrivals'
import { Attendance } from './Attendance'
import { agreedReport } from './agreed'
import { Ending } from './Ending'
import { Field } from './Field'
import { type Match, roleAt, secondsOf } from './Match'
import { modeOf } from './Mode'
import { beginRound, hears, isThere, isUndecided, type Post } from './Post'
import { Relay } from './Relay'
import { Rounds } from './Rounds'
import { isUnseen, keptScene } from './scenes'
import { canBeThrough, Waves } from './Waves'

/** A client reports its damage once in so much of its battle's time: that is the pulse by which it is watched. */
const BEAT_MS = 200
/** After a fall, so long the rival may fall too. */
const TIE_MS = 300
const CHECKPOINT_MS = 5000
/** A fight that nobody plays waits so long for somebody; one that nobody has seen keeps them from the next no longer. */
const DESERTED_MS = 10 * 60_000
const UNSEEN_MS = 60_000
const LONGEST_LOADING_MS = 3 * 60_000
/** Whoever gives up sooner has left a partner without a battle: for that one it has never been. */
const BARELY_BEGUN_SECONDS = 30

const fights = new WeakMap<Match, Fight>()

/** Made when it is first needed: after a restart of the server, from what the match has kept. */
export function fightOf(world: World, match: Match): Fight {
  if (!fights.has(match)) fights.set(match, new Fight(world, match))
  return fights.get(match)!
}

/** One fight on the fight server. It computes no battle: it counts hit points, lives and waves, and names the winner. */
export class Fight extends Field {
  readonly relay = new Relay(this)
  readonly arrivals = new Arrivals(this, (post, gid, left) => this.struck(post, gid, left))
  readonly attendance = new Attendance(this, this.relay, this.arrivals)
  readonly ending = new Ending(this)
  readonly waves = new Waves(this, this.arrivals)

  /** When the verdict on a fall is due. */
  private judgeAt: number | undefined
  private checkpointAt = 0
  private playedAt = clock.now()

  constructor(world: World, match: Match) {
    super(world, match)
    // While the server was gone, nobody could fight.
    const { since, until } = world.pause
    if (match.fight?.endTime) match.fight.endTime += until - since
    if (match.seats[0].teams) this.rounds = new Rounds(match, this.tell, () => this.startRound())
    // The last process has ended between a fall and its verdict.
    if (this.isFighting && match.fight!.lives.some(left => left !== null && left <= 0)) this.judgeAt = 0
    this.watch()
  }

  // --- what the clients say ---

  ready(post: Post): void {
    if (this.isOver || !isUndecided(post)) this.ending.tellEnd(post, FightEndReason.played)
    else if (this.match.fight) {
      if (!isThere(post)) this.attendance.bringBack(post)
    } else {
      post.presence = 'ready'
      if (this.posts.every(hears)) this.start()
    }
  }

  /** Both clients report all hits, so each is believed for those of the players whom it speaks for. */
  damage(post: Post, { monsterBlood }: PTCL_C_Fight_Monster_Blood_SYNC): void {
    // A page that was hidden or cut off goes on by itself.
    if (post.presence === 'away' && !this.isOver && isUndecided(post)) this.attendance.bringBack(post)
    // What a line brings that was cut tells how far its client has played on.
    if (this.isHeard(post) || (post.presence === 'asking' && !this.isOver)) post.totalMs += BEAT_MS
    if (!this.isHeard(post)) return
    // No battle is ahead of the clock: the pulses that a cut line brings at once must not make the other one seem behind.
    post.playedMs = Math.min(post.playedMs, clock.now() - this.alikeAt) + BEAT_MS
    post.heardAt = clock.now()
    const hit = new Set<number>()
    // The robot of a partner who has given up fights for the one who goes on.
    for (const player of this.posts.filter(each => this.speaksFor(post, each)))
      for (const { monsterBlood: drops } of monsterBlood.getObj(player.roleID)?.monsterBlood.values ?? [])
        for (const [at, gid] of drops.keys.entries()) {
          // No hero reaches the monsters of a rival.
          if (this.isVersus && this.ownerOf(gid) !== player) continue
          this.monsters.hit(gid, drops.values[at], isUndecided(player) ? player.at : post.at)
          hit.add(gid)
        }
    if (hit.size) this.tell(messages.Fight_Monster_Blood_SYNC, this.bloodOf([...hit]))
    if (this.boss?.isDead) this.ending.end(this.posts)
  }

  /** Before the start it costs nobody anything. */
  giveUp(post: Post): void {
    if (this.isOver || !isUndecided(post)) return
    const others = this.posts.filter(each => each !== post)
    const hasBarelyBegun = !this.isVersus && secondsOf(this.match) < BARELY_BEGUN_SECONDS
    if (!this.match.fight) {
      this.ending.callOff(this.posts)
      return
    }
    // Whoever was left by their partner may stop when they like.
    post.seat.hasGivenUp = this.isVersus || !others.length || others.some(isThere)
    if (hasBarelyBegun) this.ending.callOff(others)
    else if (!this.isVersus && others.some(isUndecided)) {
      this.dismiss(post)
      return
    }
    this.ending.end(this.isVersus ? others : [], FightEndReason.givenUp)
    // A page that was loaded anew has no battle to report on, and its player is on the way home.
    if (!others.length && post.presence === 'away') this.ending.settle()
  }

  /** It is over for this one only: a robot takes their place beside the partner. */
  private dismiss(post: Post): void {
    post.seat.isWon = false
    this.ending.noteWhoHasLeft()
    this.world.changed()
    this.ending.tellEnd(post, FightEndReason.givenUp)
    this.attendance.lose(post)
    this.relay.voice(post, MuteType.bothOff)
    this.ending.settleLater()
  }

  /** The player has stayed away for good. The other one has won, unless they are gone too. */
  leave(post: Post): void {
    if (this.posts.some(each => each !== post && hears(each))) this.giveUp(post)
    else this.ending.endDeserted()
  }

  /** A battle for one is through, as its client says. */
  endAlone(post: Post): void {
    if (!this.otherOf(post) && this.isHeard(post)) this.ending.end([post])
  }

  // --- the server's own doing ---

  private start(): void {
    this.match.fight = { lives: [], endTime: 0 }
    for (const post of this.posts)
      if (!hears(post)) Object.assign(post, { presence: 'away', awayAt: clock.now() })
    if (this.rounds) this.rounds.openChoice()
    else this.startRound()
  }

  private startRound(): void {
    const { seconds } = modeOf(this.match).end ?? {}
    this.match.begun = now()
    this.match.fight = {
      lives: this.posts.map(() => null),
      arrived: this.posts.map(() => []),
      endTime: seconds ? now() + seconds : 0,
    }
    this.world.changed()
    this.monsters.blood.clear()
    this.checkpointAt = clock.now()
    this.alikeAt = clock.now()
    for (const post of this.posts) {
      beginRound(post)
      if (hears(post)) this.attendance.play(post)
    }
    this.tell(messages.Fight_FightStart, { endTime: this.match.fight.endTime })
    for (const { roleID } of this.posts.filter(post => !hears(post)))
      this.tell(messages.Fight_Replace, { roleID })
  }

  /** The player has lost lives by this monster, or because there are no more waves. */
  private struck(post: Post, gid: number, left: number): void {
    const isBlowFatal =
      FIGHT_RULES[this.match.fightType]?.mode === 'cooperation' && !modeOf(this.match).end?.byLives
    if (left > 0 && !isBlowFatal) return
    if (this.isVersus) this.fall(post, gid)
    else {
      const isThrough = gid <= 0 && this.haveOutlasted()
      // Whoever may still be loading has not lost.
      const isEarly = !isThrough && 1000 * secondsOf(this.match) < LONGEST_LOADING_MS
      this.ending.callOff(this.posts.filter(each => isUndecided(each) && isEarly && each.isNew))
      this.ending.end(isThrough ? this.posts : [])
    }
  }

  /**
   * Partners who outlast the last wave have won, unless they have a boss to kill. A race against the clock is judged by
   * itself.
   */
  private haveOutlasted(): boolean {
    const { end, judge } = modeOf(this.match)
    return !end?.bossHp && (!!judge || canBeThrough(this.match))
  }

  private fall(post: Post, gid: number): void {
    post.left += gid > 0 ? (this.monsters.leftOf(gid) ?? Number.MAX_SAFE_INTEGER) : 0
    const behindMs = Math.min(Math.max(post.playedMs - this.otherOf(post)!.playedMs, 0), LATE_MS)
    this.judgeAt ??= clock.now() + TIE_MS + behindMs
  }

  /** There is no draw: more lives win, then who left less of the monsters, then home. */
  private judge(): void {
    const lives = ({ at }: Post) => this.match.fight!.lives[at] ?? Number.MAX_SAFE_INTEGER
    const [winner] = this.posts.toSorted((a, b) => lives(b) - lives(a) || a.left - b.left)
    this.judgeAt = undefined
    const deeds = this.rounds && this.deedsOfRound()
    if (!this.rounds || this.rounds.endRound(winner.seat)) {
      this.ending.end([winner])
      return
    }
    for (const post of this.posts) {
      post.presence = post.presence === 'away' ? 'away' : 'ready'
      const role = roleAt(this.world, post.seat)
      if (role) announceDeeds(role, this.match.fightType, deeds)
    }
  }

  /** By the last scene: the clients report only the match's end. */
  private deedsOfRound(): PTCL_T_Fight_BattleReport | undefined {
    const { match } = this
    const told = match.hasScene ? keptScene(this.world, match).reportData : undefined
    return agreedReport(match, [told], { seconds: secondsOf(match) })
  }

  private watch(): void {
    if (this.isOver) return
    after(BEAT_MS / 2, () => this.watch())
    const time = clock.now()
    if (!this.match.fight) this.watchLoading(time)
    else if (this.posts.some(hears)) {
      this.playedAt = time
      this.match.seen = now()
      if (this.isFighting) this.watchRound(time)
    } else if (time - this.playedAt > (isUnseen(this.match) ? UNSEEN_MS : DESERTED_MS))
      this.ending.endDeserted()
  }

  private watchRound(time: number): void {
    this.arrivals.believe()
    this.waves.endSeen()
    for (const post of this.posts) if (this.attendance.hasDroppedOut(post, time)) this.attendance.lose(post)
    // Nobody is held in a duel with a robot for longer.
    const hasLeft = (post: Post): boolean => !isThere(post) && time - post.awayAt > DESERTED_MS
    if (this.isVersus) for (const post of this.posts.filter(hasLeft)) this.leave(post)
    if (time >= this.checkpointAt && this.posts.length > 1) {
      this.checkpointAt = time + CHECKPOINT_MS
      // Its answer is kept, should both go away.
      this.posts.find(post => this.isHeard(post))?.line?.send(messages.Fight_Help_Scene_SYNC, {})
      this.waves.endForgotten()
    }
    const { endTime } = this.match.fight!
    if (this.judgeAt !== undefined && time >= this.judgeAt) this.judge()
    else if (endTime && now() >= endTime) this.ending.end([])
  }

  /** A player who is ready doesn't wait for ever. While nobody waits, a slow line may take its time. */
  private watchLoading(time: number): void {
    const waitedMs = time - this.playedAt
    // As long as the loading screen counts down. Several teams take longer to load.
    const { battle_loading_wait_init: usual, battle_loading_wait_init_arraygroup: forTeams } = settings
    if (waitedMs < Number((this.rounds ? forTeams : usual).value) * 1000) return
    if (this.posts.some(hears)) this.start()
    else if (waitedMs > LONGEST_LOADING_MS || !this.posts.some(({ line }) => line))
      this.ending.callOff(this.posts)
  }
}
