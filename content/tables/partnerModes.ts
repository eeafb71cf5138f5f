import { SoundId } from '../../src/common/sound/SoundId'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { type Drop, DropType } from '../../src/modules/item_datas/itemKinds'
import {
  ActivityHuntingMatchPrizeTableData,
  ActivityHuntingMatchTableData,
} from '../../src/staticdata/activityMatches'
import {
  CooprationActivityAccumulateTableData,
  CooprationActivityBuffDetailTableData,
  CooprationActivityBuyCountTableData,
  CooprationActivityChallengeTableData,
  CooprationActivityRoundTableData,
  CooprationActivityTableData,
} from '../../src/staticdata/matches'
import { CSVMonsterData, CSVPveBattleData, PveCampaignByScoreTableData } from '../../src/staticdata/monsters'
import { PveCampaignTableData } from '../../src/staticdata/pve'
import {
  BossRewardOrderGroupTableData,
  BossRewardOrderHeroTableData,
  BossRewardOrderInfoTableData,
  BossRewardOrderPrizeTableData,
} from '../../src/staticdata/shop'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { LAST_WAVE, worthOfWave } from '../coopWaves'
import { drops } from '../drops'
import { Crate, RELIC_SHARD, WHETSTONE } from '../equipment'
import { BOUNTY_GROUP, buffDrawings, coopEvent, hunt, LANTERN } from '../events/partnerModes'
import { eventIcon } from '../gameEvent'
import { equipment } from '../gear/equipment'
import { type Gem, gems } from '../gear/gems'
import { waterPicture } from '../grounds'
import { heroIds } from '../heroes'
import { legendGems } from '../legendGems'
import { loadingScreens } from '../loadingScreens'
import { BossSkill, bossIcon } from '../monsters'
import { partnerChance, partners } from '../partners'
import { chest, diamonds, gold, medals, rainbows, stones } from '../prizes'
import { fixed } from '../roster/phrases'
import { Attribute } from '../roster/terms'
import { item, rows } from '../rows'
import { bosses } from '../skeletons/bosses'

type Goals = readonly (readonly [need: number, prize: Drop])[]

/** Some of the higher prizes may come with a partner. */
const PartnerDrop = { hunt: 762001, lanterns: 762002 }

export const partnerDrops = drops([
  partnerChance(PartnerDrop.hunt, partners[0].id, 25),
  partnerChance(PartnerDrop.lanterns, partners[1].id, 25),
])

// --- battles. The hunt and the co-op event have the usual waves of partners. ---

const GREAT_BOSS = 827001

export const battles = rows(CSVPveBattleData, [
  {
    id: GREAT_BOSS,
    pveXmlId: 'great_boss',
    mapTexture: waterPicture('night'),
    mapTiledName: 'keep.tmx',
  },
])

export const campaigns = rows(PveCampaignTableData, [
  { id: GREAT_BOSS, chapter: 1, campaignType: 1, pveDataID: GREAT_BOSS },
])

export const campaignsByScore = rows(PveCampaignByScoreTableData, [
  {
    campaignID: GREAT_BOSS,
    mode: 2,
    typeVec: [FightType.bountyBoss, FightType.unionBoss, FightType.unionWarBoss],
    score: 1_000_000,
    scoreType: 1,
    ...loadingScreens.lair,
  },
])

export const arrays = rows(
  BattleArrayTableData,
  [
    { arrayID: 272, fightType: FightType.huntingRace },
    { arrayID: 273, fightType: FightType.cooperationActivity, teamId: 1 },
    { arrayID: 274, fightType: FightType.cooperationActivity, teamId: 2 },
  ].map(row => ({ ...row, canDown: true })),
)

// --- the hunt ---

export const hunts = rows(ActivityHuntingMatchTableData, [
  { activityID: hunt.id, matchNum: 3, heroNum: 5, adNum: 1, itemNum: 3, itemCost: [diamonds(30)] },
])

// biome-ignore format: a line for each stretch up to a special prize
const huntGoals: Goals = [
  [500, gold(400)], [1200, stones(10)], [2000, chest('silver')],
  [2700, diamonds(20)], [3400, item(WHETSTONE, 30)], [4000, chest('golden')],
  [4600, diamonds(50)], [5200, item(Crate.fine)], [6000, chest('legend')],
]

export const huntPrizes = rows(
  ActivityHuntingMatchPrizeTableData,
  huntGoals.map(([maxScore, prize], at) => ({
    activityID: hunt.id,
    maxScore,
    prize: [prize],
    special: at % 3 === 2,
    companionDrop: at % 3 === 2 ? PartnerDrop.hunt : 0,
  })),
)

// --- the co-op event ---

const attackTeam = heroIds('wizard', 'ninja', 'vampire', 'genie', 'fox')
const assistTeam = heroIds('elf', 'king', 'tiger', 'panda', 'rabbit')
const activityid = coopEvent.id
const gemItem = (gem: Gem): number => legendGems.find(({ worn }) => worn === gem)!.id

export const coopEvents = rows(CooprationActivityTableData, [
  {
    id: activityid,
    neednum: 200,
    daynum: 3,
    daymaxnum: 8,
    addnum: 1,
    buynum: 4,
    prizenum: 6,
    attackTeam,
    assistTeam,
    attackGemId: gemItem(gems.ember),
    assistGemId: gemItem(gems.rose),
  },
])

export const purchases = rows(
  CooprationActivityBuyCountTableData,
  [10, 20, 30, 50].map((price, before) => ({ id: before + 1, activityid, num: 1, cost: [diamonds(price)] })),
)

export const rounds = rows(
  CooprationActivityRoundTableData,
  Array.from({ length: LAST_WAVE }, (_, before) => {
    const num = before + 1
    const prize = [item(LANTERN, worthOfWave(num)), gold(6 * worthOfWave(num))]
    return { id: num, activityid, num, prize, prizePreview: prize, dropThemeMedal: Math.floor(num / 2) }
  }),
)

// biome-ignore format: short pairs
const challengeGoals: Goals = [[5, diamonds(10)], [10, chest('silver')], [15, diamonds(80)], [20, chest('golden')], [30, chest('magic')]]

export const challenges = rows(
  CooprationActivityChallengeTableData,
  challengeGoals.map(([neednum, prize], before) => ({ id: before + 1, activityid, neednum, prize: [prize] })),
)

// biome-ignore format: short pairs
const lanternGoals: Goals = [
  [20, gold(500)], [60, stones(10)], [120, diamonds(20)], [200, item(Crate.plain, 3)],
  [300, rainbows(10)], [450, diamonds(50)], [650, item(Crate.fine)], [900, chest('legend')],
]

export const layers = rows(
  CooprationActivityAccumulateTableData,
  lanternGoals.map(([neednum, prize], before) => ({
    id: before + 1,
    activityid,
    type: DropType.item,
    parm: LANTERN,
    neednum,
    prize: [prize],
    companionDrop: before % 4 === 3 ? PartnerDrop.lanterns : 0,
  })),
)

const GIVES = { attributes: 1, skills: 3 }

/** One for each hero. The server takes one of each team in turn. */
export const buffs = rows(
  CooprationActivityBuffDetailTableData,
  [
    ...attackTeam.map(heroid => ({
      heroid,
      type: GIVES.attributes,
      icon: eventIcon(buffDrawings.attack),
      des: 'coop_event_buff_attack' as const,
      attributeVec: [fixed(60, Attribute.attackPercent)],
    })),
    ...assistTeam.map(heroid => ({
      heroid,
      type: GIVES.skills,
      icon: eventIcon(buffDrawings.icicles),
      des: 'coop_event_buff_icicles' as const,
      skillVec: [equipment.icicle.id],
    })),
  ].map((buff, at) => ({ ...buff, id: 827001 + at, name: `hero_name_${buff.heroid}` as const })),
)

// --- the bounty ---

const WANTED = bosses.trollChief.id
const DEGREES = [
  { maxHp: 400_000, level: 6, lockLevel: 1, skills: [] },
  { maxHp: 600_000, level: 9, lockLevel: 5, skills: [BossSkill.curse] },
  { maxHp: 800_000, level: 12, lockLevel: 9, skills: [BossSkill.curse, BossSkill.hex] },
].map((degree, at) => ({ ...degree, id: 827001 + at, times: at + 1, drop: 727010 + 10 * at }))

/**
 * The first of each is its captain. Beside a robot, a sensible beginner brings the hard boss down with any of them in more
 * than half of the battles. Measure again after changing one.
 */
const ARMIES = [
  heroIds('wizard', 'ninja', 'elf', 'robot', 'rabbit'),
  heroIds('vampire', 'king', 'tiger', 'panda', 'frog'),
  heroIds('dragon', 'genie', 'princess', 'fox', 'lion'),
]
const armyId = (degree: number, army: number): number => 827000 + 10 * degree + army
const LIVES = 10

export const groups = rows(BossRewardOrderGroupTableData, [{ id: BOUNTY_GROUP, bossIcon: bossIcon(WANTED) }])

export const wanted = rows(
  CSVMonsterData,
  DEGREES.map(({ id, maxHp, skills }) => ({
    id,
    monsterAvata: WANTED,
    type: MonsterType.unionBoss,
    hp: maxHp,
    lifeHpNum: maxHp / LIVES,
    patrolRange: 100,
    isAnitStun: true,
    damage: 1,
    deadsound: SoundId.bossFalls,
    skillIdVec: skills,
    bossIcon: bossIcon(WANTED),
    bossIconSmall: bossIcon(WANTED),
  })),
)

export const armies = rows(
  BossRewardOrderHeroTableData,
  DEGREES.flatMap(({ times, level }) =>
    ARMIES.map((heroes, at) => ({
      id: armyId(times, at),
      heros: heroes.map(heroID => ({ heroID, heroLevel: level })),
    })),
  ),
)

export const orders = rows(
  BossRewardOrderInfoTableData,
  DEGREES.map(({ id, maxHp, lockLevel, times, drop }) => ({
    id,
    groupID: BOUNTY_GROUP,
    maxHp,
    fightBossIDDouble: id,
    unlockHero: ARMIES.map((_, at) => ({ heroTableID: armyId(times, at), lockLevel })),
    killDropID: drop,
    successKillDropID: drop,
    helpDropID: drop + 1,
    successHelpDropID: drop + 1,
    failKillDropID: drop + 2,
    failHelpDropID: drop + 2,
  })),
)

// biome-ignore format: short pairs
const killGoals: Goals = [[1, diamonds(10)], [3, item(Crate.plain)], [5, diamonds(40)], [7, item(Crate.fine)], [10, item(Crate.suit)]]

export const killPrizes = rows(
  BossRewardOrderPrizeTableData,
  killGoals.map(([killNum], at) => ({ id: at + 1, killNum, dropid: 727001 + at })),
)

export const bountyDrops = drops([
  ...killGoals.map(([, prize], at) => ({ id: 727001 + at, sure: [prize] })),
  ...DEGREES.flatMap(({ drop, times }) => [
    { id: drop, sure: [gold(400 * times), item(RELIC_SHARD, 2 * times), medals(5)] },
    { id: drop + 1, sure: [gold(200 * times), item(WHETSTONE, times), medals(5)] },
    { id: drop + 2, sure: [gold(40)] },
  ]),
])
