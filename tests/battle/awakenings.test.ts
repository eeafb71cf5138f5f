import { expect, test, vi } from 'vitest'
import { allHeroes, type HeroName } from '../../content/heroes'
import { Trap } from '../../content/pathUnits'
import { Awakening } from '../../content/roster/terms'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { PveBulletControl } from '../../src/modules/battle/base/bullet/PveBulletControl'
import { MonsterState } from '../../src/modules/battle/base/kinds'
import { MonsterAttribute } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveTrapControl } from '../../src/modules/battle/base/pathunit/controls'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { PveTowerMixUtils } from '../../src/modules/battle/base/utils/PveTowerMixUtils'
import { build, pass, startBattle, until } from './fixture'
import { onField, spawn, Test, testMonsters } from './monsters'

const idOf = (name: HeroName) => allHeroes.find(hero => hero.name === name)!.id
const pieceAt = (square: number) => PveTowerControl.getInstance().getTowerByPositionAndCamp(1, square)!
const holds = (type: number) => (monster: ReturnType<typeof spawn>) =>
  !!PveBuffControl.getInstance().checkRoleBuff(type, monster)
const SLOW = { hp: 1e7, speed: 1 }

/** Heroes with both awakenings, on the squares from 1 on. */
function stand(...pieces: readonly (readonly [hero: HeroName, mixLevel?: number])[]): void {
  const names = new Set<HeroName>([...pieces.map(([name]) => name), 'elf'])
  const deck = [...names].map(name => ({ heroID: idOf(name), level: Awakening.second }))
  startBattle({ deck, rows: [testMonsters] })
  for (const [i, [name, mixLevel]] of pieces.entries()) build(1, idOf(name), i + 1, mixLevel)
  pass(1000)
}

const drag = (type: 'merge' | 'move', from: number, to: number): void =>
  PlayerActions.getInstance().act({ type, camp: 1, from, to })

const board = (): string[] =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(1)
    .map(({ voRole }) => `${voRole.m_voTowerPosition.index}:${voRole.heroID}/${voRole.mixData.level}`)
    .sort()

test("the genie's storm carries the leader back, each monster once", () => {
  stand(['genie'])
  const leader = spawn({ ...SLOW, distance: 600 })
  until(() => leader.voRole.curMoveDistance < 100, 25_000)
  leader.setMoveDistance(600)
  pass(25_000)
  expect(leader.voRole.curMoveDistance).toBeGreaterThan(590)
})

test('of two storms at the same moment each carries back a monster of its own', () => {
  stand(['genie'], ['genie'])
  const line = [600, 500].map(distance => spawn({ ...SLOW, distance }))
  until(() => line[0].voRole.curMoveDistance < 100, 25_000)
  pass(1000)
  expect(line[1].voRole.curMoveDistance).toBeLessThan(100)
})

test('what falls burning explodes', () => {
  stand(['dragon'])
  const victim = spawn({ ...SLOW, distance: 320 })
  until(() => holds(BuffType.skillOnDeath)(victim))
  pieceAt(1).setAllSkillEnable(false)
  pass(1000)
  const neighbour = spawn({ ...SLOW, distance: 300, hp: 1e6 })
  const { hp } = neighbour.voRole
  pass(300)
  expect(neighbour.voRole.hp).toBe(hp)
  victim.voRole.hp = 1
  until(() => !victim.isAlive, 3000)
  pass(300)
  expect(neighbour.voRole.hp).toBeLessThan(hp)
})

test('where the lich has killed, frost slows the next', () => {
  stand(['lich'])
  const victim = spawn({ distance: 320, hp: 200, speed: 1 })
  until(() => !victim.isAlive, 5000)
  pass(100)
  const traps = PveTrapControl.getInstance().list.map(({ voRole }) => voRole.csvTrapData.id)
  expect(traps).toEqual([Trap.frost])
})

test('a charge that the rabbit leaves goes off by itself', () => {
  stand(['rabbit'])
  const monster = spawn({ ...SLOW, distance: 300 })
  until(() => holds(BuffType.skillOnLeaving)(monster), 10_000)
  pieceAt(1).setAllSkillEnable(false)
  pass(500)
  const { hp } = monster.voRole
  until(() => !holds(BuffType.skillOnLeaving)(monster), 3000)
  pass(300)
  expect(monster.voRole.hp).toBeLessThan(hp)
})

test('the reaper reaps the weak, and the princess keeps bosses from their skills', () => {
  stand(['reaper'], ['princess'])
  const boss = spawn({ ...SLOW, id: Test.boss, distance: 300 })
  until(() => holds(BuffType.silenced)(boss), 10_000)
  const weak = spawn({ hp: 1000_000, speed: 1, distance: 320 })
  boss.voRole.hp = weak.voRole.hp = 100_000
  until(() => !weak.isAlive, 5000)
  expect(boss.isAlive).toBe(true)
})

test('the doctor naps, and wakes with a shower', () => {
  stand(['koala'])
  const monster = spawn({ ...SLOW, distance: 300 })
  const sleeps = () => !!PveBuffControl.getInstance().checkRoleBuff(BuffType.sleep, pieceAt(1))
  until(sleeps, 20_000)
  pass(1000)
  const { hp } = monster.voRole
  pass(1500)
  expect(monster.voRole.hp).toBe(hp)
  until(() => !sleeps(), 5000)
  expect(monster.voRole.hp).toBeLessThan(hp)
})

test("the riddler's neighbours are lucky, and he is not", () => {
  stand(['elf'], ['riddler'])
  const lucky = (square: number) =>
    !!PveBuffControl.getInstance().checkRoleBuff(BuffType.bingo, pieceAt(square))
  expect([1, 2].map(lucky)).toEqual([true, false])
})

test('the octopus soaks, the panda cracks armour, and both make others hit harder', () => {
  const hitsOn = (heroes: readonly HeroName[]) => {
    stand(...heroes.map(name => [name] as const))
    const monster = spawn({ ...SLOW, distance: 300 })
    until(() => holds(heroes.includes('captain') ? BuffType.iceTaken : BuffType.armour)(monster), 5000)
    const attribute = heroes.includes('captain')
      ? MonsterAttribute.elementTaken + 1
      : MonsterAttribute.physicalReduce
    return monster.voRole.getCurrentAttributeByType(attribute)
  }
  expect([hitsOn(['captain']), hitsOn(['panda'])]).toEqual([25, -0.3])
})

test('the knight lends his neighbours attack, and Cupid gives by what they have themselves', () => {
  const attackOf = (square: number) => pieceAt(square).voRole.getCurrentAttributeByType(1)
  stand(['elf'], ['knight'])
  const [lent] = PveBuffControl.getInstance().getTypeBuffArray(pieceAt(1), BuffType.attack)
  expect(lent.getSourceAttribute()).toBeGreaterThan(0.1 * pieceAt(2).voRole.getBaseAttributeByType(1))
  stand(['ninja'], ['cupid'], ['elf'])
  expect(attackOf(1) / pieceAt(1).voRole.getBaseAttributeByType(1)).toBeGreaterThan(1.3)
})

test('several monks together give no more than the most', () => {
  const ELF = 7
  const gainBeside = (monks: readonly number[]) => {
    const at = (square: number) => (square === ELF ? 'elf' : monks.includes(square) ? 'monk' : 'fox')
    stand(...Array.from({ length: 12 }, (_, i) => [at(i + 1)] as const))
    const { voRole } = pieceAt(ELF)
    return voRole.getCurrentAttributeByType(1) / voRole.getBaseAttributeByType(1) - 1
  }
  const [none, one, four] = [[], [2], [2, 6, 8, 12]].map(gainBeside)
  expect(one - none).toBeCloseTo(0.25)
  expect(four - none).toBeCloseTo(0.6)
})

test('the frog keeps his water bomb while there is nobody to hit', () => {
  stand(['frog'])
  const { voRole: frog } = pieceAt(1)
  const [gun, bomb] = pieceAt(1)
    .getskillRefresher()
    .filter(clock => clock.getSkillData().isBullet)
  const released = vi.spyOn(PveBulletControl.getInstance(), 'addBullet')
  const last = spawn({ ...SLOW, distance: 300 })
  until(() => frog.m_attack_num === 9 && gun.keptCD === gun.cd, 10_000)
  last.switchState(MonsterState.die)
  pass(1000)
  spawn({ ...SLOW, distance: 300 })
  pass(1500)
  expect(released.mock.calls.map(([id]) => id)).toContain(bomb.getSkillData().id)
})

test('the frog hops to a free square with the shield it has, and changes places with another hero whatever its stars', () => {
  stand(['frog'], ['dog'], ['elf', 3])
  drag('move', 1, 9)
  drag('merge', 9, 3)
  expect(board()).toEqual([`2:${idOf('dog')}/1`, `3:${idOf('frog')}/1`, `9:${idOf('elf')}/3`])
  expect(PveBuffControl.getInstance().getTypeBuffArray(pieceAt(3), BuffType.shield)).toHaveLength(1)
})

test('dogs that merge shield all around the square where they meet', () => {
  stand(['dog'], ...Array.from({ length: 7 }, () => ['elf'] as const), ['dog'])
  drag('merge', 1, 9)
  const shielded = [2, 3, 5, 6, 7].filter(square =>
    PveBuffControl.getInstance().checkRoleBuff(BuffType.shield, pieceAt(square)),
  )
  expect(shielded).toEqual([3, 5])
})

test('no awakening takes a merge away', () => {
  const taking = allHeroes.filter(({ name }) => {
    const merges = [1, Awakening.second].map(level => {
      startBattle({ deck: [{ heroID: idOf(name), level }], rows: [testMonsters] })
      for (const square of [1, 2]) build(1, idOf(name), square, 6)
      return PveTowerMixUtils.isCanMix(pieceAt(1).voRole, pieceAt(2).voRole).isCanMix
    })
    return merges[0] && !merges[1]
  })
  expect(taking).toEqual([])
})

test('an awakened dumpling feeds whoever has up to two stars', () => {
  stand(['dumpling'], ['elf', 2], ['dumpling'], ['elf', 3])
  drag('merge', 1, 2)
  drag('merge', 3, 4)
  expect(board().map(piece => piece.split(':')[0])).toEqual(['2', '3', '4'])
  expect(pieceAt(2).voRole.heroID).toBe(idOf('elf'))
})

test('the king makes critical hits heavier, and the cat grows stronger with each star', () => {
  const [critDamage, attackPercent] = [4, 11]
  const attributeOf = (square: number, type: number) => pieceAt(square).voRole.getCurrentAttributeByType(type)
  stand(['elf'], ['sphinx', 1])
  const [plain, small] = [attributeOf(1, critDamage), attributeOf(2, attackPercent)]
  stand(['elf', 3], ['king', 3], ['sphinx'])
  expect([attributeOf(1, critDamage) - plain, attributeOf(3, attackPercent) - small]).toEqual([30, 220])
  expect(onField()).toEqual([])
})
