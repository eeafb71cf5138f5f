import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp, NetMod } from '@/modules/battle/base/kinds'
import { CSVGuidePlanTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import { game } from '@/modules/utils/game'
import { settingText } from '@/modules/utils/setting'
import { VOItemFactory } from './VOItemFactory'
import type { VOItemHero } from './VOItemHero'

// Heroes of the next battle that are not the bag's own: each call makes them anew.

/** Kinds of battles whose heroes the match hands out, whatever the default array holds. */
const GIVEN_TEAMS: readonly number[] = [
  FightType.randomArena,
  FightType.guide,
  FightType.cooperationActivity,
  FightType.copyArena,
  FightType.limitChallenge,
  FightType.unionBoss,
  FightType.unionWarBoss,
  FightType.bountyBoss,
  FightType.kingsLeague,
  FightType.huntingRace,
  FightType.duelMatch,
  FightType.godVsDemon,
  FightType.mythicPlus,
  FightType.foreverResound,
]
const FIRST_GUIDE_LEVEL = 50

const heroesOf = (ids: readonly number[]): VOItemHero[] =>
  ids.flatMap(id => VOItemFactory.createHero(id) ?? [])
const partsOf = (text: string): string[] => text.split('-').filter(Boolean)
const hasSeveralArrays = (): boolean => !!game.match()?.getMatchData().arrayGroup

function heroesOfCamp(camp: number): VOItemHero[] {
  const role = game.match()?.getRoleAbstract(camp)
  if (!role) return []
  const teams = hasSeveralArrays() ? role.battleArray.values : [role]
  return heroesOf(teams.flatMap(team => team.heros.values.map(hero => hero.heroID)))
}

/** The player's heroes as the match gives them; nothing where the default array fights. */
export function givenHeroes(): VOItemHero[] | undefined {
  const { netMod = NetMod.offline, typeMod = 0 } = game.battle() ?? {}
  const isPicked = netMod !== NetMod.offline && !!game.match()?.getMatchData().banpick
  return hasSeveralArrays() || GIVEN_TEAMS.includes(typeMod) || isPicked ? heroesOfCamp(Camp.own) : undefined
}

export function otherHeroes(): VOItemHero[] {
  const netMod = game.battle()?.netMod
  if (netMod === NetMod.robot || netMod === NetMod.online) return heroesOfCamp(Camp.other)
  if (netMod !== NetMod.offline) return []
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
