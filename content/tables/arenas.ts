import { FightType } from '../../src/modules/battle/base/fightTypes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { BoneId } from '../../src/modules/bone/BoneId'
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
import {
  CSVSkillEffectTableData,
  CSVSkillTableData,
  SceneBuffDetailTableData,
  SceneBuffInfoTableData,
} from '../../src/staticdata/skills'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { Crate, RELIC_LEVELS, WHETSTONE } from '../equipment'
import {
  ARENA_TICKET,
  copyArena,
  limitChallenge,
  randomArena,
  SceneBuff,
  winMedals,
  winPicture,
  winStreak,
} from '../events/arenas'
import { Burst, Shot } from '../films'
import { eventIcon } from '../gameEvent'
import { chest, diamonds, gold, rainbows, stones } from '../prizes'
import { fixed, ofAttack } from '../roster/phrases'
import { Attribute } from '../roster/terms'
import { item, rows } from '../rows'
import { heroes } from '../skeletons/heroes'
import type { WordKey } from '../words'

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
export const arenaLights = rows(CSVBoneTableData, [
  { id: BoneId.arenaLights, skUrl: 'bone/arenaLights.json' },
])

export const copyPrizes = rows(
  ActivityMirrorArenaPrizeTableData,
  perWin([gold(300), stones(8), item(WHETSTONE, 20), item(ARENA_TICKET), diamonds(25)], (prize, winNum) => ({
    activityID: copyArena.id,
    winNum,
    prize,
    cost: winNum > 1 ? [gold(50)] : [],
  })),
)

// --- the rules that lie over the battles ---

/** Every hero has the skill that counts merges. From the last of them on it hands out the strike. */
const Fever = { counting: 827011, strike: 827012, merges: 15 } as const
/** What both players earn makes all heroes stronger. */
const Riches = { counting: 827013, energy: 500, mostPercent: 25 } as const
const NEVER = 1_000_000_000
const FEATURED_HERO = heroes.dragon.id

export const sceneBuffs = rows(SceneBuffDetailTableData, [
  { id: SceneBuff.energy, type: 5, p1: 100 },
  {
    id: SceneBuff.attack,
    type: 1,
    heroid: FEATURED_HERO,
    attributeVec: [fixed(50, Attribute.attackPercent)],
  },
  { id: SceneBuff.bounty, type: 4, p2: 1.5 },
  { id: SceneBuff.fever, type: 3, heroid: -1, skillVec: [Fever.counting] },
  { id: SceneBuff.call, type: 6, p1: FEATURED_HERO },
  { id: SceneBuff.riches, type: 3, heroid: -1, skillVec: [Riches.counting] },
])

const counting = (id: number) => ({
  id,
  skillType: 1,
  cdTime: fixed(NEVER),
  cdTimeMax: NEVER,
  skillEffectVec: [id],
})

export const ruleSkills = rows(CSVSkillTableData, [
  counting(Fever.counting),
  counting(Riches.counting),
  {
    id: Fever.strike,
    skillType: 1,
    attackType: 1,
    skillReleaseType: 1,
    isAction: true,
    isBullet: true,
    isWaitMonster: true,
    typeFindEnemy: 1,
    cdTime: fixed(4000),
    cdTimeMax: 150,
    skillDamage: ofAttack(0.5),
    typeSkillMove: 2,
    flySpeed: 1.4,
    flyDuration: 300,
    targetType: 3,
    isRotation: true,
    animationIdFly: Shot.fireball,
    animationIdBoom: Burst.flames,
  },
])

export const ruleEffects = rows(CSVSkillEffectTableData, [
  {
    id: Fever.counting,
    type: EffectType.buffAfterMerges,
    p1: Fever.merges,
    structIntVec_ext: [Fever.strike],
  },
  {
    id: Riches.counting,
    type: EffectType.damageRateByEnergy,
    p1: Riches.energy,
    p2: Riches.mostPercent,
  },
])

export const sceneBuffInfos = rows(SceneBuffInfoTableData, [
  {
    id: SceneBuff.energy,
    icon: eventIcon('high-voltage'),
    name_word: 'streak_energy',
    info_word: 'streak_rule_energy',
  },
  {
    id: SceneBuff.attack,
    icon: eventIcon('crown'),
    name_word: `hero_name_${FEATURED_HERO}` as WordKey,
    info_word: 'limit_rule_hero',
  },
  {
    id: SceneBuff.bounty,
    icon: eventIcon('money-bag'),
    name_word: 'streak_bounty',
    info_word: 'streak_rule_bounty',
  },
  {
    id: SceneBuff.fever,
    icon: eventIcon('fire'),
    name_word: 'limit_fever',
    info_word: 'limit_rule_fever',
    showAtt: Fever.counting,
  },
  {
    id: SceneBuff.call,
    icon: eventIcon('postal-horn'),
    name_word: 'limit_call',
    info_word: 'limit_rule_call',
  },
  {
    id: SceneBuff.riches,
    icon: eventIcon('gem-stone'),
    name_word: 'streak_riches',
    info_word: 'streak_rule_riches',
    showAtt: Riches.counting,
  },
])

// --- win streak ---

export const streaks = rows(ActivityTotalWinTableData, [
  {
    activityID: winStreak.id,
    sceneBuff: [SceneBuff.energy, SceneBuff.bounty, SceneBuff.riches],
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
      item(Crate.plain, 3),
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
  item(WHETSTONE, 20),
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
    sceneBuff: [SceneBuff.attack, SceneBuff.call, SceneBuff.fever],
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
  { arrayID: 271, fightType: FightType.limitChallenge, canDown: true },
])
