import { FightType } from '../../src/modules/battle/base/fightTypes'
import { BoneId } from '../../src/modules/bone/BoneId'
import {
  DAN_TASKS,
  LeagueMode,
  NORMAL_EXCHANGE_GROUP_ID,
  RankType,
} from '../../src/modules/game_king_league/leagueKinds'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import {
  KingsLeagueExchangeTableData,
  KingsLeagueGroupRankPrizeTableData,
  KingsLeagueGroupTableData,
  KingsLeagueHeroGroupTableData,
  KingsLeagueHeroTableData,
  KingsLeagueSeasonLevelTableData,
  KingsLeagueSeasonTableData,
  KingsLeagueTableData,
  KingsLeagueWinPrizeTableData,
} from '../../src/staticdata/leagues'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { MailTableData } from '../../src/staticdata/player'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { chests } from '../chests'
import { drops } from '../drops'
import { allHeroes } from '../heroes'
import { skins } from '../heroSkins'
import {
  ALL_STAR_ARRAY,
  BAN_PICK,
  FRAME_PLACES,
  LEAGUE_COIN,
  LEAGUE_MEDAL,
  LeagueMail,
  leagueFaces,
  leagueGround,
  leagueSign,
  SETTLE_HOURS,
  THREE_TEAMS,
  tierBadge,
  tiers,
} from '../leagues'
import { midnight } from '../midnight'
import { partnerChance, partners } from '../partners'
import { diamonds, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { exchanges } from '../shop'
import { tasks } from '../tasks'

const coins = (count: number) => item(LEAGUE_COIN, count)

// --- the partner that a win may bring ---

const Partner = { id: partners[3].id, drop: 762003, percent: 2 }

export const partnerDrop = drops([partnerChance(Partner.drop, Partner.id, Partner.percent)])
export const partnerScene = rows(ItemCompanionDropSceneTableData, [
  { id: FightType.kingsLeague, cond: [{ companionId: Partner.id }] },
])

// --- the calendar: a league lasts a week, and a season has one of each form ---

/** The first one was January 6, 2025. */
const mondayOf = (week: number): number => midnight(2025, 1, 6 + 7 * week)
/** Twelve years. */
const SEASONS = 156
const MATCHES_A_DAY = 15
const ALL_STARS = 1
const FORMS = [
  {},
  { banpick: BAN_PICK },
  { mode: LeagueMode.allStars, limitHeroGroup: ALL_STARS, failNum: 3 },
  { battleArrayGroup: THREE_TEAMS },
]

const span = (firstWeek: number, weeks: number) => ({
  beginTime: mondayOf(firstWeek),
  endTime: mondayOf(firstWeek + weeks) - 1,
})

export const seasons = rows(
  KingsLeagueSeasonTableData,
  Array.from({ length: SEASONS }, (_, at) => ({
    id: at + 1,
    ...span(at * FORMS.length, FORMS.length),
    seasonTitleUrl: leagueSign('crown'),
  })),
)

export const leagues = rows(
  KingsLeagueTableData,
  Array.from({ length: SEASONS * FORMS.length }, (_, week) => ({
    id: week + 1,
    seasonID: Math.floor(week / FORMS.length) + 1,
    ...span(week, 1),
    limitHour: 1,
    endHour: 24,
    settleHour: SETTLE_HOURS,
    matchNum: MATCHES_A_DAY,
    heroMedalID: LEAGUE_MEDAL,
    companionDrop: Partner.drop,
    titleUrl: leagueSign(leagueFaces[week % FORMS.length].sign),
    background: leagueGround(leagueFaces[week % FORMS.length].sign),
    ...FORMS[week % FORMS.length],
  })),
)

// --- season levels: each is a star; a tier has two dans, but the last has one that goes on ---

const STARS = 3
const DANS = 2
/** Nobody can win more in a season. */
const TOP_STARS = MATCHES_A_DAY * 7 * FORMS.length
const PER_TIER = STARS * DANS
const BELOW_TOP = (tiers.length - 1) * PER_TIER
const GUARDED_FROM = settings.kings_league_score_change_seasonlevel.value

export const levels = rows(
  KingsLeagueSeasonLevelTableData,
  Array.from({ length: BELOW_TOP + TOP_STARS }, (_, at) => {
    const oversize = at >= BELOW_TOP
    const within = Math.min(at, BELOW_TOP)
    const tier = Math.floor(within / PER_TIER)
    const stars = oversize ? at - BELOW_TOP + 1 : (at % STARS) + 1
    return {
      level: at + 1,
      group: tier + 1,
      dan: Math.floor(within / STARS) + 1,
      stars,
      oversize,
      resetLevel: Math.max(0, tier - 2) * PER_TIER + 1,
      // Nobody falls out of a tier, and the high dans ask for points too.
      protect: Number(at === tier * PER_TIER),
      limitScore: at + 1 > GUARDED_FROM && stars === 1 ? (at + 1 - GUARDED_FROM) * 20 : 0,
      danNameStr: tiers[tier].name,
      danNameNum: oversize ? 0 : DANS - (Math.floor(at / STARS) % DANS),
      danBigUrl: tierBadge(tier + 1),
      danSmallUrl: tierBadge(tier + 1),
    }
  }),
)

/** A star that is won, and one that is lost. */
export const starBones = rows(CSVBoneTableData, [
  { id: BoneId.starLit, skUrl: 'bone/starLit.json' },
  { id: BoneId.starOut, skUrl: 'bone/starOut.json' },
])

export const [danTasks, danPrizes] = tasks(
  tiers.map(({ name }, at) => ({
    id: 826201 + at,
    showType: DAN_TASKS,
    counts: { deed: 'reachedDan' },
    finishCount: Math.max(2, at * PER_TIER + 1),
    prize: [diamonds(50 * (at + 1))],
    info: name,
  })),
)

// --- prizes ---

export const winPrizes = rows(KingsLeagueWinPrizeTableData, [
  { id: 1, prize: [gold(800)] },
  { id: 2, prize: [coins(30)] },
  { id: 4, prize: [rainbows(3)] },
  { id: 6, prize: [diamonds(30)] },
  { id: 8, prize: [coins(80)] },
  { id: 12, prize: [item(chests.golden.id)], honorPrize: true },
  { id: 20, prize: [item(chests.magic.id)], honorPrize: true },
])

export const battleCoins = drops([
  { id: settings.fightwin_kings_coin_drop_id.value, sure: [coins(20)] },
  { id: settings.fightlost_kings_coin_drop_id.value, sure: [coins(5)] },
])

export const zones = rows(KingsLeagueGroupTableData, [{ id: 1, sign: 'kings_league_zone_1' }])

const brackets = (type: number, mailID: number, most: number) =>
  [1, 3, 10, 30, 100].map((rankID, at) => ({
    rankID,
    type,
    groupID: 1,
    limitScore: 20,
    mailID,
    prize: [coins(most >> at), diamonds(most >> at)],
    iconUrl: leagueSign('wrapped-gift'),
  }))

export const rankPrizes = rows(KingsLeagueGroupRankPrizeTableData, [
  ...brackets(RankType.zone, LeagueMail.zoneRank, 320),
  ...brackets(RankType.world, LeagueMail.worldRank, 800),
])

const letter = { title: 'kings_league_name', fromName: 'mail_from_keeper' } as const

export const mails = rows(MailTableData, [
  { id: LeagueMail.zoneRank, ...letter, msg: 'kings_league_mail_zone' },
  { id: LeagueMail.worldRank, ...letter, msg: 'kings_league_mail_world' },
  { id: LeagueMail.left, ...letter, msg: 'kings_league_mail_left' },
])

// --- the all-star league's heroes, which it lends to whoever doesn't own them ---

const stars = allHeroes.filter(({ quality }) => quality === 3 || quality === 4).map(({ id }) => id)

export const heroGroups = rows(KingsLeagueHeroGroupTableData, [{ group: ALL_STARS, limitHero: stars }])
/** They come in their best skins. */
export const lentHeroes = rows(
  KingsLeagueHeroTableData,
  stars.map(heroid => ({
    heroid,
    level: 9,
    heroSkinGroupID: skins.findLast(({ heroID }) => heroID === heroid)?.id ?? 0,
  })),
)
export const lineUp = rows(BattleArrayTableData, [
  { arrayID: ALL_STAR_ARRAY, fightType: FightType.kingsLeague, canDown: true },
])

// --- the shop ---

export const rankGoods = rows(KingsLeagueExchangeTableData, [
  {
    id: 1,
    exchangeItem: [item(chests.golden.id)],
    commonCost: [coins(200)],
    conditionWeekNum: 5,
    conditionDayNum: 2,
  },
  {
    id: 2,
    exchangeItem: [item(chests.magic.id)],
    commonCost: [coins(300)],
    conditionWeekNum: 1,
    condWorldRankMin: 1,
    condWorldRankMax: 30,
  },
  {
    id: 3,
    exchangeItem: [item(50002)],
    commonCost: [coins(500)],
    conditionTotalNum: 1,
    condWorldRankMin: 1,
    condWorldRankMax: FRAME_PLACES,
  },
])

const OFFERS = [
  { id: 826301, goods: gold(1000), price: coins(20), dan: 0 },
  { id: 826302, goods: item(chests.silver.id), price: coins(80), daily: 2, dan: 0 },
  { id: 826303, goods: rainbows(20), price: coins(240), weekly: 2, dan: PER_TIER + 1 },
  { id: 826304, goods: item(chests.legend.id), price: coins(600), weekly: 1, dan: 3 * PER_TIER + 1 },
]
const [group, offers] = exchanges(NORMAL_EXCHANGE_GROUP_ID, OFFERS)

export const shopGroup = group
export const shopGoods = {
  ...offers,
  rows: offers.rows.map((row, at) => ({ ...row, conditionKingsLeagueLevel: OFFERS[at].dan })),
}
