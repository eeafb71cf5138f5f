/*
 * Connects the event to the rest of the client: its page, prizes and entrance, the midnight
 * refresh and the server's replies. The handlers draw nothing themselves; they pass replies to the
 * store or alter a position through it, and the store's GUESS_CHANGE tells of the change.
 */
import { SceneControl } from '@/common/scene/SceneControl'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { isRefused, rewarded } from '@/modules/panels/replies'
import { RecieveActivity } from '@/modules/protocol/activity'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { guessScenes } from './scenes'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'

const GUESS_REFUSALS = {
  1: 'ErrorCode_MatchGuessing_TimeOut',
  2: 'ErrorCode_MatchGuessing_GuessTimeOut',
  3: 'ErrorCode_MatchGuessing_ParamErr',
  4: 'ErrorCode_MatchGuessing_ShortOfItem',
  5: 'ErrorCode_MatchGuessing_Finished',
} as const
/** These say that the client's picture of the knockout is out of date. */
const OUTDATED = [1, 2, 5]

const COLLECT_REFUSALS = {
  1: 'ErrorCode_MatchGuessing_ReceiveReward_TimeOut',
  2: 'ErrorCode_MatchGuessing_ReceiveReward_ReceiveTimeOut',
  3: 'ErrorCode_MatchGuessing_ReceiveReward_NotFinish',
  4: 'ErrorCode_MatchGuessing_ReceiveReward_ParamErr',
  5: 'ErrorCode_MatchGuessing_ReceiveReward_NotGuess',
  6: 'ErrorCode_MatchGuessing_ReceiveReward_Received',
} as const

export function plugIn(): void {
  const store = VoActivityMatchGuessControl.getInstance()
  addEvent(EventType.matchGuess, {
    // Imported on demand, so the page's code is loaded only once the page is asked for.
    page: async () => (await import('./MatchGuessMainControl')).MatchGuessMainControl,
    sync: ({ m_atyID }) => store.requestMatchGuessingSyncData(m_atyID),
    wanted: () => store.serverdata,
    prizes: () => [...store.duePrizes, ...store.dueTickets],
    entrance: EntranceId.matchGuess,
    changes: [[store, 'GUESS_CHANGE']],
  })

  // The server's midnight, with which a new event begins, may come a little before ours.
  ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', store, store.comeBy)

  RecieveActivity.handle({
    __sc__p_activity_matchguessing_syncdata: reply => store.receiveMatchGuessingSyncData(reply),
    __sc__p_actiivty_matchguess(reply) {
      // Comes before the checks, so the dialog closes on a refusal as well as on success.
      SceneControl.getInstance().popSceneByID(guessScenes.support.id)
      // Has to stand before the return for refusals, or the stale data would stay. Code 4, too few
      // tickets, asks for no new data.
      if (OUTDATED.includes(reply.errCode)) store.requestMatchGuessingSyncData(reply.activityID)
      if (isRefused(reply, GUESS_REFUSALS)) return
      store.change(reply.posID, position => {
        // The reply is added to the stake, not put in its place: 20 held and 10 in the reply make
        // 30.
        position.guessingNum += reply.guessingNum
      })
    },
    __sc__p_actiivty_matchguessing_receivereward: rewarded({
      refusals: COLLECT_REFUSALS,
      first: ({ posID }) =>
        store.change(posID, position => {
          position.isCollected = true
        }),
    }),
  })
}
