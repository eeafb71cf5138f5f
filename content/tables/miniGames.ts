import { FloorType } from '../../src/modules/miniGame/climbTheTower/FloorType'
import { GameType } from '../../src/modules/miniGame/GameType'
import {
  ClimbTheTowerFloorTableData,
  ClimbTheTowerLevelTableData,
  MiniGameEliminateLevelData,
  MiniGameLevelTableData,
  MiniGameSupperzzle,
  MiniGameTableData,
} from '../../src/staticdata/minigames'
import { RandomSeed } from '../../src/utils/RandomSeed'
import { itemIcon } from '../items'
import { animation, LEVELS } from '../miniGames'
import { diamonds, gold } from '../prizes'
import { rows } from '../rows'

// Levels are made by rule from their number, and come out the same in every build.

const FIRST_HERO = 101
const FIRST_MONSTER = 201

const TROPHIES = { climbTheTower: 100, supperzzle: 200, eliminate: 300, roll: 400 }
const names = Object.keys(TROPHIES) as (keyof typeof GameType)[]

export const games = rows(
  MiniGameTableData,
  names.map(name => ({
    id: GameType[name],
    isOpen: 1,
    condMaxScore: TROPHIES[name],
    allowRepeat: true,
    name: `miniGame_${name}` as const,
  })),
)

export const levels = rows(
  MiniGameLevelTableData,
  names.flatMap(name =>
    LEVELS.map(level => ({
      gameID: GameType[name],
      gameLeve: level,
      condMaxScore: TROPHIES[name] + 150 * Math.floor((level - 1) / 2),
      reward: [level % 3 ? gold(200 + 50 * level) : diamonds(10 + 2 * level)],
      towerLevelID: level,
    })),
  ),
)

/** Each enemy is a little weaker than the hero can be by then, so that ever fewer orders win. */
function floorsOf(level: number) {
  const dice = new RandomSeed(level)
  const start = 4 + level
  let strength = start
  const enemies = Array.from({ length: Math.min(8, 2 + Math.ceil(level / 2)) }, (_, at) => {
    const hp = Math.min(strength - 1, Math.ceil((strength * dice.randomMinMaxInt(55 + 2 * level, 97)) / 100))
    strength += hp
    return {
      hp,
      type: FloorType.toTake as number,
      figure: FIRST_MONSTER + ((level + at) % 12),
      order: dice.getRandom(),
    }
  })
  if (level > 4)
    enemies.push({ hp: strength + level, type: FloorType.optional, figure: 204, order: dice.getRandom() })
  return [
    { hp: start, type: FloorType.hero, boneID_idle: animation(106, 1, 2), bone_attack: animation(106, 3, 2) },
    ...enemies
      .sort((a, b) => a.order - b.order)
      .map(({ hp, type, figure }) => ({ hp, type, boneID_idle: animation(figure, 1, 1) })),
  ].map((floor, at) => ({ id: level * 100 + at, ...floor }))
}

export const floors = rows(ClimbTheTowerFloorTableData, LEVELS.flatMap(floorsOf))

export const towers = rows(
  ClimbTheTowerLevelTableData,
  LEVELS.map(level => {
    const ids = floorsOf(level).map(floor => floor.id)
    const left = Math.max(1, ids.length - 5, Math.floor(ids.length / 2) - 1)
    return { id: level, tower_left: ids.slice(0, left), tower_right: ids.slice(left) }
  }),
)

/** A player who forgets nothing needs at most twice the pairs, less one. */
export const cardPairs = rows(
  MiniGameSupperzzle,
  LEVELS.map(level => {
    const pairs = 4 + 2 * Math.floor((level - 1) / 3)
    const cardID = Array.from({ length: pairs }, (_, at) => FIRST_HERO + ((level + at) % 16))
    const levelTime = 2 * pairs + 3 - 2 * ((level - 1) % 3)
    return { levelID: level, levelTime, cardID, cardNum: cardID.map(() => 2), heroUrl: cardID.map(itemIcon) }
  }),
)

const group = ([heroID_1, heroID_2, heroID_3, heroID_4, heroID_5]: readonly number[]) => ({
  heroID_1,
  heroID_2,
  heroID_3,
  heroID_4,
  heroID_5,
})
const team = (first: number): number[] => [0, 3, 6, 9, 12].map(step => FIRST_HERO + ((first + step) % 16))

/** Six rows of five, without a run. */
function boardOf(level: number, heroes: readonly number[]) {
  const dice = new RandomSeed(100 + level)
  const pieces: number[] = []
  const makesRun = (hero: number): boolean =>
    [1, 5].some(step => pieces.at(-step) === hero && pieces.at(-2 * step) === hero)
  while (pieces.length < 30) {
    const hero = heroes[dice.randomMinMaxInt(0, heroes.length - 1)]
    if (!makesRun(hero)) pieces.push(hero)
  }
  return Array.from({ length: 6 }, (_, row) => group(pieces.slice(row * 5)))
}

export const boards = rows(
  MiniGameEliminateLevelData,
  LEVELS.map(level => {
    const step = 5 + Math.floor(level / 3)
    return {
      level_id: level,
      base_integral: 10,
      multiple1: 3,
      multiple2: 5,
      multiple3: 8,
      role_Increment: 10,
      role_Increment_max: 3,
      step,
      other_integral: step * (24 + 4 * level),
      own_card_group_heroId: [group(team(level))],
      other_card_group_heroId: [group(team(level + 1))],
      checkerboard_data: boardOf(level, team(level)),
    }
  }),
)
