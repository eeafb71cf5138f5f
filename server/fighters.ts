import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { summed } from '@/modules/herocultivatemain/growth'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { Int64 } from '@/utils/Int64'
import { sumOf } from '@/utils/sumOf'
import names from '../content/entries/first/radom_name.xml'
import { outfitFor, positions, SETS } from '../content/fashions'
import { type BattleGear, drawGear } from '../content/gear/all'
import { Job } from '../content/heroes'
import { legendGems } from '../content/legendGems'
import { Robot } from '../content/robots'
import { settings } from '../content/settings'
import { attribute } from './attributes'
import { figureIn, outfitOf } from './closet'
import { type Dice, dice } from './dice'
import { gearOf } from './gear'
import { attributesAt, fightValueOf, type MatchHero, matchHeroesOf } from './heroes'
import { gemOfFighter } from './legendGems'
import { lineUpOf, lineUps } from './lineUps'
import { headOf } from './people'
import type { Role } from './roles'
import { seasonOf, trophiesOf } from './seasons'
import { rowOf, rowsOf } from './tables'
import { int64Of, mapOf, mapOfOne } from './wire'

// The two who meet in a match: a player as they stand now, and a robot made to fit them.

export interface Tally {
  winNum: number
  lostNum: number
  seriesWinNum: number
  seriesLostNum: number
}

/** Plain data, so that a match can be kept until its result comes. */
export interface Fighter {
  /** In decimal digits. */
  readonly id: string
  readonly nickName: string
  /** Where they play for their guild. */
  readonly sociatyName?: string
  readonly level: number
  readonly sex: number
  readonly score: number
  readonly maxScore: number
  readonly headID: number
  readonly headUrl?: string
  readonly headFrameID: number
  readonly mapSkinID: number
  readonly heroes: readonly MatchHero[]
  /** The fight value of the team; robots have none. */
  readonly power?: number
  readonly tally: Readonly<Tally>
  readonly gear?: BattleGear
  /** The legend gem that the team wears. */
  readonly gem?: { readonly gemID: number; readonly level: number; readonly star: number }
  /** From position to fashion. */
  readonly outfit?: Readonly<Record<number, number>>
  /** Its buffs hold in co-op. Robots have none. */
  readonly season?: number
  /** Only robots have one. */
  readonly aiid?: number
}

const { gentle, novice, easy, middle, hard } = Robot
/**
 * From so many trophies on: the best quality of a robot's heroes, and how it plays against who goes on winning, against
 * most, against who has just lost, and against who goes on losing. The first ten battles or so are easily won; from then
 * on it shows whether the player raises heroes.
 */
const LEAGUES = [
  { from: 0, quality: 1, robots: [novice, novice, gentle, gentle] },
  { from: 150, quality: 3, robots: [hard, middle, novice, gentle] },
  { from: 700, quality: 3, robots: [hard, middle, easy, novice] },
  { from: 1000, quality: 4, robots: [hard, middle, easy, novice] },
  { from: 1600, quality: 4, robots: [hard, hard, middle, easy] },
]
const SCORE_SPREAD = 25
/** No role's id is as small as these. */
const ROBOT_IDS = [10_000_000, 99_999_999] as const

/** With the default line-up, unless a mode names another array, or a team of its own and the array of its runes. */
export function fighterOf(
  role: Role,
  tally: Tally,
  arrayId = lineUps(role).chosen,
  heroIds: readonly number[] = lineUpOf(role, arrayId),
): Fighter {
  return {
    id: role.id,
    nickName: role.name,
    level: attribute(role, Attr.ROLE_ATTR_LEVEL),
    sex: attribute(role, Attr.ROLE_ATTR_SEX),
    score: trophiesOf(role),
    maxScore: attribute(role, Attr.ROLE_ATTR_MAX_SCORE),
    ...headOf(role),
    headFrameID: attribute(role, Attr.ROLE_ATTR_HEADFRAMEID),
    mapSkinID: attribute(role, Attr.ROLE_ATTR_MAPSKINID),
    heroes: matchHeroesOf(role, heroIds, arrayId),
    power: fightValueOf(role, heroIds, arrayId),
    tally: { ...tally },
    gear: gearOf(role, heroIds, arrayId),
    gem: gemOfFighter(role, arrayId),
    outfit: { ...outfitOf(role) },
    season: seasonOf(role).id,
  }
}

export const hasWholeDeck = ({ heroes }: Fighter): boolean => heroes.length === TEAM_SIZE

export const averageLevel = (heroes: Fighter['heroes']): number =>
  Math.floor(sumOf(heroes, ({ level }) => level) / Math.max(1, heroes.length))

const leagueOf = ({ score }: Fighter) => LEAGUES.findLast(({ from }) => from <= score)!

function gradeFor(rival: Fighter): number {
  const { seriesWinNum, seriesLostNum } = rival.tally
  return leagueOf(rival).robots[seriesWinNum > 1 ? 0 : 1 + Math.min(2, seriesLostNum)]
}

/** The rival of somebody for whom no person is there. */
export const robotFor = (rival: Fighter, heroLevel = averageLevel(rival.heroes)): Fighter => ({
  ...robotBeside(rival, heroLevel),
  aiid: gradeFor(rival),
})

/**
 * A partner is no rival: it plays as well as a robot can, no defeat brings a weaker one, and both play on the player's
 * board.
 */
export const partnerFor = ({ fighter }: { readonly fighter: Fighter }): Fighter => ({
  ...robotBeside(fighter, averageLevel(fighter.heroes)),
  mapSkinID: fighter.mapSkinID,
  aiid: Robot.hard,
})

/**
 * Where both guard one way, the partner only helps: whoever does nothing soon loses. Its heroes are half as high, and it brings
 * no gear.
 */
export const helperFor = ({ fighter }: { readonly fighter: Fighter }): Fighter => ({
  ...robotBeside(fighter, Math.ceil(averageLevel(fighter.heroes) / 2)),
  mapSkinID: fighter.mapSkinID,
  gear: undefined,
  gem: undefined,
  aiid: Robot.novice,
})

function robotBeside(rival: Fighter, heroLevel: number): Fighter {
  const score = dice.between(Math.max(0, rival.score - SCORE_SPREAD), rival.score + SCORE_SPREAD)
  const winNum = Math.ceil(score / 20)
  const sex = dice.between(0, 1)
  const { first, second } = /\p{Script=Han}/u.test(rival.nickName) ? names.ch : names.en
  const heads = rowsOf(ItemTableData).filter(({ id, type }) => type === ItemType.head && id !== rival.headID)
  const deck = drawDeck(leagueOf(rival).quality, dice)
  const gear = drawGear(deck, list => dice.anyOf(list), rival.score)
  const gem = legendGems.find(({ worn }) => worn && gear.pveFunctions.includes(worn.id))
  return {
    id: String(dice.between(...ROBOT_IDS)),
    nickName: dice.anyOf(first) + dice.anyOf(second[sex]),
    level: dice.between(Math.max(1, rival.level - 1), rival.level + 1),
    sex,
    score,
    maxScore: score,
    headID: dice.anyOf(heads).id,
    headFrameID: rival.headFrameID,
    mapSkinID: settings.item_id_define_mapskin.value,
    heroes: deck.map((id, at) => ({ id, uuid: at + 1, level: heroLevel })),
    tally: { winNum, lostNum: dice.between(1, winNum + 1), seriesWinNum: 0, seriesLostNum: 0 },
    gear,
    gem: gem && { gemID: gem.id, level: 1, star: 1 },
    outfit: outfitFor(score % SETS, score % (positions.length + 1)),
  }
}

/** The heroes that a player can own. */
export const ownableHeroes = (): ItemHeroTableData[] =>
  rowsOf(ItemHeroTableData).filter(({ id, startUsing }) => startUsing && rowOf(ItemTableData, id))

/** Different heroes up to a quality, and at most one that only helps the others. */
export function drawDeck(quality: number, dice: Dice): number[] {
  const allowed = ownableHeroes().filter(({ id }) => rowOf(ItemTableData, id)!.quality <= quality)
  const helper = dice.anyOf(allowed.filter(({ heroJob }) => heroJob === Job.support))
  const left = allowed.filter(hero => hero.heroJob !== Job.support || hero === helper)
  return dice.someOf(left, TEAM_SIZE).map(({ id }) => id)
}

/** A fighter as matches and balances tell of them. */
export function abstractOf(
  { id, heroes, tally, power = 0, gear, gem, outfit = {}, season, ...plain }: Fighter,
  fightType: number,
) {
  const roleID = int64Of(id)
  const heros = heroes.map(({ id: heroID, uuid, level, skinGroup, bonus, superSkills = [] }) => ({
    heroID,
    heroUUID: int64Of(uuid),
    heroLevel: level,
    heroSkinGroupID: skinGroup,
    attr: summed(attributesAt(heroID, level), bonus),
    superSkills: [...superSkills],
    weaponID: gear?.weapons[heroID]?.id ?? 0,
    weaponLevel: gear?.weapons[heroID]?.level ?? 0,
    itemHeroAttrLevelUpInfo: mapOf(
      gear?.relicLevels?.[heroID] ? [[heroID, { level: gear.relicLevels[heroID] }]] : [],
    ),
  }))
  return {
    ...plain,
    roleID,
    showID: String(Int64.NumberToShowID(roleID)),
    fightPower: int64Of(power),
    bRobot: plain.aiid !== undefined,
    heros: mapOf(heros.map((hero, at) => [at + 1, hero])),
    gems: mapOfOne(gem),
    fightSeasonData: mapOfOne(season),
    fashionShow: figureIn(outfit),
    fightData: { typeData: mapOf([[fightType, tally]]) },
  }
}
