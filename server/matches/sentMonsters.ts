import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import {
  copyResistances,
  type MonsterValues,
  type Resistances,
} from '@/modules/battle/base/monster/MonsterSpawn'
import { MonsterKind } from '@/modules/battle/base/monster/monsterKinds'
import { reduceOf } from '@/modules/battle/base/net/monsterInfo'
import { EffectType } from '@/modules/battle/base/skilleffect/effectTypes'
import type { PTCL_T_Fight_Monster_Info_Struct as Monster } from '@/modules/protocol/fight'
import { CSVMythicPlusSummonBossInfo } from '@/staticdata/monsters'
import { MysticRealmFightTableData } from '@/staticdata/pve'
import { CSVSkillEffectTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import quickRivals from '../../content/entries/named/versus_quick'
import { rowsOf } from '../tables'
import type { Match } from './Match'

// The monsters that players' skills make on both clients: to a rival's harm, or for the energy that partners get for them.
// The rows say which there are, and how tough they can be.

/** Both clients count each kind's ids by themselves: one of a wave's kind would give all that follow the wrong ones. */
const KINDS: readonly number[] = [
  MonsterKind.seaMonster,
  MonsterKind.mythicSummon,
  MonsterKind.towerSkill,
  MonsterKind.trainerKill,
]

type Model = MonsterValues & { readonly hp: number }

const isVersus = ({ fightType }: Match): boolean => FIGHT_RULES[fightType]?.mode === 'versus'

const effectRows = () => rowsOf(CSVSkillEffectTableData)

/** By a player's skill. Nothing else does so between partners. */
const callable = single(
  () => new Set(effectRows().flatMap(({ type, p1 }) => (type === EffectType.skillSummonsBoss ? p1 : []))),
)

const sendable = single(
  () =>
    new Set([
      ...callable(),
      ...effectRows().flatMap(({ type, p3, structIntVec }) => {
        if (type === EffectType.trainerKill) return [p3]
        return type === EffectType.sendsMonsterAtMerge ? structIntVec : []
      }),
    ]),
)

/** Between rivals, a called one is so many times as tough as those that kills send. */
const CALLED_HP = 9
/** A client may be a wave ahead. */
const MOST_TOUGHNESS = 2

/** One that a kill sends in this wave. */
function sentByKill(wave: number): Model {
  const { strength = 1, sent } = quickRivals[Math.min(wave, quickRivals.length - 1)]
  return { ...sent, hp: sent!.hp * strength }
}

/** The last boss that a key of mythic plus lets its players call. */
function bossOfKey(id: number, { fightType, seats: [{ wish }] }: Match): Model | undefined {
  if (fightType !== FightType.mythicPlus) return undefined
  const [, , key, level] = wish.params
  const row = rowsOf(MysticRealmFightTableData).find(each => each.key === key && each.keyLevel === level)
  const boss = rowsOf(CSVMythicPlusSummonBossInfo).findLast(
    each => each.keyID === key && each.keyLv === level,
  )
  return row?.summonBoss === id && boss ? { ...boss, hp: boss.maxHP } : undefined
}

export const isCalled = (id: number): boolean => callable().has(id)

function modelOf(id: number, match: Match): Model | undefined {
  if (isVersus(match)) {
    const sent = sentByKill(match.wave)
    return isCalled(id) ? { ...sent, hp: CALLED_HP * sent.hp } : sendable().has(id) ? sent : undefined
  }
  return isCalled(id) ? { hp: 100 * (match.wave + 1) } : bossOfKey(id, match)
}

/**
 * How many times as tough as its model it is; endlessly, if no skill makes such a one: a single one that nobody can kill
 * costs a life, too. A weak one counts as its model: hundreds that fall at once would still stop a phone.
 */
export function toughnessOf(monster: Monster, match: Match): number {
  const model = modelOf(monster.id, match)
  const [own, most] = [monster, model ?? {}].map(each => {
    const resistances = {} as Resistances
    copyResistances(each, resistances)
    return Object.values(resistances)
  })
  // Its energy may be its row's, which -1 stands for, but never a loss to whoever kills it.
  const isSound =
    KINDS.includes(monster.type) &&
    monster.hp >= 1 &&
    monster.sp >= -1 &&
    own.every((each, at) => each <= most[at])
  const reduction = Math.max(0, reduceOf(monster.finalReduce))
  if (!model || !isSound || reduction >= 1) return Number.POSITIVE_INFINITY
  const toughness = (monster.hp + Math.max(0, monster.shield)) / (1 - reduction) / model.hp
  return toughness > MOST_TOUGHNESS ? Number.POSITIVE_INFINITY : Math.max(toughness, 1)
}

/**
 * So tough all together can be that a player sends in this wave, so many seconds after its beginning: else a rival would
 * lose by dozens at the first moment. Boards grow, and send more and more: honest ones, whose gear all sends monsters, half
 * of this. A fight against a great boss is a single wave.
 */
export function mostSent(match: Match, seconds: number): number {
  if (isVersus(match)) return (match.wave + 1) * (3 + seconds / 2)
  return match.fightType === FightType.mythicPlus ? 5 : 15
}

/**
 * A player's skill takes 40 seconds or more to be ready, also for the first time. Before so many, nobody has called a
 * monster or stolen energy by it.
 */
export const FIRST_SKILL_SECONDS = 20
