/*
 * Plays the same short battle twice, with one source of growth added the second time, and asks
 * that the damage rises by more than a given factor. damageOf sets up the battle, lets nine
 * seconds pass and returns what the monster has lost; the tests differ in what they hand to it.
 * The factors are lower bounds, so content may grow stronger without breaking them.
 */
import { expect, test } from 'vitest'
import type { HeroSetup } from '@/modules/battle/base/BattleSetup'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { summed } from '@/modules/herocultivatemain/growth'
import { skins } from '../../content/heroSkins'
import { legendGems } from '../../content/legendGems'
import { plainStones } from '../../content/runeStones'
import { monsters } from '../../content/skeletons/monsters'
import { attributesAt } from '../../server/heroes'
import { playerOf, USUAL_DECK } from '../../tools/battle/setups'
import { build, pass, startBattle } from './fixture'

const WIZARD = 101
/**
 * Must exceed what the wizard can deal in nine seconds, since a dead monster would cap both sides
 * of a comparison.
 */
const HIT_POINTS = 1e7

/** What one wizard deals to monsters that stand along the path, always in the same battle. */
function damageOf(
  made: Partial<HeroSetup> & { level: number },
  pveFunctions: readonly number[] = [],
): number {
  // The spread comes last, so an attr in made replaces the one that the level gives; the rune
  // stone test rests on that.
  const heroes = [{ heroID: WIZARD, attr: attributesAt(WIZARD, made.level), ...made }]
  startBattle({
    players: [{ ...playerOf('1', USUAL_DECK), heroes, pveFunctions }, playerOf('2', USUAL_DECK)],
  })
  const monster = { id: monsters.mushroom.id, homeaway: 1, kind: 2, hp: HIT_POINTS, speed: 0, distance: 300 }
  const { voRole } = PveMonsterControl.getInstance().addMonster(monster)!
  build(1, WIZARD, 1, 1)
  pass(9000)
  return HIT_POINTS - voRole.hp
}

test.each([
  ['a level', { level: 2 }, { level: 3 }, 1.05],
  ['an awakening', { level: 3 }, { level: 4 }, 1.15],
  ['a skin', { level: 1 }, { level: 1, skinGroupID: skins[0].id }, 1.08],
  ['the meteor', { level: 1 }, { level: 1, superSkills: [818001] }, 1.2],
  ['the nova', { level: 1 }, { level: 1, superSkills: [818011] }, 1.05],
  [
    "the thunder's next level",
    { level: 1, superSkills: [818021] },
    { level: 1, superSkills: [818022] },
    1.05,
  ],
])('%s makes the same battle deal more damage', (_, before, after, factor) => {
  const less = damageOf(before)
  // Without this, a wizard that hits nothing would give 0, and any damage at all would beat 0
  // times the factor.
  expect(less).toBeGreaterThan(0)
  expect(damageOf(after)).toBeGreaterThan(less * factor)
})

test.each([1, 2, 4])('rune stones of word %i make the same battle deal more damage', word => {
  // A stone that does not match, or has no allAttr, yields an empty array, which flatMap drops.
  const gains = plainStones.flatMap(
    one => (one.word.id === word && one.quality === 6 && one.gain.allAttr) || [],
  )
  const attr = summed(attributesAt(WIZARD, 1), gains)
  expect(damageOf({ level: 1, attr })).toBeGreaterThan(1.1 * damageOf({ level: 1 }))
})

test('a worn legend gem makes the same battle deal more damage', () => {
  expect(damageOf({ level: 1 }, [legendGems[0].worn!.id])).toBeGreaterThan(1.03 * damageOf({ level: 1 }))
})
