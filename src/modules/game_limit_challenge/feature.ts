/*
 * Plugs the limit challenge into the shared systems: the list of modes, the match hooks and the
 * protocol replies. All of them work on the one store, which the sync reply fills and the cards,
 * prizes and match hooks read.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { runFacts } from '@/modules/playassemble/factIcons'
import { duePrizesOf } from '@/modules/playassemble/steps'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { configOf, VoLimitChallengeControl } from './VoLimitChallengeControl'

export function plugIn(): void {
  const store = VoLimitChallengeControl.getInstance()
  addMode(EntryGroup.limitChallenge, {
    store,
    prizes: ({ m_atyID }) => duePrizesOf(store.stepsOf(m_atyID)),
    // The import runs when the page is asked for, so plugging in doesn't load its code.
    page: async () => (await import('./LimitChallengeMainControl')).LimitChallengeMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_synclimitchallengedata({ activityID: m_atyID }),
    card: ({ m_atyID }) => ({ facts: runFacts(store.getData(m_atyID), configOf(m_atyID)?.limitFailNum) }),
  })
  // The hooks are functions, so currentID is read when a match asks and not once at plug-in.
  matchHooks.params[TypeMatching.MATCH_TYPE_LIMIT_CHALLENGE] = () => [store.currentID]
  matchHooks.heroes[TypeMatching.MATCH_TYPE_LIMIT_CHALLENGE] = () =>
    store.getData(store.currentID).heroMap.values
  // Here the ID comes from the match data, not from the store's current activity.
  matchHooks.setup[FightType.limitChallenge] = () => ({
    sceneBuffs: configOf(VOGameMatchControl.getInstance().getActivityID())?.sceneBuff,
  })

  // A sync reply with an error code is dropped, so the data stored before stays as it was.
  RecieveActivity.handle({
    __sc__p_activity_synclimitchallengedata(reply) {
      if (!reply.errorcode) store.put(reply.activityID, reply)
    },
    __sc__p_activity_joinlimitchallenge: confirmed(),
    __sc__p_activity_receivelimitchallengeprize: rewarded(),
    __sc__p_activity_resetlimitchallengefailnum: confirmed(),
  })
}
