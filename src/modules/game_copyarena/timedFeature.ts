/*
 * Registers the copy arena as a mode whose card also tells when the day's battles are used up.
 * `isDayOver` serves both the card's line and `hasBattle`, so the two agree. Data is requested
 * through `sync`, the reply is put into the store, and card, checks and match hooks read it from
 * there.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { hint } from '@/modules/hint/hint'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { runFacts } from '@/modules/playassemble/factIcons'
import { isRunOver } from '@/modules/playassemble/lives'
import type { ModeCard } from '@/modules/playassemble/modes'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { ActivityMirrorArenaPrizeTableDataUtils as Prizes } from '@/modules/utils/matches'
import { VOCopyArenaControl } from './VOCopyArenaControl'

/** After the day's hours the page can still be looked at. */
function checkActivityGoingOn({ m_activityTableData: row }: VOActivityInfo): boolean {
  // Only the opening hour can refuse: with hours from 10 to 22, someone at 9 is turned away, while
  // someone at 23 still gets in to look.
  const hasBegun = !row.param4 || ServerTimeControl.getInstance().getHours() >= row.param2
  if (!hasBegun) hint('mirror_arena_text3', row.param2, row.param3)
  return hasBegun
}

/** The day's battles are all fought. */
const isDayOver = ({ m_atyID }: VOActivityInfo): boolean =>
  isRunOver(VOCopyArenaControl.getInstance().getData(m_atyID), Prizes.getMaxWinNum(m_atyID))

/**
 * Gives the card at most one line. Hours go first, even when the battles are used up; without
 * hours the line says that the day is over, or is missing while battles are left.
 */
function hoursLine(activity: VOActivityInfo): Pick<ModeCard, 'hours'> {
  const { param2: opens, param3: closes, param4: hasHours } = activity.m_activityTableData
  if (hasHours) return { hours: word('mirror_arena_text1', opens, closes) }
  // An empty object, spread into the card, leaves the `hours` key out.
  return isDayOver(activity) ? { hours: word('copy_day_over') } : {}
}

export function plugIn(): void {
  const store = VOCopyArenaControl.getInstance()
  const functions = NewOpenFunctionControl.getInstance()
  addMode(EntryGroup.copyArena, {
    store,
    // Asked of the stored record, so the answer changes once a new reply has been put.
    hasBattle: activity => !isDayOver(activity),
    page: async () => (await import('./CopyArenaMainControl')).CopyArenaMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_getmirrorarenadata({ activityID: m_atyID }),
    card: activity => ({
      facts: runFacts(store.getData(activity.m_atyID)),
      ...hoursLine(activity),
      lock: functions.checkOpen(FunctionId.copyArena)
        ? undefined
        : word('mirror_arena_text2', activity.m_activityTableData.condMaxScore),
    }),
    // `&&` keeps the order: the hint about hours can only come once the function itself is open.
    mayEnter: activity =>
      functions.checkIsOpenAndShowMsg(FunctionId.copyArena) && checkActivityGoingOn(activity),
  })
  // The activity is looked up at the time of the call, so the match gets the one that is current
  // then, and the heroes below come from the same activity's record.
  matchHooks.params[TypeMatching.MATCH_TYPE_COPY_ARENA] = () => [store.currentID]
  matchHooks.heroes[TypeMatching.MATCH_TYPE_COPY_ARENA] = () => store.getData(store.currentID).heroMap.values

  RecieveActivity.handle({
    __sc__p_activity_getmirrorarenadata(reply) {
      // On an error nothing is stored, so a failed request does not overwrite a good record.
      if (!reply.errorcode) store.put(reply.activityID, reply)
    },
  })
}
