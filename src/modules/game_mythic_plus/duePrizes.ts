import { onDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { passLevels, passPrizeState, TRACKS } from './gatepass/passPrizes'
import { TRACK_PRIZES } from './mythicRules'
import { VOMythicPlusControl } from './vos/VOMythicPlusControl'
import type { VOMythicPlusSyncData } from './vos/VOMythicPlusSyncData'

const withCard = onDemand(() => import('./privilege/MythicPlusPrivilegeControl'))
const withPass = onDemand(() => import('./gatepass/MythicPlusGatePassControl'))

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
      open: () =>
        withCard(({ MythicPlusPrivilegeControl }) =>
          MythicPlusPrivilegeControl.getInstance().scene.showScene(),
        ),
    },
    {
      prizes: () => dueBy(ofPass),
      open: () =>
        withPass(({ MythicPlusGatePassControl }) =>
          MythicPlusGatePassControl.getInstance().scene.showScene(),
        ),
    },
  )
