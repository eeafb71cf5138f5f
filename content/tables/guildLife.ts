/*
 * Defines what a guild offers its members from day to day: shop boxes and their random contents,
 * bargains, the boxes of a season and the feast. Shop boxes and draws are two tables joined by the
 * same box ids. The feast is spread over rules, starting times, tables and prizes, and its rules
 * name two of the mails defined here. Everything is plain data computed at load, with prizes that
 * mostly grow with the position in a list.
 */
import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import { FEAST_RULES } from '../../src/modules/game_union/union_feast/feastRules'
import { ActivityCommonInfoTableData } from '../../src/staticdata/activities'
import {
  SociatyBargainirgTableData,
  SociatyBoxTableData,
  SociatyDinnerCommonTableData,
  SociatyDinnerPrizeTableData,
  SociatyDinnerTableData,
  SociatyDinnerTimeTableData,
  SociatyShopBoxTableData,
} from '../../src/staticdata/guild'
import { ItemChooseBoxTableData } from '../../src/staticdata/items'
import { MailTableData } from '../../src/staticdata/player'
import { chests, GOLDEN_KEY } from '../chests'
import { feastTiers, feastTitle, guildPicture, REMOVAL_MAIL, ShopBox } from '../guild'
import { allHeroes } from '../heroes'
import { diamonds, gold, rainbows } from '../prizes'
import { randomBox } from '../randomBox'
import { item, rows } from '../rows'
import type { WordKey } from '../words'

const coins = (count: number) => item(GUILD_COIN, count)

// The shop.

/** Cards of any hero of a quality; together they have this weight. */
function cards(quality: number, count: number, weight: number) {
  // Kept in a variable because its length also divides the weight. If no hero has the quality, the
  // result is an empty list and nothing is divided.
  const heroes = allHeroes.filter(hero => hero.quality === quality)
  // Rounding up keeps every weight whole and above zero, but the sum may pass the given weight:
  // 400 shared by 7 heroes gives 58 each, 406 together.
  return heroes.map(({ id }) => [item(id, count), Math.ceil(weight / heroes.length)] as const)
}

/**
 * Larger boxes carry more luck for each coin: 2 for 30, 8 for 100 and 25 for 280.
 */
export const shopBoxes = rows(SociatyShopBoxTableData, [
  { id: ShopBox.small, luckyValue: 2, cost: [coins(30)] },
  { id: ShopBox.large, luckyValue: 8, cost: [coins(100)] },
  { id: ShopBox.grand, luckyValue: 25, cost: [coins(280)] },
])

/**
 * Every ShopBox id above needs a draw here. The weights of each box are chosen to add up to 1000,
 * apart from the rounding in cards, so they read as tenths of a percent. When one entry is raised,
 * lower another to keep that.
 */
export const shopDraws = rows(ItemChooseBoxTableData, [
  randomBox(ShopBox.small, [[gold(600), 400], [diamonds(5), 200], ...cards(2, 3, 400)]),
  randomBox(ShopBox.large, [[gold(2000), 300], [diamonds(20), 200], ...cards(3, 2, 450), ...cards(4, 1, 50)]),
  randomBox(ShopBox.grand, [[diamonds(100), 250], ...cards(3, 9, 550), ...cards(4, 1, 200)]),
])

// The bargain.

export const bargains = rows(
  SociatyBargainirgTableData,
  [
    [item(chests.golden.id), gold(5000), coins(100)],
    [item(GOLDEN_KEY, 2), gold(3000), rainbows(10)],
    [item(chests.magic.id), coins(150)],
  ].map((prize, at) => ({
    id: at + 1,
    prize,
    cost: [diamonds(500)],
    minCost: [diamonds(200)],
    proportion: [350, 200],
  })),
)

// The boxes of a season: the medals and the guild level that each needs.

const BOXES = [
  [100, 1],
  [300, 1],
  [600, 1],
  [1000, 2],
  [1500, 2],
  [2200, 3],
  [3000, 3],
  [4000, 4],
  [5200, 4],
  [6500, 5],
  [8000, 6],
]

/**
 * Even positions pay gold and odd ones diamonds, beside coins that grow by 20 a box: the first box
 * gives 40 coins and 1000 gold, the second 60 coins and 15 diamonds. The greetings repeat after
 * three boxes, so only the keys ending in 0, 1 and 2 are needed.
 */
export const gradeBoxes = rows(
  SociatyBoxTableData,
  BOXES.map(([condMedal, condLevel], at) => ({
    id: at + 1,
    condGrade: 1,
    condGradeSub: 1,
    condMedal,
    condLevel,
    prize: [coins(40 + 20 * at), at % 2 ? diamonds(10 + 5 * at) : gold(1000 + 500 * at)],
    random_default: [
      {
        default_sign_1: 'union_box_keeper',
        default_sign_2: `union_box_greeting_${at % 3}`,
        default_headID: 1003,
      },
    ],
  })),
)

// The feast.

const FeastMail = { table: 831001, value: 831002 } as const

/**
 * The feast's two ids must match those in feastRules, hence the shared constant. The removal mail
 * takes its id from the guild's content instead.
 */
export const mails = rows(MailTableData, [
  {
    id: REMOVAL_MAIL,
    title: 'union_removal_mail_title',
    fromName: 'union_box_keeper',
    msg: 'union_removal_mail_msg',
  },
  {
    id: FeastMail.table,
    title: 'union_feast_mail_title',
    fromName: 'union_box_keeper',
    msg: 'union_feast_mail_msg',
  },
  {
    id: FeastMail.value,
    title: 'union_feast_value_mail_title',
    fromName: 'union_box_keeper',
    msg: 'union_feast_value_mail_msg',
  },
])

/**
 * A single row holds for all feasts, and it lists all seven days of the week, so no day is closed.
 */
export const feastRules = rows(SociatyDinnerCommonTableData, [
  {
    id: 1,
    openWeekDay: [1, 2, 3, 4, 5, 6, 7],
    lastTime: 16 * 3600,
    createEndTime: 120,
    gatherTime: 30,
    dinnerTime: 60,
    rewardTimes: 3,
    maxTableCount: 5,
    dinnerMailId: FeastMail.table,
    dinnerValueMailId: FeastMail.value,
  },
])

/**
 * The first time in the list is the default, and ids follow the order too. Putting an earlier hour
 * in front would therefore change the default and renumber the rest.
 */
export const feastTimes = rows(
  SociatyDinnerTimeTableData,
  [
    [8, 0],
    [10, 0],
    [12, 30],
    [18, 0],
    [19, 30],
    [20, 30],
  ].map(([hour, minute], at) => ({ id: at + 1, hour, minute, isDefault: Number(at === 0) })),
)

/**
 * The ids are written out, since title and both pictures are derived from them. A new kind needs
 * its word and two pictures under the same number.
 */
export const feastTables = rows(
  SociatyDinnerTableData,
  [
    { id: 1, seats: 3, addition: 500, cost: [gold(500)], drops: [coins(20)] },
    { id: 2, seats: 4, addition: 1500, cost: [diamonds(30)], drops: [coins(40), gold(800)] },
    { id: 3, seats: 5, addition: 3000, cost: [diamonds(100)], drops: [coins(80), gold(2000)] },
  ].map(kind => ({
    ...kind,
    title: `union_feast_kind_${kind.id}`,
    icon_small: guildPicture('dish', kind.id),
    icon_big: guildPicture('table', kind.id),
  })),
)

/**
 * The id comes from feastTiers, while picture and title go by position. Diamonds start at the
 * third tier, which pays 60 coins, 1500 gold and 10 diamonds. Only the last tier uses the word for
 * the top, so a tier appended later takes that over.
 */
export const feastPrizes = rows(
  SociatyDinnerPrizeTableData,
  feastTiers.map(([id], at) => ({
    id,
    prize: [coins(20 + 20 * at), gold(500 + 500 * at), ...(at > 1 ? [diamonds(5 * at)] : [])],
    icon: guildPicture('tier', at + 1),
    title: feastTitle(at + 1),
    showNum: (at === feastTiers.length - 1 ? 'union_feast_tier_top' : 'union_feast_tier') as WordKey,
  })),
)

/**
 * Shows the same dish pictures as the three kinds of table.
 */
export const feastHelp = rows(ActivityCommonInfoTableData, [
  {
    id: FEAST_RULES,
    activityInfo: [
      'union_feast_word_info_rule',
      'union_feast_word_addition_info',
      'union_feast_help_rewards',
    ],
    activityIconUrl: [1, 2, 3].map(kind => guildPicture('dish', kind)),
  },
])
