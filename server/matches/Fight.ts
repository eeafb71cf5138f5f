import type { Codec, Given, Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import { MonsterInfoAction } from '@/modules/battle/base/net/monsterInfo'
import { LIVES } from '@/modules/battle/base/rules'
import { EffectRecord } from '@/modules/battle/base/skilleffect/effectRecordTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import {
  FightEndReason,
  MuteType,
  fight as messages,
  type PTCL_C_Fight_Expression,
  type PTCL_C_Fight_Monster_Blood_SYNC,
  type PTCL_C_Fight_Monster_Info_SYNC,
  type PTCL_C_Fight_Player_Blood_SYNC,
  type PTCL_C_Fight_Random_Tower_SYNC,
  type PTCL_C_Fight_Scene_SYNC,
  type PTCL_T_Fight_BattleReport,
  type PTCL_T_Notice_Other_Effect_Struct,
  type PTCL_T_SceneInfo,
  type PTCL_TDropBlood,
} from '@/modules/protocol/fight'
import type { Int64 } from '@/utils/Int64'
import { settings } from '../../content/settings'
import { Allowance } from '../allowance'
import { attribute } from '../attributes'
import { announceDeeds } from '../battleEnd'
import { after, now } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'
import { agreedReport } from './agreed'
import { GreatBoss } from './GreatBoss'
import { type Match, roleAt, type Seat, seatOf } from './Match'
import { modeOf } from './Mode'
import { Monsters } from './Monsters'
import {
  canBe,
  canBeThrough,
  isCountable,
  LEAST_WALK_MS,
  leastWaveMs,
  mostStolen,
  secondsOf,
} from './possible'
import { Rounds, type Tell } from './Rounds'
import { isUnseen, keepScene, keptScene } from './scenes'
import { mostSent, toughnessOf } from './sentMonsters'
import { callOff, settle } from './settle'
import { earlyLeaves } from './tooOften'

/** A client reports its damage once in so much of its battle's time: that is the pulse by which it is watched. */
const BEAT_MS = 200
/** A player who is silent or behind for so long is away. */
const SILENCE_MS = 5000
/**
 * A line that is cut for a moment costs nothing by another player's word: so long that word waits for the player to come
 * back, or to load at all.
 */
const HOLD_MS = { played: 10_000, loading: 30_000 }
/** By so much two clients may differ about when a monster arrives. */
const LATE_MS = 1200
/** After a fall, so long the rival may fall too. */
const TIE_MS = 300
const CHECKPOINT_MS = 5000
/**
 * A client says so many numbers in a second, and after a pause so many at once. An honest one has 3000 to say in its
 * liveliest second; a flood of them would stop the other's page, and cut their line.
 */
const NUMBERS = { aSecond: 4000, atOnce: 30_000 }
/** Each message takes time, however little it says: it counts as so many numbers at least. */
const LEAST_NUMBERS = 10
/** Emotes and quick words come with a sound: nobody is to hear hundreds in a second. */
const EMOTES = { aSecond: 1, atOnce: 5 }
/** The other client has so many to say when somebody comes back. */
const NUMBERS_OF_SCENE = 5000
/** A fight that nobody plays waits so long for somebody. */
const DESERTED_MS = 60_000
const DESERTED_ALONE_MS = 10 * 60_000
const LONGEST_LOADING_MS = 3 * 60_000
/** Only the first few could cost anything. */
const MOST_CLAIMS = 100
/** Whoever gives up sooner has left a partner without a battle: for that one it has never been. */
const BARELY_BEGUN_SECONDS = 30
/**
 * After the end, so long the clients have for their reports; and after the first one, so long the other has. Whoever is later
 * is paid by the other's word, so a slow phone must make it.
 */
const REPORT_MS = 5000

/** The way to a player's client. */
export interface Line {
  send: Tell
}

/**
 * `loading`: before the first start. `ready`: waits for a start. `asking`: has come back, and waits for the other
 * client's scene. `restoring`: has got it, and all that follows it.
 */
type Presence = 'loading' | 'ready' | 'playing' | 'away' | 'asking' | 'restoring'

/** A seat as the fight server sees it. */
export interface Post {
  readonly seat: Seat
  readonly at: number
  readonly roleID: Int64
  line?: Line
  presence: Presence
  /** Its battle's time since the clocks were last alike. */
  playedMs: number
  /** Of its battle, as its pulses have told. */
  totalMs: number
  heardAt: number
  /** Since when it is away. */
  awayAt: number
  /** Its client has not come to the battle yet. */
  isNew: boolean
  /** How many numbers its client may say. */
  readonly numbers: Allowance
  /** How many emotes the other player hears of it. */
  readonly emotes: Allowance
  /** What its client has last said of the voice room. */
  voice?: number
  /** What its client has made of the end. */
  report?: PTCL_T_Fight_BattleReport
  /** The energy that it has taken from its rival in this round. */
  stolen: number
  /** How tough all are together that its skills have made in this wave. */
  sent: number
  /** What was left of those that came last. */
  left: number
  /** Arrivals on its path that only the other client has seen so far, by the monsters' ids. */
  readonly claims: Map<number, Claim>
  /** What its own client has seen end the battle, and its partner's has not yet. */
  words: PTCL_C_Fight_Player_Blood_SYNC[]
}

interface Claim {
  readonly told: PTCL_C_Fight_Player_Blood_SYNC
  /** Once its player's battle is that old, their own client has seen that moment too. */
  readonly untilMs: number
}

const fights = new WeakMap<Match, Fight>()

/** Made when it is first needed: after a restart of the server, from what the match has kept. */
export function fightOf(world: World, match: Match): Fight {
  if (!fights.has(match)) fights.set(match, new Fight(world, match))
  return fights.get(match)!
}

const livesIn = ({ fightType }: Match): number =>
  fightType === FightType.huntingRace ? settings.fight_huntingmatch_player_max_blood.value : LIVES

const hears = ({ presence }: Post): boolean => ['ready', 'playing', 'restoring'].includes(presence)

const isThere = (post: Post): boolean => hears(post) || post.presence === 'asking'

/** A partner's fight may be over before the other's. */
const isUndecided = ({ seat }: Post): boolean => seat.isWon === undefined

/** An arrival as two clients have seen it, with the fewer lives that it has cost each player. */
function lesserOf(one: PTCL_C_Fight_Player_Blood_SYNC, other: PTCL_C_Fight_Player_Blood_SYNC) {
  const lost = one.playerBlood.keys.map(roleID => {
    const drops = [one, other].map(({ playerBlood }) => playerBlood.getObj(roleID)?.dropBlood ?? 0)
    return [roleID, { ...one.playerBlood.getObj(roleID)!, dropBlood: Math.min(...drops) }] as const
  })
  return { ...one, playerBlood: mapOf(lost) }
}

/** One fight on the fight server. It computes no battle: it counts hit points, lives and waves, and names the winner. */
export class Fight {
  readonly rounds: Rounds | undefined

  private readonly posts: readonly Post[]
  private readonly boss: GreatBoss | undefined
  private monsters: Monsters
  private isOver: boolean
  /** A client has ended the wave. */
  private isWaveOver = false
  /** When the verdict on a fall is due. */
  private judgeAt: number | undefined
  private checkpointAt = 0
  private playedAt = clock.now()
  /** When the players' clocks were last alike. */
  private alikeAt = clock.now()
  private readonly begunAt = clock.now()

  constructor(
    private readonly world: World,
    private readonly match: Match,
  ) {
    this.posts = match.seats.map((seat, at) => ({
      seat,
      at,
      roleID: int64Of(seat.fighter.id),
      presence: match.fight ? 'away' : 'loading',
      playedMs: 0,
      totalMs: 0,
      heardAt: 0,
      awayAt: clock.now(),
      isNew: !match.fight,
      numbers: new Allowance(NUMBERS.aSecond, NUMBERS.atOnce),
      emotes: new Allowance(EMOTES.aSecond, EMOTES.atOnce),
      stolen: 0,
      sent: 0,
      left: 0,
      claims: new Map(),
      words: [],
    }))
    // While the server was gone, nobody could fight.
    const { since, until } = world.pause
    if (match.fight?.endTime) match.fight.endTime += until - since
    const bossHp = modeOf(match).end?.bossHp?.(match)
    this.boss = bossHp === undefined ? undefined : new GreatBoss(match, bossHp)
    this.monsters = this.newMonsters()
    this.isOver = !this.posts.some(isUndecided)
    if (match.seats[0].teams) this.rounds = new Rounds(match, this.tell, () => this.startRound())
    // The last process has ended between a fall and its verdict.
    if (this.isFighting && match.fight!.lives.some(left => left !== null && left <= 0)) this.judgeAt = 0
    this.watch()
  }

  postOf(seat: Seat): Post {
    return this.posts.find(post => post.seat === seat)!
  }

  /** Whether what its client says of the battle counts. */
  isHeard(post: Post): boolean {
    return post.presence === 'playing' && !this.isOver
  }

  // --- coming and going ---

  /** A new connection, or none: either way the client no longer has what the fight has. */
  connect(post: Post, line?: Line): void {
    post.line = line
    if (!this.match.fight) post.presence = 'loading'
    else this.lose(post)
  }

  ready(post: Post): void {
    if (this.isOver || !isUndecided(post)) this.tellEnd(post, FightEndReason.played)
    else if (this.match.fight) {
      if (!isThere(post)) this.comeBack(post)
    } else {
      post.presence = 'ready'
      if (this.posts.every(hears)) this.start()
    }
  }

  /** A client's answer to the question for its scene. In place of one that cannot be true, the last kept one serves. */
  takeScene(post: Post, { roleID, scene }: PTCL_C_Fight_Scene_SYNC): void {
    if (!this.isHeard(post)) return
    if (isCountable(scene) && scene.wave >= 0 && scene.wave <= this.match.wave + 1)
      keepScene(this.world, this.match, scene)
    this.world.changed()
    const other = this.otherOf(post)
    if (other?.presence === 'asking' && other.roleID.equal(roleID))
      this.restore(other, keptScene(this.world, this.match))
  }

  restored(post: Post): void {
    if (post.presence !== 'restoring') return
    this.play(post)
    const other = this.otherOf(post)
    post.playedMs = other?.playedMs ?? 0
    if (other) this.tellVoice(other)
    if (other?.presence === 'asking') this.bringBack(other)
    else if (other?.presence === 'away') post.line?.send(messages.Fight_Replace, { roleID: other.roleID })
  }

  // --- what the clients report ---

  /** Whether so many numbers more are what a client has to say of its battle. */
  hasRoomFor(post: Post, numbers: number): boolean {
    return post.numbers.take(Math.max(numbers, LEAST_NUMBERS))
  }

  /** To the other client, if the sender is heard. */
  relay<R>(post: Post, message: Message & { reply: Codec<R> }, content: Given<R>): void {
    const other = this.otherOf(post)
    if (this.isHeard(post) && other && hears(other)) other.line?.send(message, content)
  }

  relaySummon(post: Post, told: PTCL_C_Fight_Random_Tower_SYNC): void {
    if (this.isHeard(post)) post.seat.summons = (post.seat.summons ?? 0) + 1
    this.relay(post, messages.Fight_Random_Tower_SYNC, { ...told, roleID: post.roleID })
  }

  relayEmote(post: Post, said: PTCL_C_Fight_Expression): void {
    if (post.emotes.take()) this.relay(post, messages.Fight_Expression, { ...said, roleID: post.roleID })
  }

  /** What a player's skills do to the other one, but for energy that they can't have stolen. */
  relayEffects(post: Post, effects: readonly PTCL_T_Notice_Other_Effect_Struct[]): void {
    const effectVec = effects.filter(({ type, paramIntVec: [amount = 0] }) => {
      if (type !== EffectRecord.stolenEnergy) return true
      const stolen = post.stolen + Math.max(0, amount)
      const canBe = stolen <= mostStolen(this.match)
      if (canBe) post.stolen = stolen
      return canBe
    })
    this.relay(post, messages.Fight_Notice_Other_Effect_SYNC, { roleID: post.roleID, effectVec })
  }

  /** Those that a skill makes, but for what is tougher than skills can make it. */
  relayMonsters(post: Post, { action, monsterVec }: PTCL_C_Fight_Monster_Info_SYNC): void {
    const sent = monsterVec.filter(monster => {
      if (action !== MonsterInfoAction.add) return true
      const sent = post.sent + toughnessOf(monster, this.match)
      const canBe = sent <= mostSent(this.match)
      if (canBe) post.sent = sent
      return canBe
    })
    this.relay(post, messages.Fight_Monster_Info_SYNC, { roleID: post.roleID, action, monsterVec: sent })
  }

  /** Kept, so that a player who comes back hears it too. */
  voice(post: Post, muteConfig: number): void {
    post.voice = muteConfig
    this.tellVoice(post)
  }

  /** Both clients report all hits, so each is believed for those of the players whom it speaks for. */
  damage(post: Post, { monsterBlood }: PTCL_C_Fight_Monster_Blood_SYNC): void {
    // A page that was hidden or cut off goes on by itself.
    if (post.presence === 'away' && !this.isOver && isUndecided(post)) this.comeBack(post)
    // What a line brings that was cut tells how far its client has played on.
    if (this.isHeard(post) || post.presence === 'asking')
      post.totalMs = Math.min(post.totalMs, this.paceOf(post) * (clock.now() - this.begunAt)) + BEAT_MS
    if (!this.isHeard(post)) return
    // No battle is ahead of the clock: a flood of pulses must not make the other player seem behind.
    post.playedMs = Math.min(post.playedMs, clock.now() - this.alikeAt) + BEAT_MS
    post.heardAt = clock.now()
    const changed = new Set<number>()
    for (const player of this.posts)
      for (const { monsterBlood: drops } of monsterBlood.getObj(player.roleID)?.monsterBlood.values ?? [])
        for (const [at, gid] of drops.keys.entries())
          if (this.takeHit(post, player, gid, drops.values[at])) changed.add(gid)
    this.tellBlood([...changed])
    if (this.boss?.isDead) this.end(this.posts)
  }

  /** What `player`'s heroes have done to a monster, as the client of `post` has it. False if that changes nothing. */
  private takeHit(post: Post, player: Post, gid: number, drops: PTCL_TDropBlood): boolean {
    const isHeard = this.speaksFor(post, player)
    // Rivals' heroes only reach their own path.
    if (this.isVersus && (!isHeard || this.ownerOf(gid) !== player)) return false
    // The robot of a partner who has given up fights for the one who goes on.
    const by = isUndecided(player) ? player : post
    return this.monsters.hit(gid, drops, (this.isVersus ? player : post).at, isHeard ? by.at : undefined)
  }

  /**
   * Both clients report each arrival; the one on whose path it was is believed, between rivals only of its own lives, and
   * between partners once both have seen it. No monster: the battle has run out.
   */
  arrival(post: Post, told: PTCL_C_Fight_Player_Blood_SYNC): void {
    const gid = told.monsterGid
    const owner = this.ownerOf(gid) ?? post
    const isOwnAndLate = this.isVersus && owner === post && post.presence === 'asking' && !this.isOver
    if (!this.isHeard(post) && !isOwnAndLate) return
    if (this.isVersus && told.playerBlood.keys.some(roleID => !roleID.equal(owner.roleID))) return
    if (owner === post && this.isVersus) this.takeLives(told)
    else if (owner === post && post.words.length < MOST_CLAIMS) post.words.push(told)
    else if (canBe(gid, this.match) && !owner.claims.has(gid) && owner.claims.size < MOST_CLAIMS) {
      const untilMs = owner.totalMs + post.playedMs - owner.playedMs + LATE_MS
      owner.claims.set(gid, { told, untilMs })
    }
    this.believeClaims()
  }

  /** The first to end a wave ends it for both. */
  waveEnd(post: Post, report: PTCL_T_Fight_BattleReport): void {
    const round = report.fightRoleInfo.getObj(post.roleID)?.round ?? 0
    if (!this.isHeard(post) || round <= this.match.wave) return
    this.isWaveOver = true
    this.endWaveInTime()
  }

  /** One wave at a time, and none before its last monster can have come: a word that is early counts then. */
  private endWaveInTime(): void {
    const { match } = this
    const next = match.wave + 1
    if (!this.isWaveOver || clock.now() - this.alikeAt < leastWaveMs(match.fightType, next)) return
    this.believeClaims()
    match.wave = next
    this.isWaveOver = false
    this.alikeAt = clock.now()
    for (const each of this.posts) each.playedMs = each.sent = 0
    if (this.isVersus) {
      for (const each of this.posts)
        for (const gid of each.claims.keys())
          if (hears(each) || this.monsters.isDead(gid)) each.claims.delete(gid)
      this.monsters.forgetBefore(match.wave)
    }
    this.tell(messages.Fight_Round_Sync, { round: next })
  }

  /** Before the start it costs nobody anything. */
  giveUp(post: Post): void {
    if (this.isOver || !isUndecided(post)) return
    const others = this.posts.filter(each => each !== post)
    const hasBarelyBegun = !this.isVersus && secondsOf(this.match) < BARELY_BEGUN_SECONDS
    const role = roleAt(this.world, post.seat)
    if (role && others.some(isUndecided) && (!this.match.fight || hasBarelyBegun)) earlyLeaves.note(role)
    if (!this.match.fight) {
      this.callOff(this.posts)
      return
    }
    // Whoever was left by their partner may stop when they like.
    post.seat.hasGivenUp = this.isVersus || !others.length || others.some(isThere)
    if (hasBarelyBegun) this.callOff(others)
    else if (!this.isVersus && others.some(isUndecided)) {
      this.dismiss(post)
      return
    }
    this.end(this.isVersus ? others : [], FightEndReason.givenUp)
    // A page that was loaded anew has no battle to report on, and its player is on the way home.
    if (!others.length && post.presence === 'away') this.settle()
  }

  /** It is over for this one only: a robot takes their place beside the partner. */
  private dismiss(post: Post): void {
    post.seat.isWon = false
    this.noteWhoHasLeft()
    this.world.changed()
    this.tellEnd(post, FightEndReason.givenUp)
    this.lose(post)
    this.voice(post, MuteType.bothOff)
    after(REPORT_MS, () => this.settle())
  }

  /** The player has stayed away for good. The other one has won, unless they are gone too. */
  leave(post: Post): void {
    if (this.posts.some(each => each !== post && hears(each))) this.giveUp(post)
    else this.endDeserted()
  }

  /** A battle for one is through. Its client says so every second, so that an early word is no lost one. */
  endAlone(post: Post): void {
    const seconds = modeOf(this.match).end?.outlasts?.(this.match) ?? 0
    const played = this.paceOf(post) * secondsOf(this.match)
    if (!this.otherOf(post) && this.isHeard(post) && played >= seconds) this.end([post])
  }

  /** How fast a battle's time passes at most: who holds the lifetime card may double it when they play alone. */
  private paceOf(post: Post): number {
    const role = this.otherOf(post) ? undefined : roleAt(this.world, post.seat)
    return role && attribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD) ? 2 : 1
  }

  /** The end is on the player's screen. As soon as all who are there have said so, everybody is paid. */
  report(post: Post, report: PTCL_T_Fight_BattleReport): void {
    if (isUndecided(post) || post.report) return
    post.report = report
    const isAwaited = (each: Post) => !isUndecided(each) && !each.report && each.presence === 'playing'
    if (!this.posts.some(isAwaited)) this.settle()
    else after(REPORT_MS, () => this.settle())
  }

  /**
   * Pays all for whom it is over by one report, also those who are away. If nobody has stayed to the end, the last scene
   * tells what they had done. A second call does nothing.
   */
  settle(): void {
    const { boss, match, posts } = this
    const due = posts.filter(post => !isUndecided(post) && !post.seat.isSettled)
    if (!due.length) return
    for (const { seat, totalMs } of due) seat.playedSeconds = Math.floor(totalMs / 1000)
    const reports = posts.map(({ report }) => report)
    const known =
      reports.some(report => report) || !match.hasScene ? reports : [keptScene(this.world, match).reportData]
    const seconds = Math.floor(Math.max(...posts.map(({ totalMs }) => totalMs)) / 1000)
    const agreed = agreedReport(match, known, { harm: boss?.harm, seconds })
    const roles = due.flatMap(({ seat }) => roleAt(this.world, seat) ?? [])
    settle(match, roles, role => !!seatOf(match, role).isWon, agreed)
    if (this.isOver) return
    for (const post of due) Object.assign(post, { line: undefined, report: undefined })
  }

  end(winners: readonly Post[], reason: number = FightEndReason.played): void {
    if (this.isOver) return
    this.isOver = true
    this.rounds?.stop()
    this.noteWhoHasLeft()
    this.world.changed()
    const ended = this.posts.filter(isUndecided)
    for (const post of ended) post.seat.isWon = winners.includes(post)
    for (const post of ended) this.tellEnd(post, reason)
    after(REPORT_MS, () => this.settle())
  }

  // --- the server's own doing ---

  private noteWhoHasLeft(): void {
    for (const post of this.posts) post.seat.hasLeft = !isThere(post)
  }

  private readonly tell: Tell = (message, content) => {
    for (const post of this.posts) if (hears(post)) post.line?.send(message, content)
  }

  private get isVersus(): boolean {
    return FIGHT_RULES[this.match.fightType]?.mode === 'versus'
  }

  private get isFighting(): boolean {
    return !!this.match.fight && (this.rounds?.isFighting ?? true)
  }

  private otherOf(post: Post): Post | undefined {
    return this.posts[1 - post.at]
  }

  private speaksFor(post: Post, player: Post): boolean {
    return player === post || !hears(player)
  }

  /** On whose path the monster is. */
  private ownerOf(gid: number): Post | undefined {
    return gid > 0 ? this.posts[partsOfGid(gid).side - 1] : undefined
  }

  private hasCost(post: Post, gid: number): boolean {
    return !!this.match.fight!.arrived?.[post.at].includes(gid)
  }

  private tellVoice(post: Post): void {
    const other = this.otherOf(post)
    if (post.voice !== undefined && other && hears(other))
      other.line?.send(messages.Fight_Chat_Mute_Config_SYNC, { roleID: post.roleID, muteConfig: post.voice })
  }

  private newMonsters(): Monsters {
    return new Monsters(this.match, this.boss)
  }

  private start(): void {
    this.match.fight = { lives: [], harm: [], endTime: 0 }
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
      harm: this.posts.map(() => 0),
      endTime: seconds ? now() + seconds : 0,
    }
    this.world.changed()
    this.monsters = this.newMonsters()
    this.isWaveOver = false
    this.alikeAt = clock.now()
    this.checkpointAt = clock.now()
    for (const post of this.posts) {
      this.forgetClaims(post)
      post.playedMs = post.left = post.stolen = post.sent = 0
      if (hears(post)) this.play(post)
    }
    this.tell(messages.Fight_FightStart, { endTime: this.match.fight.endTime })
    for (const { roleID } of this.posts.filter(post => !hears(post)))
      this.tell(messages.Fight_Replace, { roleID })
  }

  private play(post: Post): void {
    post.presence = 'playing'
    post.isNew = false
    post.heardAt = clock.now()
  }

  /** From now on the other client plays for them. */
  private lose(post: Post): void {
    if (post.presence === 'away' || this.isOver) return
    this.tell(messages.Fight_Replace, { roleID: post.roleID })
    post.presence = 'away'
    post.awayAt = clock.now()
    const other = this.otherOf(post)
    if (other?.presence === 'asking') this.bringBack(other)
  }

  /** Whoever comes and goes all the time would keep the other client at work. */
  private comeBack(post: Post): void {
    if (!this.otherOf(post) || this.hasRoomFor(post, NUMBERS_OF_SCENE)) this.bringBack(post)
  }

  private bringBack(post: Post): void {
    const other = this.otherOf(post)
    post.heardAt = clock.now()
    if (!this.isFighting) {
      post.presence = 'ready'
      this.rounds?.openChoice()
    } else if (!other) {
      // A battle for one has stayed on its screen.
      this.play(post)
      this.tell(messages.Fight_FightStart, { endTime: this.match.fight!.endTime })
    } else if (hears(other)) {
      post.presence = 'asking'
      if (other.presence === 'playing')
        other.line?.send(messages.Fight_Help_Scene_SYNC, { roleID: post.roleID })
    } else this.goBackToCheckpoint(post)
  }

  /** Nobody has the battle any more. What has happened to monsters since the last scene is forgotten; lives stay lost. */
  private goBackToCheckpoint(post: Post): void {
    const scene = keptScene(this.world, this.match)
    this.isWaveOver = false
    this.match.wave = Math.min(scene.wave, this.match.wave + 1)
    this.monsters = this.newMonsters()
    this.forgetKillsSince(scene)
    for (const { gid, blood } of scene.monsters) {
      const { hp: curBlood, hpMax: maxBlood, shield: curShield, shieldMax: maxShield } = blood
      this.monsters.recall(gid, { curBlood, maxBlood, curShield, maxShield })
    }
    for (const each of this.posts) this.forgetClaims(each)
    this.restore(post, scene)
  }

  /** Who has died since is killed again. */
  private forgetKillsSince({ reportData }: PTCL_T_SceneInfo): void {
    const fight = this.match.fight!
    const counted = reportData.fightRoleInfo.values[0]?.typeMonster
    fight.kills = Object.fromEntries(
      Object.entries(fight.kills ?? {}).map(([type, kills]) => [
        type,
        Math.min(kills, counted?.getObj(Number(type))?.deathNum ?? 0),
      ]),
    )
  }

  /** The scene is as its client saw it; the server's hit points and lives follow it. */
  private restore(post: Post, scene: PTCL_T_SceneInfo): void {
    const { line } = post
    const gids = [...this.monsters.blood.keys()].filter(
      gid =>
        scene.monsters.some(monster => monster.gid === gid) ||
        (partsOfGid(gid).wave >= scene.wave && this.mayKnow(post, gid)),
    )
    if (this.isVersus) this.takeClaims(post, 2 * LATE_MS)
    post.presence = 'restoring'
    post.heardAt = clock.now()
    this.forgetClaims(post)
    if (this.rounds) line?.send(messages.Fight_FightBattleArrayDataSync, this.rounds.state())
    line?.send(messages.Fight_Scene_SYNC, scene)
    line?.send(messages.Fight_FightStart, { endTime: this.match.fight!.endTime })
    line?.send(messages.Fight_Monster_Blood_SYNC, this.bloodOf(gids))
    line?.send(messages.Fight_Player_Blood_SYNC, this.livesOf(this.posts))
  }

  private tellBlood(gids: readonly number[]): void {
    for (const post of this.posts) {
      const known = gids.filter(gid => this.mayKnow(post, gid))
      if (known.length && hears(post)) post.line?.send(messages.Fight_Monster_Blood_SYNC, this.bloodOf(known))
    }
  }

  private mayKnow({ at }: Post, gid: number): boolean {
    return this.isVersus || this.monsters.isKnownTo(gid, at)
  }

  private bloodOf(gids: readonly number[]) {
    const byOwner = this.posts.map(({ roleID, at }) => {
      const own = gids.filter(gid => (partsOfGid(gid).side === 2 ? 1 : 0) === at)
      return [roleID, { monsterBlood: mapOf(own.map(gid => [gid, this.monsters.blood.get(gid)!])) }] as const
    })
    return { monsterBlood: mapOf(byOwner) }
  }

  /** Of those who have lost any. */
  private livesOf(posts: readonly Post[]) {
    const { lives } = this.match.fight!
    const hurt = posts.filter(({ at }) => lives[at] !== null)
    return { playerBlood: mapOf(hurt.map(({ roleID, at }) => [roleID, { curBlood: lives[at]! }])) }
  }

  private takeLives({ playerBlood, monsterGid: gid }: PTCL_C_Fight_Player_Blood_SYNC): void {
    if (gid > 0 && this.monsters.isDead(gid)) return
    for (const post of this.posts) {
      const drop = playerBlood.getObj(post.roleID)
      if (drop && drop.dropBlood > 0 && !this.hasCost(post, gid)) this.hurt(post, gid, drop.dropBlood)
    }
  }

  private hurt(post: Post, gid: number, damage: number): void {
    const { lives, arrived } = this.match.fight!
    const left = (lives[post.at] ?? livesIn(this.match)) - damage
    const isBlowFatal =
      FIGHT_RULES[this.match.fightType]?.mode === 'cooperation' && !modeOf(this.match).end?.byLives
    if (this.isOver) return
    if (gid > 0) arrived?.[post.at].push(gid)
    lives[post.at] = left
    this.world.changed()
    this.tell(messages.Fight_Player_Blood_SYNC, this.livesOf([post]))
    if (left > 0 && !isBlowFatal) return
    if (this.isVersus) this.fall(post, gid)
    else if (gid <= 0 && this.haveOutlasted()) this.end(this.posts)
    else {
      // Whoever may still be loading has not lost.
      const isEarly = 1000 * secondsOf(this.match) < LONGEST_LOADING_MS
      if (isEarly) this.callOff(this.posts.filter(each => each.isNew && isUndecided(each)))
      this.end([])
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

  /** What the other client has seen happen to a player who is away by now. Whoever is there speaks for themselves. */
  private believeClaims(): void {
    const passedMs = this.isVersus ? clock.now() - this.alikeAt : 1000 * secondsOf(this.match)
    if (passedMs < LEAST_WALK_MS) return
    for (const post of this.posts) this.believePartner(post)
    for (const post of this.posts) if (this.isGone(post)) this.takeClaims(post)
  }

  /** None of a moment that the player's own client has seen, too, or as good as seen. */
  private takeClaims(post: Post, toleranceMs = 0): void {
    for (const { told, untilMs } of post.claims.values())
      if (post.totalMs + toleranceMs <= untilMs) this.takeLives(told)
    post.claims.clear()
  }

  /** Away for longer than a line may take to come back. */
  private isGone(post: Post): boolean {
    const holdMs = post.isNew ? HOLD_MS.loading : HOLD_MS.played
    return !isThere(post) && (!isUndecided(post) || clock.now() - post.awayAt >= holdMs)
  }

  private forgetClaims(post: Post): void {
    post.claims.clear()
    post.words = []
  }

  /** Nobody ends a partner's battle by a word: as long as that one is there, their client must have seen the same. */
  private believePartner(post: Post): void {
    const other = this.otherOf(post)
    const isSeen = ({ monsterGid: gid }: PTCL_C_Fight_Player_Blood_SYNC): boolean =>
      !other ||
      this.isGone(other) ||
      (gid > 0 ? post.claims.has(gid) : this.isThrough() || other.words.some(word => word.monsterGid <= 0))
    const seen = post.words.filter(isSeen)
    post.words = post.words.filter(word => !seen.includes(word))
    for (const told of seen) {
      const partners = other && hears(other) ? post.claims.get(told.monsterGid)?.told : undefined
      this.takeLives(partners ? lesserOf(told, partners) : told)
    }
  }

  /** The server knows by itself that the battle has run out. */
  private isThrough(): boolean {
    return modeOf(this.match).end?.isThrough?.(this.match) ?? canBeThrough(this.match)
  }

  /** There is no draw: more lives win, then who left less of the monsters, then home. */
  private judge(): void {
    const lives = ({ at }: Post) => this.match.fight!.lives[at] ?? Number.MAX_SAFE_INTEGER
    const [winner] = this.posts.toSorted((a, b) => lives(b) - lives(a) || a.left - b.left)
    this.judgeAt = undefined
    const deeds = this.rounds && this.deedsOfRound()
    if (!this.rounds || this.rounds.endRound(winner.seat)) {
      this.end([winner])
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

  private tellEnd({ line, seat, roleID }: Post, reason: number): void {
    const winner = seat.isWon ? roleID : this.posts.find(post => post.seat.isWon)?.roleID
    line?.send(messages.Fight_FightEnd, { winRoleID: winner, reason })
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
    } else if (time - this.playedAt > this.patienceMs) this.endDeserted()
  }

  /** Nobody has stayed. Players who were all gone before they saw it have lost nothing. */
  private endDeserted(): void {
    if (isUnseen(this.match)) this.callOff(this.posts)
    else this.end([], FightEndReason.bothLose)
  }

  /** Whoever plays alone, or goes on beside a robot, keeps nobody waiting. */
  private get patienceMs(): number {
    return this.posts.length > 1 && this.posts.every(isUndecided) ? DESERTED_MS : DESERTED_ALONE_MS
  }

  private watchRound(time: number): void {
    this.endWaveInTime()
    this.believeClaims()
    for (const post of this.posts) if (this.hasDroppedOut(post, time)) this.lose(post)
    if (time >= this.checkpointAt && this.posts.length > 1) {
      this.checkpointAt = time + CHECKPOINT_MS
      this.posts.find(post => this.isHeard(post))?.line?.send(messages.Fight_Help_Scene_SYNC, {})
    }
    const { endTime } = this.match.fight!
    if (this.judgeAt !== undefined && time >= this.judgeAt) this.judge()
    else if (endTime && now() >= endTime) this.end([])
  }

  /** A battle for one may pause as long as it likes. */
  private hasDroppedOut(post: Post, time: number): boolean {
    const other = this.otherOf(post)
    if (!other || !hears(post)) return false
    const isBehind = this.isHeard(post) && this.isHeard(other) && other.playedMs - post.playedMs > SILENCE_MS
    // Else a client could keep its rival out by never giving the scene.
    const owesScene = this.isHeard(post) && other.presence === 'asking' && time - other.heardAt > SILENCE_MS
    return isBehind || owesScene || time - post.heardAt > SILENCE_MS
  }

  /** A player who is ready doesn't wait for ever. While nobody waits, a slow line may take its time. */
  private watchLoading(time: number): void {
    const waitedMs = time - this.playedAt
    // As long as the loading screen counts down. Several teams take longer to load.
    const { battle_loading_wait_init: usual, battle_loading_wait_init_arraygroup: forTeams } = settings
    if (waitedMs < Number((this.rounds ? forTeams : usual).value) * 1000) return
    if (this.posts.some(hears)) this.start()
    else if (waitedMs > LONGEST_LOADING_MS || !this.posts.some(({ line }) => line)) this.callOff(this.posts)
  }

  /** For these, the battle has never been. */
  private callOff(posts: readonly Post[]): void {
    if (posts === this.posts) {
      this.isOver = true
      this.rounds?.stop()
    }
    for (const post of posts) {
      const role = roleAt(this.world, post.seat)
      if (role) callOff(role, this.match)
      post.line?.send(messages.Fight_FightEnd, { reason: FightEndReason.calledOff })
      Object.assign(post, { line: undefined, presence: 'away' })
    }
  }
}
