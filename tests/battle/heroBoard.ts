/*
 * Puts a board of real heroes into a fresh battle and offers ways to act on it and to read it
 * back. stand comes first, since it starts the battle that the other helpers find through the
 * singletons of the controls. Tests then change the board with drag or build and look at it
 * through board, gainsAt, isTransformed and the like. The battle's time is moved on by pass, which
 * stand, drag and firstHit call themselves.
 */
import { allHeroes, type HeroName } from '../../content/heroes'
import { rows } from '../../content/rows'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { Side } from '../../src/modules/battle/base/kinds'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { CSVPveBuffData, CSVSkillEffectTableData } from '../../src/staticdata/skills'
import { build, pass, startBattle } from './fixture'
import { fixed, spawn, testMonsters } from './monsters'

// A board of heroes on real content, and what tests of their effects ask of it.

export const Row = { immune: 816001, burning: 816002, cooling: 816003 }
/**
 * Extra table rows for each battle that stand starts: two buffs and one effect, with fixed values
 * where they have any, so a test can expect exact numbers.
 */
export const ROWS = [
  testMonsters,
  rows(CSVPveBuffData, [
    { id: Row.immune, type: BuffType.immune },
    { id: Row.burning, type: 1104, propertySourceTower: fixed(30) },
  ]),
  rows(CSVSkillEffectTableData, [
    { id: Row.cooling, type: EffectType.damagePerHeroLevel, cd: 1000, structTower: fixed(5) },
  ]),
]

export const heroOf = (name: HeroName) => allHeroes.find(hero => hero.name === name)!
export const idOf = (name: HeroName) => heroOf(name).id
export const towers = () => PveTowerControl.getInstance()
export const buffs = () => PveBuffControl.getInstance()
export const pieceAt = (square: number, camp = 1) => towers().getTowerByPositionAndCamp(camp, square)!

export type Piece = readonly [hero: HeroName, square: number, mixLevel?: number]

/** The deck is the heroes that stand, and the elf. */
export function stand(pieces: readonly Piece[], level = 1, homeaway: number = Side.home): void {
  // The set drops repeated heroes, so two boxers give a deck of boxer and elf.
  const deck = [...new Set([...pieces.map(([name]) => name), 'elf' as const])].map(name => ({
    heroID: idOf(name),
    level,
    attr: heroOf(name).baseAttr,
  }))
  startBattle({ deck, rows: ROWS, homeaway })
  for (const [name, square, mixLevel] of pieces) build(1, idOf(name), square, mixLevel)
  // Gives effects of arrival a second to settle before a test reads anything.
  pass(1000)
}

export const board = (camp = 1) =>
  towers()
    .getTowerArrayByCamp(camp)
    .map(({ voRole }) => voRole)
    .sort((a, b) => a.m_voTowerPosition.index - b.m_voTowerPosition.index)
    .map(
      one =>
        `${one.m_voTowerPosition.index}:${allHeroes.find(({ id }) => id === one.heroID)!.name}/${one.mixData.level}`,
    )

export function drag(from: number, to: number): void {
  PlayerActions.getInstance().act({ type: 'merge', camp: 1, from, to })
  pass(200)
}

/** In percent: what buffs add to its attack, and to its speed. */
export function gainsAt(square: number, camp = 1): number[] {
  const { voRole } = pieceAt(square, camp)
  const ratio = (type: number) => voRole.getCurrentAttributeByType(type) / voRole.getBaseAttributeByType(type)
  // Attribute 2 shrinks as a piece gets faster, hence the inverse: a ratio of 0.8 gives 1 / 0.8 =
  // 1.25, a gain of 25. Rounding hides floating-point remains.
  return [ratio(1), 1 / ratio(2)].map(factor => Math.round(100 * (factor - 1)))
}

export const isTransformed = (square: number) => !!buffs().checkRoleBuff(BuffType.shapeshift, pieceAt(square))
export const workingSkills = (square: number) =>
  pieceAt(square)
    .getskillRefresher()
    .filter(clock => clock.enable).length

/** The first hit of the piece on square 8, in percent of its attack. */
export function firstHit(): number {
  // The others are silenced so that the loss of hit points below comes from square 8 alone.
  for (const piece of towers().getTowerDic().list) if (piece !== pieceAt(8)) piece.setAllSkillEnable(false)
  const tower = pieceAt(8).voRole
  const { voRole: monster } = spawn({ hp: 1000_000, distance: 300 })
  const attack = tower.getCurrentAttributeByType(1)
  // Steps of 33 ms stop at the first loss, so a later hit is not mixed in; after 5 seconds without
  // one the result is 0.
  for (let ms = 0; monster.hp === 1000_000 && ms < 5000; ms += 33) pass(33)
  return (100 * (1000_000 - monster.hp)) / attack
}
