/*
 * Hooks the win streak mode into the shared play, match and network layers. The server's sync
 * reply fills the store, and the callbacks given to addMode read it by activity id when they are
 * called, so they show the latest data. The match hooks are looked up by match type and by fight
 * type.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { runFacts } from '@/modules/playassemble/factIcons'
import { isRunOver } from '@/modules/playassemble/lives'
import { duePrizesOf } from '@/modules/playassemble/steps'
import {
  RecievetotalWinAwardActivity,
  SendtotalWinAwardActivity,
} from '@/modules/protocol/totalwinawardactivity'
import { ActivityTotalWinTableDataUtils } from '@/modules/utils/matches'
import { VoFightWinStreakControl } from './VoFightWinStreakControl'

/**
 * A prize reply with this code is dropped here; other replies, errors included, go on to the
 * shared reward handling.
 */
const SILENT_ERROR = 6

export function plugIn(): void {
  const store = VoFightWinStreakControl.getInstance()
  addMode(EntryGroup.winStreak, {
    store,
    prizes: ({ m_atyID }) => duePrizesOf(store.stepsOf(m_atyID)),
    // The last step's need is passed as the goal of the run, so the order of the steps matters.
    // Without steps the goal is 0.
    hasBattle: ({ m_atyID }) => !isRunOver(store.getData(m_atyID), store.stepsOf(m_atyID).at(-1)?.need ?? 0),
    page: async () => (await import('./WinStreakMainControl')).WinStreakMainControl,
    sync: ({ m_atyID }) =>
      SendtotalWinAwardActivity.__cs__p_activity_synctotalwindata({ activityID: m_atyID }),
    card: ({ m_atyID }) => ({ facts: runFacts(store.getData(m_atyID)) }),
  })
  matchHooks.params[TypeMatching.MATCH_TYPE_WIN_STREAK] = () => [store.currentID]
  matchHooks.setup[FightType.winStreak] = () => ({
    sceneBuffs: ActivityTotalWinTableDataUtils.getDataByActivityId(
      VOGameMatchControl.getInstance().getActivityID(),
    )?.sceneBuff,
  })

  RecievetotalWinAwardActivity.handle({
    __sc__p_activity_synctotalwindata(reply) {
      // A failed sync leaves the data already held in place.
      if (!reply.error) store.put(reply.activityid, reply)
    },
    __sc__p_activity_receivetotalwinprize(reply) {
      if (reply.error !== SILENT_ERROR) rewarded<typeof reply>()(reply)
    },
    __sc__p_activity_jointotalwin: confirmed(),
    __sc__p_activity_resettotalwinfailnum: confirmed(),
  })
}
