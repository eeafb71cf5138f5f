import { clock } from '@/engine/clock'
import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import {
  fight as messages,
  type PTCL_C_Fight_Scene_SYNC,
  type PTCL_T_SceneInfo,
} from '@/modules/protocol/fight'
import { isOnline } from '../roles'
import { type Arrivals, LATE_MS } from './Arrivals'
import type { Field } from './Field'
import { roleAt } from './Match'
import { hears, type Line, type Post } from './Post'
import type { Relay } from './Relay'
import { keepScene, keptScene } from './scenes'
import { holdNumbers } from './soundNumbers'

/** A player who is silent or behind for so long is away. */
const SILENCE_MS = 5000
/** Who plays alone keeps nobody waiting: the phone may be put away for as long as in a battle against a robot. */
const SILENCE_ALONE_MS = 30 * 60_000

/** Who is there, who is played for by the other client's robot, and how they come back. */
export class Attendance {
  constructor(
    private readonly field: Field,
    private readonly relay: Relay,
    private readonly arrivals: Arrivals,
  ) {}

  /** A new connection, or none: either way the client no longer has what the fight has. */
  connect(post: Post, line?: Line): void {
    post.line = line
    post.isReloading = !!this.field.match.fight
    if (post.isReloading) this.lose(post)
    else post.presence = 'loading'
  }

  /** A client's answer to the question for its scene. In place of one that cannot be true, the last kept one serves. */
  takeScene(post: Post, { roleID, scene }: PTCL_C_Fight_Scene_SYNC): void {
    const { match, world } = this.field
    if (!this.field.isHeard(post)) return
    holdNumbers(scene)
    if (scene.wave >= 0 && Math.abs(scene.wave - match.wave) <= 1) keepScene(world, match, scene)
    world.changed()
    const other = this.field.otherOf(post)
    if (other?.presence === 'asking' && other.roleID.equal(roleID))
      this.restore(other, keptScene(world, match))
  }

  restored(post: Post): void {
    if (post.presence !== 'restoring') return
    this.play(post)
    const other = this.field.otherOf(post)
    post.playedMs = other?.playedMs ?? 0
    if (other) this.relay.tellVoice(other)
    if (other?.presence === 'asking') this.bringBack(other)
    else if (other?.presence === 'away') post.line?.send(messages.Fight_Replace, { roleID: other.roleID })
  }

  play(post: Post): void {
    post.presence = 'playing'
    post.isNew = post.isReloading = false
    post.heardAt = clock.now()
  }

  /** From now on the other client plays for them. */
  lose(post: Post): void {
    if (post.presence === 'away' || this.field.isOver) return
    this.field.tell(messages.Fight_Replace, { roleID: post.roleID })
    post.presence = 'away'
    post.awayAt = clock.now()
    const other = this.field.otherOf(post)
    if (other?.presence === 'asking') this.bringBack(other)
  }

  bringBack(post: Post): void {
    const other = this.field.otherOf(post)
    post.heardAt = clock.now()
    if (!this.field.isFighting) {
      post.presence = 'ready'
      this.field.rounds?.openChoice()
    } else if (!other) {
      // A battle for one has stayed on its screen.
      this.play(post)
      this.field.tell(messages.Fight_FightStart, { endTime: this.field.match.fight!.endTime })
    } else if (hears(other)) {
      post.presence = 'asking'
      if (other.presence === 'playing')
        other.line?.send(messages.Fight_Help_Scene_SYNC, { roleID: post.roleID })
    } else this.goBackToCheckpoint(post)
  }

  /** Nobody has the battle any more. What has happened to monsters since the last scene is forgotten; lives stay lost. */
  private goBackToCheckpoint(post: Post): void {
    const { field } = this
    const scene = keptScene(field.world, field.match)
    field.match.wave = Math.min(scene.wave, field.match.wave + 1)
    field.monsters.blood.clear()
    this.forgetKillsSince(scene)
    for (const { gid, blood } of scene.monsters) {
      const { hp: curBlood, hpMax: maxBlood, shield: curShield, shieldMax: maxShield } = blood
      field.monsters.recall(gid, { curBlood, maxBlood, curShield, maxShield })
    }
    for (const each of field.posts) this.arrivals.forget(each)
    this.restore(post, scene)
  }

  /** Who has died since is killed again. */
  private forgetKillsSince({ reportData }: PTCL_T_SceneInfo): void {
    const fight = this.field.match.fight!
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
    const { field } = this
    const { line } = post
    const inScene = new Set(scene.monsters.map(({ gid }) => gid))
    const gids = [...field.monsters.blood.keys()].filter(
      gid => inScene.has(gid) || partsOfGid(gid).wave >= scene.wave,
    )
    if (field.isVersus) this.arrivals.takeClaims(post, 2 * LATE_MS)
    post.presence = 'restoring'
    post.hasSeenEnd = false
    post.heardAt = clock.now()
    this.arrivals.forget(post)
    if (field.rounds) line?.send(messages.Fight_FightBattleArrayDataSync, field.rounds.state())
    line?.send(messages.Fight_Scene_SYNC, scene)
    line?.send(messages.Fight_FightStart, { endTime: field.match.fight!.endTime })
    line?.send(messages.Fight_Monster_Blood_SYNC, field.bloodOf(gids))
    line?.send(messages.Fight_Player_Blood_SYNC, field.livesOf(field.posts))
  }

  /** A battle for one may pause as long as its player is there. */
  hasDroppedOut(post: Post, time: number): boolean {
    const { field } = this
    const other = field.otherOf(post)
    if (!hears(post)) return false
    if (!other) {
      const role = roleAt(field.world, post.seat)
      return time - post.heardAt > SILENCE_ALONE_MS && !(role && isOnline(role))
    }
    const isBehind =
      field.isHeard(post) && field.isHeard(other) && other.playedMs - post.playedMs > SILENCE_MS
    // Who has come back doesn't wait for ever for the other one's scene.
    const owesScene = field.isHeard(post) && other.presence === 'asking' && time - other.heardAt > SILENCE_MS
    return isBehind || owesScene || time - post.heardAt > SILENCE_MS
  }
}
