/*
 * Adds the mode's four sources of unclaimed prizes to prizePlaces, each with the panel where they
 * can be taken. The prizes are given as functions, so they are worked out from the synced data at
 * the time of asking. dueBy stands before all four and gives an empty list while there is no data
 * or the prizes are hidden.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { ownedOf } from '@/modules/utils/owned'
import { limitOf, wares } from './exchange/wares'
import { passLevels, passPrizeState, TRACKS } from './gatepass/passPrizes'
import { TRACK_PRIZES } from './mythicRules'
import { VOMythicPlusControl } from './vos/VOMythicPlusControl'
import type { VOMythicPlusSyncData } from './vos/VOMythicPlusSyncData'

/**
 * The panel's module is imported dynamically, so this file can name the panel without a static
 * import of it.
 */
const openCard = panelOnDemand(
  () => import('./privilege/MythicPlusPrivilegeControl'),
  'MythicPlusPrivilegeControl',
)
const openPass = panelOnDemand(
  () => import('./gatepass/MythicPlusGatePassControl'),
  'MythicPlusGatePassControl',
)
const openTreasures = panelOnDemand(
  () => import('./treasure/MythicPlusTreasureControl'),
  'MythicPlusTreasureControl',
)
const openShop = panelOnDemand(
  () => import('./exchange/MythicPlusExchangeControl'),
  'MythicPlusExchangeControl',
)

/** Nobody is led to the pass of a mode that they can't enter. */
function ofPass(data: VOMythicPlusSyncData): Drop[] {
  if (!VOMythicPlusControl.getInstance().checkCanEnter()) return []
  // State 1 marks a prize that can be taken now; tracks in another state add nothing to the list.
  return passLevels().flatMap(level =>
    TRACKS.flatMap(track => (passPrizeState(data, level.id, track) === 1 ? level[TRACK_PRIZES[track]] : [])),
  )
}

/** The shards that change a key, for the mode's coins. */
function ofShop(data: VOMythicPlusSyncData): Drop[] {
  const shard = data.seasonTableData?.randCost[0]
  return wares().flatMap(ware => {
    const [coins] = ware.cost
    const [prize] = ware.prize
    // How often the ware can be bought: with 3 left, 250 coins and a price of 100 it is min(3, 2)
    // = 2, so a prize of 5 shards counts as 10. A ware without limits has an infinite left, and
    // the coins decide.
    const times = Math.min(limitOf(ware, data).left, Math.floor(ownedOf(coins) / coins.dropNum))
    return prize.dropID === shard?.dropID && ware.condLevel <= data.bestLevel
      ? { ...prize, dropNum: prize.dropNum * times }
      : []
  })
}

/** Where the mode's prizes are hidden, they come by mail. */
function dueBy(prizesOf: (data: VOMythicPlusSyncData) => readonly Drop[]): readonly Drop[] {
  const { mythicPlusData } = VOMythicPlusControl.getInstance()
  return mythicPlusData && !PageGlobals.getIOSShieldingRecharge() ? prizesOf(mythicPlusData) : []
}

export const plugIn = (): void =>
  void prizePlaces.push(
    {
      prizes: () => dueBy(data => data.dueCardPrizes),
      open: openCard,
    },
    {
      prizes: () => dueBy(data => data.dueTreasures),
      open: openTreasures,
    },
    {
      prizes: () => dueBy(ofPass),
      open: openPass,
    },
    {
      // Marked as a trade because these have to be paid for with coins, unlike the three sources
      // above.
      prizes: () => dueBy(ofShop),
      open: openShop,
      isTrade: true,
    },
  )
