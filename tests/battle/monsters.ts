import { rows } from '../../content/rows'
import { MonsterState, Side } from '../../src/modules/battle/base/kinds'
import type { MonsterSpawn } from '../../src/modules/battle/base/monster/MonsterSpawn'
import { MonsterKind, MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { CSVMonsterData } from '../../src/staticdata/monsters'

/** Monsters whose numbers don't move when the content is tuned. */
export const Test = {
  plain: 9201,
  sentOn: 9202,
  boss: 9203,
  threat: 9204,
  harmless: 9205,
  reverse: 9206,
  unstunnable: 9207,
}

const plain = {
  monsterAvata: 201,
  type: MonsterType.normal,
  hp: 100,
  speed: 100,
  dropEnergy: 10,
  damage: 1,
  patrolRange: 50,
}

export const testMonsters = rows(CSVMonsterData, [
  { ...plain, id: Test.plain },
  { ...plain, id: Test.sentOn, isAddMonster: true },
  { ...plain, id: Test.boss, type: MonsterType.boss, hp: 1000, damage: 2 },
  { ...plain, id: Test.threat, threat: 5 },
  { ...plain, id: Test.harmless, threat: -1 },
  { ...plain, id: Test.reverse, isReverseAddSP: 1 },
  { ...plain, id: Test.unstunnable, isAnitStun: true },
])

export const monsters = () => PveMonsterControl.getInstance()

/** A plain monster that is already walking on the home side, unless said otherwise. */
export function spawn(values: Partial<MonsterSpawn> = {}) {
  const usual = { id: Test.plain, homeaway: Side.home, kind: MonsterKind.timeline, state: MonsterState.walk }
  const monster = monsters().addMonster({ ...usual, ...values })
  if (!monster) throw new Error(`No monster was added for ${JSON.stringify(values)}.`)
  return monster
}

/** The records of all that are on the field, by rising id. */
export const onField = () =>
  monsters()
    .getBOMonstersDic()
    .list.map(monster => monster.voRole)

/** A skill parameter that is just a number. */
export const fixed = (value: number) => ({ paramMult: 0, paramAbs: value, paramAttribute: 0 })
