import { INVITE_SHARE, ReturnTasks } from '../../src/modules/activity_old_friends/sides'
import { ExtraType } from '../../src/modules/recharge/products'
import {
  OldFriendActiveInviteTableData,
  OldFriendActiveSumActivityTableData,
  OldFriendBackActivityTableData,
  OldFriendBackRechargeTableData,
  OldFriendBackSignTableData,
  ShareImgTableData,
} from '../../src/staticdata/events'
import { drops } from '../drops'
import { festivalTask } from '../festivalTasks'
import { REUNION_HEART } from '../oldFriends'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { share } from '../shares'
import { products } from '../shop'
import { tasks } from '../tasks'

const hearts = (count: number) => item(REUNION_HEART, count)
const [MONTH_CARD, LUXURY_CARD] = [856001, 856002]

export const presents = drops([
  { id: settings.return_player_bound_reward.value, sure: [diamonds(100), gold(3000), stones(20)] },
  { id: settings.active_olayer_share_reward.value, sure: [diamonds(30), gold(1000)] },
])

// --- the active player ---

export const shareImage = rows(ShareImgTableData, [share(INVITE_SHARE, 'reunion', 'old_friends_share_title')])

export const inviteGifts = rows(OldFriendActiveInviteTableData, [
  { id: 1, prize: [diamonds(60), gold(1000)] },
  { id: 3, prize: [diamonds(150), rainbows(10)] },
  { id: 5, prize: [diamonds(300), item(Chest.golden)] },
])

export const activityGifts = rows(OldFriendActiveSumActivityTableData, [
  { id: 1, score: 100, prize: [gold(800)] },
  { id: 2, score: 400, prize: [gold(1500), stones(10)] },
  { id: 3, score: 1000, prize: [diamonds(120), stones(20)] },
  { id: 4, score: 2000, prize: [diamonds(200), rainbows(20)] },
])

// --- the returning player ---

export const signDays = rows(
  OldFriendBackSignTableData,
  [gold(2000), diamonds(50), stones(30), rainbows(10), gold(5000), diamonds(120), item(Chest.magic)].map(
    (prize, at) => ({ id: at + 1, prize: [prize] }),
  ),
)

export const returnGifts = rows(
  OldFriendBackActivityTableData,
  [gold(2000), diamonds(80), rainbows(30), item(Chest.magic)].map((prize, at) => ({
    id: at + 1,
    cost: [hearts(40 * at + 20)],
    prize: [prize],
  })),
)

export const cheaperCards = products([
  {
    id: MONTH_CARD,
    money: 1800,
    name: 'mall_card_month',
    extraType: ExtraType.monthCard,
    prize: [diamonds(300)],
  },
  {
    id: LUXURY_CARD,
    money: 4000,
    name: 'mall_card_luxury',
    extraType: ExtraType.luxuryMonthCard,
    prize: [diamonds(680)],
  },
])

export const cheaperCardLimits = rows(
  OldFriendBackRechargeTableData,
  [MONTH_CARD, LUXURY_CARD].map(rechargeID => ({ round: 1, rechargeID, rechargeNum: 1 })),
)

export const [returnTasks, returnTaskPrizes] = tasks([
  ...[
    festivalTask(856001, 'fight', 1, hearts(20), gold(500)),
    festivalTask(856002, 'win', 5, hearts(30), gold(1000)),
    festivalTask(856003, 'cooperate', 3, hearts(30), gold(1000)),
    festivalTask(856004, 'collect', 30, hearts(30), diamonds(20)),
    festivalTask(856005, 'open', 3, hearts(30), diamonds(20)),
    festivalTask(856006, 'duel', 1, hearts(30), gold(1000)),
  ].map(task => ({ ...task, clientType: ReturnTasks.gifts })),
  {
    id: 856010,
    clientType: ReturnTasks.cards,
    counts: { deed: 'reachedCheaperCards' },
    finishCount: 2,
    prize: [rainbows(20), item(Chest.golden)],
    info: 'old_friends_both_cards',
    info2: 'old_friends_both_cards_info',
  },
])
