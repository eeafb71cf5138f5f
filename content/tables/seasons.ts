import { Honour, SeasonTask } from '../../src/modules/homepage/season/seasonRules'
import { type Drop, HeroQuality, ItemId } from '../../src/modules/item_datas/itemKinds'
import { TaskGroup, TaskType } from '../../src/modules/task/taskKinds'
import {
  SeasonChallengeTableData,
  SeasonForeverScorePrizeTableData,
  SeasonGradeTableData,
  SeasonInfoFuncTableData,
  SeasonOpenTableData,
  SeasonScorePrizeTableData,
  SeasonTableData,
  SeasonTileDecorateTableData,
  SeasonTileMapTableData,
} from '../../src/staticdata/leagues'
import { StatueTableData } from '../../src/staticdata/looks'
import { MailTableData } from '../../src/staticdata/player'
import { DAY_SECONDS } from '../../src/utils/localDay'
import { chests, RandomChest } from '../chests'
import { type DrawnGoal, goalDrawings, goals } from '../goals'
import { heroId } from '../heroes'
import { grades } from '../pictures/ladders'
import { diamonds, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import {
  gradeTitle,
  gradeTitleOnCard,
  landPicture,
  landShade,
  landThing,
  SEASON_DAYS,
  SEASON_FROM,
  SEASON_MAIL,
  seasonBuff,
  seasonInfoPicture,
  seasonPicture,
  seasons,
  seasonTitle,
  statueOf,
  statuePicture,
} from '../seasons'
import { exchanges, products } from '../shop'
import { type TaskRule, taskIcon, tasks } from '../tasks'
import { heroItems, heroRows } from './heroes'

const coins = (count: number) => item(Honour.coin, count)

const CHALLENGE = 823001

// --- the road ---

const allGrades = grades.map(({ steps }, at) => ({ grade: at + 1, score: steps[0] as number }))
const seasonGrades = allGrades.filter(({ score }) => score >= SEASON_FROM)

/** Between the statues, by trophies. A video doubles gold and diamonds. */
const STOPS: Readonly<Record<number, Drop>> = {
  60: item(chests.wooden.id),
  130: gold(300),
  210: rainbows(5),
  380: item(chests.silver.id),
  450: diamonds(30),
  520: rainbows(8),
  700: gold(1000),
  800: item(chests.golden.id),
  900: rainbows(10),
  1120: diamonds(60),
  1250: item(RandomChest.epicChoice),
  1380: item(chests.magic.id),
  1650: gold(2000),
  1800: item(RandomChest.training),
  1950: rainbows(15),
  2300: diamonds(100),
  2550: item(chests.magic.id),
  2800: rainbows(25),
  3250: gold(8000),
  3500: item(RandomChest.legend),
  3750: item(chests.legend.id),
}

const stops = Object.entries(STOPS).map(([score, drop]) => ({
  score: Number(score),
  prize: [drop],
  prizeExtra: drop.dropID === ItemId.gold || drop.dropID === ItemId.diamond ? [drop] : [],
}))

const statueStop = ({ grade, score }: (typeof allGrades)[number], season = 0) => ({
  score,
  tileMapID: grade,
  decorateID: grade,
  statueID: statueOf(grade, season),
  prize: [gold(200 * grade ** 2), diamonds(20 * grade)],
})

const byScore = (a: { score: number }, b: { score: number }): number => a.score - b.score

function unlockedAt(grade: number) {
  const ids = heroRows.rows.filter(row => grade > 1 && row.unlockGrade === grade).map(row => Number(row.id))
  const isMyth = (id: number) => heroItems.rows.some(row => row.id === id && row.quality === HeroQuality.myth)
  return { pirzeUnlockHeroID: ids.filter(id => !isMyth(id)), hasMythHero: Number(ids.some(isMyth)) }
}

export const foreverRoad = rows(
  SeasonForeverScorePrizeTableData,
  [...stops, ...allGrades.map(each => ({ ...statueStop(each), ...unlockedAt(each.grade) }))]
    .filter(({ score }) => score < SEASON_FROM)
    .sort(byScore)
    .map((row, at) => ({ id: at + 1, ...row })),
)

export const seasonRoads = rows(
  SeasonScorePrizeTableData,
  seasons.flatMap(({ id }) =>
    [...stops.filter(({ score }) => score >= SEASON_FROM), ...seasonGrades.map(each => statueStop(each, id))]
      .sort(byScore)
      .map((row, at) => ({ seasonID: id, prizeID: at + 1, ...row })),
  ),
)

const gradesOfSeasons = seasons.flatMap(({ id }) =>
  seasonGrades.map(({ grade }) => ({ seasonID: id, grade, statueID: statueOf(grade, id) })),
)
export const tiles = rows(
  SeasonTileMapTableData,
  allGrades.map(({ grade: id }) => ({ id, mapUrl: landPicture(id), maskUrl: landShade(id) })),
)
export const decorations = rows(
  SeasonTileDecorateTableData,
  allGrades.map(({ grade: id }) => ({ id, decorateUrl: landThing(id) })),
)

export const seasonStatues = rows(SeasonGradeTableData, gradesOfSeasons)

export const statues = rows(
  StatueTableData,
  [...allGrades.map(({ grade }) => ({ grade, statueID: statueOf(grade) })), ...gradesOfSeasons].map(
    ({ grade, statueID: id }) => ({
      id,
      statueUrl: statuePicture(id),
      statueBigUrl: statuePicture(id),
      statueNameUrl: gradeTitle(grade),
      statueBigNameUrl: gradeTitleOnCard(grade),
    }),
  ),
)

// --- the seasons ---

export const seasonRows = rows(
  SeasonTableData,
  seasons.map(({ id }) => ({
    id,
    lastTime: SEASON_DAYS * DAY_SECONDS,
    minScore: SEASON_FROM,
    maxScore: seasonGrades.at(-1)!.score,
    scoreDecPre: 50,
    challengeGroup: CHALLENGE + id,
    buffID: [seasonBuff(id)],
    nameUrl: seasonTitle(id),
    name_word: `season_name_${id}` as const,
    showPrize: [item(chests.legend.id), item(RandomChest.legend), item(chests.magic.id), rainbows(40)],
  })),
)

export const openings = rows(
  SeasonOpenTableData,
  seasons.map(({ id, hero }) => ({
    id,
    recommendHeroId: heroId(hero),
    nameUrl: seasonTitle(id),
    iconUrl: seasonPicture(id),
    iconPanelUrl: seasonPicture(id),
    iconBuffTilteUrl: seasonPicture(id),
    iconBuffTitleWord: 'season_buffs' as const,
  })),
)

export const infoEntries = rows(
  SeasonInfoFuncTableData,
  [1, 2, 3, 4].map(type => ({ id: type, type, order: type, imgUrl: seasonInfoPicture(type) })),
)

export const seasonMail = rows(MailTableData, [
  { id: SEASON_MAIL, title: 'season_mail_title', fromName: 'mail_from_keeper', msg: 'season_mail_msg' },
])

// --- the challenge ---

type Steps = readonly [goal: DrawnGoal, counts: readonly number[]]

const CHALLENGES: Steps[] = [
  ['win', [3, 20]],
  ['cooperate', [10]],
  ['merge', [500]],
  ['open', [20]],
  ['come', [10]],
]

const FEATS: Steps[] = [
  ['score', [1500, 2100, 3000, 4000]],
  ['wave', [20, 30]],
]

const inSteps = (
  all: Steps[],
  firstId: number,
  showType: number,
  prize: (step: number) => Drop[],
): TaskRule[] =>
  all.flatMap(([goal, counts], row) =>
    counts.map((finishCount, step) => ({
      id: firstId + 10 * row + step,
      showType,
      groupType: TaskGroup.common,
      counts: goals[goal].counts,
      finishCount,
      info2: goals[goal].info,
      task_achieventment_icon: taskIcon(goalDrawings[goal]),
      prize: prize(step + 1),
    })),
  )

const challengeTasks: TaskRule[] = [
  ...inSteps(CHALLENGES, 823100, SeasonTask.challenge, step => [
    item(Honour.total, 10 * step),
    coins(60 * step),
  ]),
  ...inSteps(FEATS, 823200, SeasonTask.achievement, step => [coins(40 * step), diamonds(20 * step)]),
  ...[6, 30, 98].map((yuan, at) => ({
    id: 823300 + at,
    showType: SeasonTask.recharge,
    groupType: TaskGroup.common,
    counts: { deed: 'recharged' } as const,
    finishCount: 100 * yuan,
    info: 'season_task_recharge' as const,
    type: TaskType.money,
    prize: [coins(5 * yuan), rainbows(yuan)],
  })),
]
export const [seasonTasks, seasonTaskPrizes] = tasks(challengeTasks)

const Gift = { daily: 823401, small: 823402, large: 823403 } as const

export const gifts = products([
  {
    id: Gift.daily,
    money: 600,
    name: 'season_gift_daily',
    limitMaxDayNum: 1,
    prize: [coins(40), diamonds(60)],
  },
  {
    id: Gift.small,
    money: 3000,
    name: 'season_gift_small',
    limitSeasonNum: 2,
    prize: [coins(200), diamonds(300), item(chests.golden.id)],
  },
  {
    id: Gift.large,
    money: 9800,
    name: 'season_gift_large',
    limitSeasonNum: 1,
    prize: [coins(700), diamonds(980), item(chests.legend.id)],
  },
])

const OFFERS = (
  [
    [gold(1000), 20, 10],
    [rainbows(10), 40, 5],
    [diamonds(50), 60, 3],
    [item(RandomChest.training), 150, 3],
    [item(RandomChest.epicChoice), 200, 2],
    [item(chests.legend.id), 500, 1],
    // Coins end with the season: whoever has bought all else still gets something for theirs.
    [gold(5000), 100, 100],
  ] as const
).map(([goods, price, seasonal], at) => ({ id: 823501 + at, goods, price: coins(price), seasonal }))
export const [honourGroup, honourShop] = exchanges(CHALLENGE, OFFERS)

export const challenges = rows(
  SeasonChallengeTableData,
  seasons.map(({ id }) => ({
    id: CHALLENGE + id,
    tasks: challengeTasks.map(task => task.id),
    dailyRecharge: [Gift.daily],
    seasonRecharge: [Gift.small, Gift.large],
    exchange: OFFERS.map(offer => offer.id),
    exchangeGroupID: CHALLENGE,
    clearItems: Object.values(Honour),
    icon: seasonPicture(id),
    info_word: 'season_challenge_info' as const,
  })),
)
