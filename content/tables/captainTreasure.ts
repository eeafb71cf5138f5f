import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ActivityRandomPrizeTableData } from '../../src/staticdata/activityRecharges'
import { drops } from '../drops'
import { CAPTAIN_TREASURE } from '../events/captainTreasure'
import { itemIcon } from '../items'
import { diamonds } from '../prizes'
import { rows } from '../rows'

/** Each chest gives back more than was put in. `spent` opens it, in hundredths. */
const chests = [
  { spent: 0, stake: 30, least: 40, most: 80 },
  { spent: 600, stake: 100, least: 130, most: 220 },
  { spent: 3000, stake: 300, least: 380, most: 600 },
  { spent: 6800, stake: 800, least: 1000, most: 1600 },
].map((chest, at) => ({ ...chest, id: 754001 + at }))

export const chestRows = rows(
  ActivityRandomPrizeTableData,
  chests.map(({ id, spent, stake, most }, at) => ({
    activityID: CAPTAIN_TREASURE,
    prizeNum: at + 1,
    condRechargeNum: spent,
    CondRechargeLastNum: chests[at - 1]?.spent ?? 0,
    cost: [diamonds(stake)],
    prizeID: id,
    maxItemCount: most,
    maxItemIcon: itemIcon(ItemId.diamond),
  })),
)

export const prizes = drops(
  chests.map(({ id, least, most }) => ({
    id,
    pool: [{ weight: 1, gives: diamonds(least), upTo: most }],
  })),
)
