import { ONE_YUAN_OFFER } from '../../src/modules/activity_first_charge/offers'
import { ActivityDayPrizeTableData } from '../../src/staticdata/activityStages'
import { NewFirstRechargeGroupTableData, NewFirstRechargeTableData } from '../../src/staticdata/funds'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { FIRST_CHARGE, SECOND_CHARGE, THREE_TIERS } from '../events/firstPurchases'
import { heroCards } from '../heroes'
import { Chest, diamonds, Good, gold, rainbows } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { products } from '../shop'
import { heroes } from '../skeletons/heroes'

export const dayPrizes = rows(
  ActivityDayPrizeTableData,
  [
    {
      activityID: FIRST_CHARGE,
      days: [
        [heroCards('genie'), diamonds(60), gold(2000)],
        [diamonds(100), item(Good.pith, 10), gold(3000)],
        [diamonds(150), item(Chest.magic)],
      ],
    },
    {
      activityID: SECOND_CHARGE,
      days: [
        [heroCards('lion'), diamonds(300), gold(6000)],
        [diamonds(200), item(Good.pith, 10), rainbows(20)],
        [diamonds(300), item(Chest.legend)],
      ],
    },
  ].flatMap(({ activityID, days }) => days.map((prize, at) => ({ activityID, day: at + 1, prize }))),
)

/** What each tier costs, and brings on its three days. */
const tiers = [
  {
    money: 600,
    days: [
      [diamonds(60), gold(2000)],
      [diamonds(60), item(Good.pith, 5)],
      [item(Chest.golden), diamonds(60)],
    ],
  },
  {
    money: 3000,
    days: [
      [diamonds(300), heroCards('king'), gold(6000)],
      [diamonds(200), item(Good.pith, 10)],
      [item(Chest.diamond), diamonds(200)],
    ],
  },
  {
    money: 6800,
    days: [
      [diamonds(680), heroCards('dragon'), rainbows(30)],
      [diamonds(400), heroCards('dragon'), item(Good.pith, 20)],
      [item(Chest.diamond, 3), diamonds(400), gold(20_000)],
    ],
  },
]
const offers = [
  ...tiers.map(({ money }, at) => ({ money, groupID: [at + 1] })),
  { money: 8800, groupID: [1, 2, 3] },
].map((offer, at) => ({ ...offer, id: THREE_TIERS + at + 1, rechargeType: at + 1 }))

export const tierOffers = rows(
  NewFirstRechargeGroupTableData,
  offers.map(({ id, groupID, rechargeType }) => ({
    activityID: THREE_TIERS,
    rechargeID: id,
    groupID,
    rechargeType,
  })),
)

export const tierPrizes = rows(
  NewFirstRechargeTableData,
  tiers.flatMap(({ days }, at) =>
    days.map((prize, condRechargeTime) => ({
      index: 10 * (at + 1) + condRechargeTime,
      groupID: at + 1,
      activityID: THREE_TIERS,
      condRechargeTime,
      prize,
    })),
  ),
)

export const sold = products([
  { id: FIRST_CHARGE, money: 600, name: 'event_11' },
  { id: SECOND_CHARGE, money: 3000, name: 'event_12' },
  ...offers.map(({ id, money }) => ({ id, money, name: 'event_51002' as const })),
  {
    id: ONE_YUAN_OFFER,
    money: 100,
    name: 'one_yuan_title',
    limitMaxNum: 1,
    prize: [
      gold(3000),
      diamonds(60),
      heroCards('wizard', 20),
      heroCards('king'),
      heroCards('ninja', 20),
      item(Good.pith, 10),
      item(Good.adTicket, 3),
    ],
  },
])

/** The heroes who stand on these pages, and in the notice of the hero road. */
export const figures = rows(
  CSVBoneTableData,
  [
    [settings.first_charge_plosion_person.value, 105],
    [settings.first_charge_demon_eyes.value, 111],
    [settings.new_player_task_pop_animontionID.value, 101],
  ].map(([id, heroId]) => {
    const [name] = Object.entries(heroes).find(([, look]) => look.id === heroId)!
    return { id, skUrl: `bone/${name}.json#tower_idle` }
  }),
)
