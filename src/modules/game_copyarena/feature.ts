/*
 * Registers the copy arena as a mode: its card, its page, the request for its data and the checks
 * before entering. The server's reply goes into the store, from which the card, the battle check
 * and the match hooks read. The page's code is imported only when `page` is called.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { hint } from '@/modules/hint/hint'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { runFacts } from '@/modules/playassemble/factIcons'
import { isRunOver } from '@/modules/playassemble/lives'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { ActivityMirrorArenaPrizeTableDataUtils as Prizes } from '@/modules/utils/matches'
import { VOCopyArenaControl } from './VOCopyArenaControl'

const FUNCTION = 1013

/** After the day's hours the page can still be looked at. */
function checkActivityGoingOn({ m_activityTableData: row }: VOActivityInfo): boolean {
  // Without `param4` there are no hours to keep. With it and `param2` at 10, 9 o'clock is refused
  // and 10 passes; `param3` appears in the text only.
  const hasBegun = !row.param4 || ServerTimeControl.getInstance().getHours() >= row.param2
  if (!hasBegun) hint('mirror_arena_text3', row.param2, row.param3)
  return hasBegun
}

export function plugIn(): void {
  const store = VOCopyArenaControl.getInstance()
  const functions = NewOpenFunctionControl.getInstance()
  addMode(EntryGroup.copyArena, {
    store,
    hasBattle: ({ m_atyID }) => !isRunOver(store.getData(m_atyID), Prizes.getMaxWinNum(m_atyID)),
    page: async () => (await import('./CopyArenaMainControl')).CopyArenaMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_getmirrorarenadata({ activityID: m_atyID }),
    // Spreading a falsy `param4` adds no key, so a card without hours has no `hours` at all.
    card: ({ m_atyID, m_activityTableData: row }) => ({
      facts: runFacts(store.getData(m_atyID)),
      ...(row.param4 && { hours: word('mirror_arena_text1', row.param2, row.param3) }),
      lock: functions.checkOpen(FUNCTION) ? undefined : word('mirror_arena_text2', row.condMaxScore),
    }),
    // The function's lock is checked first, so a player who is locked out gets no hint about
    // hours.
    mayEnter: activity => functions.checkIsOpenAndShowMsg(FUNCTION) && checkActivityGoingOn(activity),
  })
  // Both hooks are functions, so they read `currentID` when called and not when the feature is
  // plugged in.
  matchHooks.params[TypeMatching.MATCH_TYPE_COPY_ARENA] = () => [store.currentID]
  matchHooks.heroes[TypeMatching.MATCH_TYPE_COPY_ARENA] = () => store.getData(store.currentID).heroMap.values

  RecieveActivity.handle({
    __sc__p_activity_getmirrorarenadata(reply) {
      // A reply with an error code is dropped, and the record from before stays.
      if (!reply.errorcode) store.put(reply.activityID, reply)
    },
  })
}
