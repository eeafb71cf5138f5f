import {
  ActivityBlindBoxPrizeClientTableData,
  ActivityBlindBoxTableData,
} from '../../src/staticdata/activityDraws'
import { ActivityLayerPosLuckDrawChooseBoxTableData } from '../../src/staticdata/activityLayers'
import { MailTableData } from '../../src/staticdata/player'
import { ELF_MAGIC, FIGURE_MAIL, figures, GOLDEN_APPLE, series } from '../blindBox'
import { BOX_SHARD, FIRST_STAR, LUCKY_STAR, luckyCoins, STARS_PER_BOX, WISH_STAR } from '../events/luckyStar'
import { newHeroes } from '../events/newHero'
import { FIRST_TRAIN, shells, TRAIN } from '../events/train'
import { heroCards } from '../heroes'
import { itemIcon } from '../items'
import { type Floor, layerBoards } from '../layerBoards'
import { coopCards, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'

/** Fifteen stars on each floor. */
const starFloors = [
  [heroCards('vampire', 3)],
  [heroCards('rabbit', 5), rainbows(30)],
  [heroCards('genie'), heroCards('robot', 5), rainbows(50)],
].map(
  (grand, at): Floor => ({
    name: `lucky_star_floor_${(at + 1) as 1 | 2 | 3}`,
    cost: luckyCoins(at + 1),
    grand,
    others: [
      [item(WISH_STAR, at + 1), 3],
      [item(BOX_SHARD, at + 1), 3],
      [diamonds(15 * (at + 1)), 2],
      [stones(5 * (at + 1)), 2],
      [gold(300 * (at + 1)), 5 - grand.length],
    ],
  }),
)

/** Twelve crates in each wagon. */
const wagons = [
  [heroCards('ninja', 3)],
  [heroCards('robot', 4)],
  [heroCards('rabbit', 8), rainbows(30)],
  [heroCards('lion'), rainbows(60)],
].map(
  (grand, at): Floor => ({
    name: `train_wagon_${(at + 1) as 1 | 2 | 3 | 4}`,
    likelier: true,
    cost: shells(at < 2 ? 1 : 2),
    grand,
    others: [
      [diamonds(10 * (at + 2)), 2],
      [stones(5 * (at + 1)), 3],
      [coopCards(1), 2],
      [gold(250 * (at + 1)), 5 - grand.length],
    ],
  }),
)

const [, boxCoin, boxPrice] = settings.open_blindbox_cost.value.split(',').map(Number)

/** Nine boxes on a shelf. */
const shelfWith = ({ id }: { id: number }, at: number): Floor => ({
  cost: item(boxCoin, boxPrice),
  grand: [item(id)],
  others: [
    [diamonds(10 * (at + 1)), 2],
    [item(ELF_MAGIC, 20 * (at + 1)), 3],
    [item(GOLDEN_APPLE, at + 1), 1],
    [gold(300 * (at + 1)), 2],
  ],
})

export const [floorRows, floorPrizes] = layerBoards({
  [LUCKY_STAR]: starFloors,
  [FIRST_STAR]: starFloors.slice(0, 2),
  [TRAIN]: wagons,
  [FIRST_TRAIN]: wagons.slice(0, 3),
  ...Object.fromEntries(series.map(({ id, figures }) => [id, figures.map(shelfWith)])),
})

export const starBoxes = rows(ActivityLayerPosLuckDrawChooseBoxTableData, [
  {
    id: LUCKY_STAR,
    cost: [item(WISH_STAR, STARS_PER_BOX[LUCKY_STAR])],
    heroQuality: [4],
    excludeItems: newHeroes,
    extChoise: [rainbows(60)],
  },
  {
    id: FIRST_STAR,
    cost: [item(WISH_STAR, STARS_PER_BOX[FIRST_STAR])],
    heroQuality: [3],
    extChoise: [diamonds(150)],
  },
])

export const blindBoxes = rows(
  ActivityBlindBoxTableData,
  series.map(({ id }, at) => ({ activityId: id, position: at + 1 })),
)

/** A figure is shown under the id of its item. */
export const figureRows = rows(
  ActivityBlindBoxPrizeClientTableData,
  figures.map(({ id, name }) => ({ showID: id, figureName: name, figureIcon: itemIcon(id) })),
)

export const figureMails = rows(MailTableData, [
  {
    id: FIGURE_MAIL,
    title: 'blind_box_mail_title',
    fromName: 'mail_from_keeper',
    msg: 'blind_box_mail_msg',
    isKeepsake: true,
  },
])
