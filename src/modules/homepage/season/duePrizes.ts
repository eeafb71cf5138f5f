/*
 * Adds the season's score prizes and the challenge's task prizes to the places where unclaimed
 * prizes are looked for. Both are functions over the stores, so they answer for the moment of
 * asking.
 */
import { isLedTo, prizePlaces } from '@/modules/item_datas/unclaimed'
import { duePrizesIn } from '@/modules/task/vo/VOTaskControl'
import { VOSeasonChallengeControl } from '../vos/VOSeasonChallengeControl'
import { VOSeasonControl } from '../vos/VOSeasonControl'
import { SeasonTask } from './seasonRules'
import { openSeason, openSeasonChallenge } from './seasonWays'

const untaken = () => VOSeasonControl.getInstance().untaken

function challengePrizes() {
  const store = VOSeasonChallengeControl.getInstance()
  const tasks = Object.values(SeasonTask).flatMap(showType => store.getVoSeasonChallengeTaskData(showType))
  // A closed challenge reports nothing, whatever its tasks hold.
  return store.isOpen ? duePrizesIn(tasks) : []
}

export const plugIn = (): void =>
  void prizePlaces.push(
    {
      prizes: () => untaken().flatMap(({ prize }) => prize),
      // Opens at the first stop whose prize is being led to, or without a stop if none matches.
      open: () => openSeason(untaken().find(({ prize }) => isLedTo(prize))),
    },
    { prizes: challengePrizes, open: openSeasonChallenge },
  )
