import { CSVGuidePlanTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game } from '@/modules/utils/game'
import { settingText } from '@/modules/utils/setting'
import { VOItemFactory } from './VOItemFactory'
import type { VOItemHero } from './VOItemHero'

// Heroes of the next battle that are not the bag's own: each call makes them anew.

const OWN_SIDE = 1
const OTHER_SIDE = 2
const Net = { offline: 0, robot: 1, online: 2 } as const
/** Kinds of battles whose heroes the match hands out, whatever the default array holds. */
const GIVEN_TEAMS = [6, 7, 9, 10, 11, 12, 14, 15, 16, 17, 20, 21, 22, 23]
const FIRST_GUIDE_LEVEL = 50

const heroesOf = (ids: readonly number[]): VOItemHero[] =>
  ids.flatMap(id => VOItemFactory.createHero(id) ?? [])
const partsOf = (text: string): string[] => text.split('-').filter(Boolean)
const hasSeveralArrays = (): boolean => !!game.match()?.getMatchData().arrayGroup

function heroesOfSide(side: number): VOItemHero[] {
  const role = game.match()?.getRoleAbstract(side)
  if (!role) return []
  const teams = hasSeveralArrays() ? role.battleArray.values : [role]
  return heroesOf(teams.flatMap(team => team.heros.values.map(hero => hero.heroID)))
}

/** The player's heroes as the match gives them; nothing where the default array fights. */
export function givenHeroes(): VOItemHero[] | undefined {
  const { netMod = Net.offline, typeMod = 0 } = game.battle() ?? {}
  const isPicked = netMod !== Net.offline && !!game.match()?.getMatchData().banpick
  return hasSeveralArrays() || GIVEN_TEAMS.includes(typeMod) || isPicked ? heroesOfSide(OWN_SIDE) : undefined
}

export function otherHeroes(): VOItemHero[] {
  const netMod = game.battle()?.netMod
  if (netMod === Net.robot || netMod === Net.online) return heroesOfSide(OTHER_SIDE)
  if (netMod !== Net.offline) return []
  const deck = settingText('battle_test_init_tower_other_test')
  return heroesOf(partsOf(deck).map(Number))
}

/** Who may appear on either side without being in a deck. */
export function extraHeroes(): VOItemHero[] {
  const isFirstLesson = !game.guide.allDone && game.guide.level() === FIRST_GUIDE_LEVEL
  const lesson = isFirstLesson ? CSVGuidePlanTableDataUtils.parseAllLevelTableData()[FIRST_GUIDE_LEVEL] : null
  const always = partsOf(settingText('battle_ext_tower_id_array'))
    .map(part => part.split(',').map(text => Number.parseInt(text, 10)))
    .filter(numbers => numbers.length === 2 && numbers.every(Number.isFinite))
    .flatMap(([id, level]) => VOItemFactory.createHero(id, level) ?? [])
  return [...heroesOf(lesson?.heroExtList ?? []), ...always]
}
