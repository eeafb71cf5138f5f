import { panelOnDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { passLevels, passPrizeState, TRACKS } from './gatepass/passPrizes'
import { TRACK_PRIZES } from './mythicRules'
import { VOMythicPlusControl } from './vos/VOMythicPlusControl'
import type { VOMythicPlusSyncData } from './vos/VOMythicPlusSyncData'

const openCard = panelOnDemand(
  () => import('./privilege/MythicPlusPrivilegeControl'),
  'MythicPlusPrivilegeControl',
)
const openPass = panelOnDemand(
  () => import('./gatepass/MythicPlusGatePassControl'),
  'MythicPlusGatePassControl',
)

const ofCard = ({ lifeCard, dailyLifeCardReceived, seasonTableData }: VOMythicPlusSyncData) =>
  (lifeCard && !dailyLifeCardReceived && seasonTableData?.lifeCardDailyPrize) || []

/** Nobody is led to the pass of a mode that they can't enter. */
function ofPass(data: VOMythicPlusSyncData): Drop[] {
  if (!VOMythicPlusControl.getInstance().checkCanEnter()) return []
  return passLevels().flatMap(level =>
    TRACKS.flatMap(track => (passPrizeState(data, level.id, track) === 1 ? level[TRACK_PRIZES[track]] : [])),
  )
}

/** Where the mode's prizes are hidden, they come by mail. */
function dueBy(prizesOf: (data: VOMythicPlusSyncData) => readonly Drop[]): readonly Drop[] {
  const { mythicPlusData } = VOMythicPlusControl.getInstance()
  return mythicPlusData && !PageGlobals.getIOSShieldingRecharge() ? prizesOf(mythicPlusData) : []
}

export const plugIn = (): void =>
  void prizePlaces.push(
    {
      prizes: () => dueBy(ofCard),
      open: openCard,
    },
    {
      prizes: () => dueBy(ofPass),
      open: openPass,
    },
  )
