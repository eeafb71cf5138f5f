import { FightType } from '../../src/modules/battle/base/fightTypes'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import {
  ActivityLimitChallengeHeroTableData,
  ActivityLimitChallengePrizeTableData,
  ActivityLimitChallengeTableData,
  ActivityMirrorArenaPrizeTableData,
  ActivityTotalWinPrizeTableData,
  ActivityTotalWinTableData,
} from '../../src/staticdata/activityMatches'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { RandomArenaRewardTableData } from '../../src/staticdata/matches'
import { SceneBuffDetailTableData, SceneBuffInfoTableData } from '../../src/staticdata/skills'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { chests } from '../chests'
import { Crate, RELIC_LEVELS, WHETSTONE } from '../equipment'
import {
  ARENA_TICKET,
  copyArena,
  limitChallenge,
  randomArena,
  winMedals,
  winPicture,
  winStreak,
} from '../events/arenas'
import { eventIcon } from '../gameEvent'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { heroes } from '../skeletons/heroes'
import { fixed } from '../skills'

const chest = (name: keyof typeof chests) => item(chests[name].id)

const perWin = <Row>(prizes: readonly Drop[], row: (prize: Drop[], wins: number) => Row, first = 1): Row[] =>
  prizes.map((prize, at) => row([prize], first + at))

const revivals = [20, 40, 60].map(count => [diamonds(count)])

function winIcon(wins: number): string {
  const medal = winMedals.findLast(([least]) => least <= wins)
  return medal ? winPicture(medal[1]) : ''
}

export const arenaPrizes = rows(
  RandomArenaRewardTableData,
  perWin(
    [
      gold(200),
      gold(300),
      stones(10),
      diamonds(20),
      chest('silver'),
      gold(800),
      diamonds(30),
      item(Crate.fine),
      diamonds(50),
      chest('magic'),
    ],
    (reward, num) => ({ activityID: randomArena.id, num, reward, winIcon: winIcon(num) }),
    0,
  ),
)

/** Plays in the page's head. */
export const arenaLights = rows(CSVBoneTableData, [{ id: 16001008, skUrl: 'bone/arenaLights.json' }])

export const copyPrizes = rows(
  ActivityMirrorArenaPrizeTableData,
  perWin([gold(300), stones(8), item(WHETSTONE, 3), item(ARENA_TICKET), diamonds(25)], (prize, winNum) => ({
    activityID: copyArena.id,
    winNum,
    prize,
    cost: winNum > 1 ? [gold(50)] : [],
  })),
)

// --- the rules that lie over the battles ---

const SceneBuff = { energy: 827_001, attack: 827_002 } as const
const FEATURED_HERO = heroes.dragon.id
const ATTACK_PERCENT = 11

export const sceneBuffs = rows(SceneBuffDetailTableData, [
  { id: SceneBuff.energy, type: 5, p1: 100 },
  { id: SceneBuff.attack, type: 1, heroid: FEATURED_HERO, attributeVec: [fixed(50, ATTACK_PERCENT)] },
])

export const sceneBuffInfos = rows(SceneBuffInfoTableData, [
  {
    id: SceneBuff.energy,
    icon: eventIcon('high-voltage'),
    name_word: 'event_61',
    info_word: 'streak_rule_energy',
    isBenefit: true,
  },
  {
    id: SceneBuff.attack,
    icon: eventIcon('crown'),
    name_word: 'event_51',
    info_word: 'limit_rule_hero',
    isBenefit: true,
  },
])

// --- win streak ---

export const streaks = rows(ActivityTotalWinTableData, [
  {
    activityID: winStreak.id,
    sceneBuff: [SceneBuff.energy],
    firstCost: revivals[0],
    secondCost: revivals[1],
    failCost: revivals[2],
  },
])

export const streakPrizes = rows(
  ActivityTotalWinPrizeTableData,
  perWin(
    [
      gold(300),
      stones(10),
      diamonds(20),
      item(Crate.plain),
      chest('golden'),
      item(ARENA_TICKET),
      rainbows(10),
      diamonds(50),
      item(Crate.fine),
      chest('legend'),
    ],
    (prize, winNum) => ({ activityID: winStreak.id, winNum, prize }),
  ),
)

// --- limit challenge ---

const limitPrizeList = [
  gold(400),
  item(WHETSTONE, 3),
  diamonds(20),
  stones(20),
  chest('golden'),
  gold(1200),
  item(Crate.fine),
  diamonds(60),
  rainbows(15),
  item(FEATURED_HERO, 3),
]

export const challenges = rows(ActivityLimitChallengeTableData, [
  {
    id: limitChallenge.id,
    failFirstCost: revivals[0],
    failSecondCost: revivals[1],
    failCost: revivals[2],
    heroIndex: [limitChallenge.id],
    limitFailNum: 3,
    limitWinNum: limitPrizeList.length,
    sceneBuff: [SceneBuff.attack],
  },
])

export const featuredHeroes = rows(ActivityLimitChallengeHeroTableData, [
  { id: limitChallenge.id, heroID: FEATURED_HERO, itemGroup: FEATURED_HERO, itemLevel: 2 * RELIC_LEVELS },
])

export const limitPrizes = rows(
  ActivityLimitChallengePrizeTableData,
  perWin(limitPrizeList, (winPrize, winNum) => ({ activityID: limitChallenge.id, winNum, winPrize })),
)

export const arrays = rows(BattleArrayTableData, [
  { arrayID: 271, fightType: FightType.limitChallenge, canDown: true, notInit: true },
])
