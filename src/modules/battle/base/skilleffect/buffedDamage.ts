import type { AbsPveBuff } from '../buff/AbsPveBuff'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { RoleType } from '../kinds'
import { show } from '../seams/show'
import { PveTowerControl } from '../tower/PveTowerControl'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOTower } from '../vos/VOTower'

// Two steps of a hit that no effect row stands behind, but a buff which another tower gave to the attacker.

/** By a chance, a share of the monster's hit points is added. */
export function checkBingo(attacker: VOTower, monster: VOMonster, damage: number): number {
  const buff = givenByTower(attacker, BuffType.bingo)
  const seed = buff?.source?.randomSeed
  if (!seed) return damage
  // Drawn whatever the monster is, so that both clients draw alike.
  const isLucky = strengthOf(buff) >= seed.randomMinMaxInt(1, 100)
  const row = buff.csvPveBuffData
  const { type } = monster.csvMonsterData
  if (!isLucky || (type !== row.paramInt && type !== row.param1Int && type !== row.param2Int)) return damage
  show.boneEffect(monster, row.param3Int, attacker)
  return damage + monster.hp * (row.paramFloat || 0)
}

export function checkHurtHpDamage(attacker: VOTower, _monster: VOMonster, damage: number): number {
  const buff = givenByTower(attacker, BuffType.moreDamage)
  return buff ? damage + damage * strengthOf(buff) : damage
}

/** The attacker's first buff of the type, if it counts for its hero. */
function givenByTower(attacker: VOTower, type: number): AbsPveBuff | undefined {
  const tower = PveTowerControl.getInstance().getTowerByGid(attacker.gid)
  const buff = PveBuffControl.getInstance().checkRoleBuff(type, tower)?.[0]
  if (buff?.source?.roleType !== RoleType.tower) return undefined
  return buff.csvPveBuffData.invalidHeros.includes(attacker.heroID) ? undefined : buff
}

function strengthOf(buff: AbsPveBuff): number {
  return SkillParamStructUtils.getCurrentAttributeByType(buff.csvPveBuffData.paramStruct, buff.source)
}
