import type { Codec, Given, Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterInfoAction } from '@/modules/battle/base/net/monsterInfo'
import { EffectRecord } from '@/modules/battle/base/skilleffect/effectRecordTypes'
import {
  type PTCL_T_Fight_Monster_Info_Struct as Monster,
  fight as messages,
  type PTCL_C_Fight_Effect_SYNC,
  type PTCL_C_Fight_Expression,
  type PTCL_C_Fight_Monster_Info_SYNC,
  type PTCL_C_Fight_Random_Tower_SYNC,
  type PTCL_T_Notice_Other_Effect_Struct,
} from '@/modules/protocol/fight'
import { blocks } from '../people'
import type { Field } from './Field'
import { roleAt } from './Match'
import { hears, type Post } from './Post'
import {
  canBe,
  MOST_MONSTERS_IN_ALL,
  mostFed,
  mostHexed,
  mostMythicArrivals,
  mostStolen,
  secondsOf,
} from './possible'
import { FIRST_SKILL_SECONDS, isCalled, mostSent, toughnessOf } from './sentMonsters'

const RECORDS: readonly number[] = Object.values(EffectRecord)
/** In the others, the list of buffs holds numbers of another kind. */
const WITH_BUFFS: readonly number[] = [EffectRecord.buffs, EffectRecord.hex]
/** Each message takes time, however little it says: it counts as so many numbers at least. */
const LEAST_NUMBERS = 10

/** Counts it, if all together are still no more than can be. */
function isStillPossible(
  post: Post,
  counted: 'stolen' | 'hexed' | 'letThrough' | 'sent',
  amount: number,
  most: number,
): boolean {
  const canBe = post[counted] + amount <= most
  if (canBe) post[counted] += amount
  return canBe
}

/** What one client says to the other, as far as it can be true and is not too much. */
export class Relay {
  constructor(private readonly field: Field) {}

  /** Whether so many numbers more are what a client has to say of its battle. */
  hasRoomFor(post: Post, numbers: number): boolean {
    return post.paces.allow('numbers', Math.max(numbers, LEAST_NUMBERS))
  }

  /** To the other client, if the sender is heard and it is not too much. */
  pass<R>(post: Post, message: Message & { reply: Codec<R> }, content: Given<R>): void {
    const other = this.field.otherOf(post)
    if (this.field.isHeard(post) && other && hears(other) && post.paces.allow(message))
      other.line?.send(message, content)
  }

  /** Emotes and quick words. Rivals can't be chosen, but whom a player has blocked says nothing to them. */
  express(post: Post, { type, contentId }: PTCL_C_Fight_Expression): void {
    const { world } = this.field
    const [speaker, listener] = [post, this.field.otherOf(post)].map(each => each && roleAt(world, each.seat))
    if (speaker && listener && blocks(listener, speaker)) return
    this.pass(post, messages.Fight_Expression, { roleID: post.roleID, type, contentId })
  }

  summon(post: Post, told: PTCL_C_Fight_Random_Tower_SYNC): void {
    if (this.field.isHeard(post) && !told.randomTower.isFree) post.seat.summons = (post.seat.summons ?? 0) + 1
    this.pass(post, messages.Fight_Random_Tower_SYNC, { ...told, roleID: post.roleID })
  }

  effect(post: Post, { effectStruct }: PTCL_C_Fight_Effect_SYNC): void {
    const isAtHome = effectStruct.roleIdentity === post.at + 1
    if (isAtHome || post.paces.allow('strikes'))
      this.pass(post, messages.Fight_Effect_SYNC, { roleID: post.roleID, effectStruct })
  }

  /** What happens to one player by the other's skills or monsters, but for what can't have happened. */
  effects(post: Post, effects: readonly PTCL_T_Notice_Other_Effect_Struct[]): void {
    const { match } = this.field
    const hasBegun = secondsOf(match) >= FIRST_SKILL_SECONDS
    const effectVec = effects.filter(({ type, buffVec, paramIntVec: [amount = 0, monsterType, gid] }) => {
      const deeds = WITH_BUFFS.includes(type) ? Math.max(buffVec.length, 1) : 1
      if (!RECORDS.includes(type) || !post.paces.allow(type, deeds)) return false
      // Else the other client would believe that the race is won, and end it.
      if (type === EffectRecord.raceKill) return this.field.monsters.hasFallenAs(gid, monsterType)
      // Whoever loses their first energy never has a hero.
      if (type === EffectRecord.stolenEnergy)
        return hasBegun && isStillPossible(post, 'stolen', Math.max(0, amount), mostStolen(match))
      if (type === EffectRecord.duelExperience) return amount <= mostFed(match)
      if (type === EffectRecord.hex) return isStillPossible(post, 'hexed', 1, mostHexed(match))
      return (
        type !== EffectRecord.mythicArrival ||
        isStillPossible(post, 'letThrough', 1, mostMythicArrivals(match))
      )
    })
    this.pass(post, messages.Fight_Notice_Other_Effect_SYNC, { roleID: post.roleID, effectVec })
  }

  /** Those that a skill makes or carries back to their start, as far as skills can. */
  monsters(post: Post, { action, monsterVec }: PTCL_C_Fight_Monster_Info_SYNC): void {
    const told = monsterVec.filter(monster =>
      action === MonsterInfoAction.add ? this.makes(post, monster) : this.carriesBack(post, monster.id),
    )
    this.pass(post, messages.Fight_Monster_Info_SYNC, { roleID: post.roleID, action, monsterVec: told })
  }

  /**
   * Rivals send them to each other, and partners call a few for their energy. Whoever could do so at the first moment, or by
   * dozens, would end the battle. Who has a path of their own beside a partner has them there.
   */
  private makes(post: Post, monster: Monster): boolean {
    const { match, isVersus, alikeAt } = this.field
    const toughness = toughnessOf(monster, match)
    const isRace = !!FIGHT_RULES[match.fightType]?.isRace
    const isOwnPath = monster.roleIdentity === post.at + 1
    if (isVersus ? isOwnPath : isRace && !isOwnPath) return false
    if (!isRace && isCalled(monster.id)) {
      const isReady = secondsOf(match) >= FIRST_SKILL_SECONDS
      // Between partners it brings two.
      if (!isReady || !post.paces.allow('called', isVersus ? 2 : toughness)) return false
    }
    return isStillPossible(post, 'sent', toughness, mostSent(match, (clock.now() - alikeAt) / 1000))
  }

  /** Each only once: else a partner could keep a wave from ever ending. No hero reaches the other player's own path. */
  private carriesBack(post: Post, gid: number): boolean {
    const { match, isVersus } = this.field
    const hasOwnPath = isVersus || FIGHT_RULES[match.fightType]?.isRace
    const isNew = canBe(gid, match) && !post.sentBack.has(gid) && post.sentBack.size < MOST_MONSTERS_IN_ALL
    if (!isNew || (hasOwnPath && this.field.ownerOf(gid) !== post)) return false
    post.sentBack.add(gid)
    return true
  }

  /** Kept, so that a player who comes back hears it too. */
  voice(post: Post, muteConfig: number): void {
    if (!post.paces.allow(messages.Fight_Chat_Mute_Config_SYNC)) return
    post.voice = muteConfig
    this.tellVoice(post)
  }

  tellVoice(post: Post): void {
    const other = this.field.otherOf(post)
    if (post.voice !== undefined && other && hears(other))
      other.line?.send(messages.Fight_Chat_Mute_Config_SYNC, { roleID: post.roleID, muteConfig: post.voice })
  }
}
