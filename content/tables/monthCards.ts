import { DropType } from '../../src/modules/item_datas/itemKinds'
import { ExtraType } from '../../src/modules/recharge/products'
import { BOTH_CARDS_TASK, CardType } from '../../src/modules/task/new_monthcard/cards'
import { MonthCardPrivilegeTableData } from '../../src/staticdata/shop'
import { drops } from '../drops'
import { MONTH_CARD_DIAMONDS, OFFER_GROUP, Shop } from '../mall'
import { Chest, diamonds, Good, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { products } from '../shop'
import { tasks } from '../tasks'

export const cards = products([
  { id: 814501, money: 1200, name: 'mall_card_week', extraType: ExtraType.weeksCard, prize: [diamonds(120)] },
  {
    id: 814502,
    money: 3000,
    name: 'mall_card_month',
    extraType: ExtraType.monthCard,
    prize: [diamonds(MONTH_CARD_DIAMONDS)],
  },
  {
    id: 814503,
    money: 6800,
    name: 'mall_card_luxury',
    extraType: ExtraType.luxuryMonthCard,
    prize: [diamonds(680)],
  },
  {
    id: 814504,
    money: 12_800,
    name: 'mall_card_lifetime',
    extraType: ExtraType.lifeTimeCard,
    limitMaxNum: 1,
    prize: [diamonds(1280), item(Good.gemTicket, 10)],
  },
  {
    id: 814505,
    money: 600,
    name: 'mall_card_vip',
    extraType: ExtraType.vipCard,
    limitMaxNum: 1,
    prize: [diamonds(100), item(Chest.golden), rainbows(6)],
  },
])

export const dailyPrizes = drops([
  { id: settings.privilege_month_card_prizeid.value, sure: [diamonds(30), gold(200)] },
  { id: settings.privilege_luxury_month_card_prizeid.value, sure: [diamonds(70), rainbows(5)] },
])

export const privileges = rows(MonthCardPrivilegeTableData, [
  {
    monthCardType: CardType.ordinary,
    battleWinAddScore: [{ dropType: DropType.score, dropID: 0, dropNum: 5 }],
    battleWinAddScoreNum: 5,
  },
  {
    monthCardType: CardType.luxury,
    cooperationGivePrizeNum: 2,
    randShopType: [Shop.daily, Shop.rainbow],
    randShopAddRefreshNum: 2,
    randRechargeGroupID: [OFFER_GROUP],
    randRechargeAddRefreshNum: 2,
    mysticRealmDailyPowerBuyNum: 1,
  },
  { monthCardType: CardType.lifetime, legendGemOpen: 1 },
])

export const [bothCardsTask, bothCardsPrize] = tasks([
  {
    id: 814501,
    showType: BOTH_CARDS_TASK,
    counts: { deed: 'heldBothCards' },
    finishCount: 1,
    prize: [item(Chest.magic), diamonds(200)],
    info: 'mall_card_both_info',
  },
])
