import { ItemId } from '../src/modules/item_datas/itemKinds'
import { DAY_SECONDS, HOUR_SECONDS } from '../src/utils/localDay'
import { partners } from './partners'
import { diamonds, rainbows } from './prizes'
import { item } from './rows'

export const PATROL_VIP = 109
/** The patrol finds something every so many seconds. */
export const PATROL_ROUND = 600

/** What the patrol brings, by the chest whose look each has. One comes every so many `rounds`. */
export const patrolBoxes = [
  { id: 610001, look: 'wooden', quality: 1, rounds: 3, score: 1, gold: 30, heroQuality: 1 },
  { id: 610002, look: 'silver', quality: 2, rounds: 16, score: 5, gold: 100, heroQuality: 2 },
  { id: 610003, look: 'golden', quality: 3, rounds: 48, score: 20, gold: 300, heroQuality: 3 },
] as const

/** The best of them may hold this partner in place of a hero. */
export const patrolPartner = { box: patrolBoxes[2].id, id: partners[0].id }

/** The farm's crops, under the ids of their seeds. */
export const crops = [
  {
    id: 610011,
    drawing: 'sheaf-of-rice',
    quality: 1,
    seconds: HOUR_SECONDS,
    most: 8,
    prize: item(ItemId.gold, 40),
  },
  {
    id: 610012,
    drawing: 'ear-of-corn',
    quality: 2,
    seconds: 2 * HOUR_SECONDS,
    most: 6,
    prize: item(ItemId.gold, 140),
  },
  { id: 610013, drawing: 'grapes', quality: 3, seconds: 6 * HOUR_SECONDS, most: 4, prize: diamonds(3) },
  {
    id: 610014,
    drawing: 'rainbow-clover',
    quality: 4,
    seconds: DAY_SECONDS,
    most: 2,
    prize: rainbows(3),
  },
]

/** So many seeds of a kind can wait to be planted. */
export const SPARE_SEEDS = 4

/** What the leases of the last two lands cost, in cents, and how many days they last; 0: for ever. */
export const leases = [5, 6].flatMap(land =>
  [
    { days: 7, money: 600 },
    { days: 30, money: 1800 },
    { days: 0, money: 6800 },
  ].map((lease, at) => ({ id: 810000 + 10 * land + at, land, ...lease })),
)
