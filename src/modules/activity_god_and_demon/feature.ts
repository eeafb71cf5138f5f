/*
 * Connects the event with the hub, the prizes, the matching and the server's replies. Entering is
 * a loop through enter: a missing record is requested, the sync reply stores it and calls enter
 * again, a confirmed sign-up does the same, and the last round opens the event. A hint or a
 * refusal ends the loop early.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { addPrizes } from '@/modules/activitys/events'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { clientTypesOf, EntryGroup } from '@/modules/playassemble/entryGroups'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { cardOf, enter, lacks } from './entrance'
import { battleHours } from './godRules'
import { godTaskPrizes } from './task/godTasks'
import { godRowOf, VoActivityGodAndDemonControl } from './vos/VoActivityGodAndDemonControl'

/**
 * The task page's code is loaded when its prizes are first to be shown.
 */
const withTasks = onDemand(() => import('./task/GodVSDemonTaskControl'))
const store = VoActivityGodAndDemonControl.getInstance

/**
 * Resumes with the store's current activity, not with the id of the reply. Without a current one
 * nothing happens.
 */
function goOnEntering(): void {
  const { curActivity } = store()
  if (curActivity) enter(curActivity)
}

export function plugIn(): void {
  addMode(EntryGroup.godVsDemon, {
    store: store(),
    page: async () => (await import('./GodVsDemonMainControl')).GodVsDemonMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_godvsdemon_syncdata({ activityID: m_atyID }),
    hours: ({ m_atyID }) => battleHours(godRowOf(m_atyID)),
    lacks,
    card: cardOf,
    enter,
  })
  for (const clientType of clientTypesOf(EntryGroup.godVsDemon))
    addPrizes(clientType, godTaskPrizes, activity =>
      withTasks(({ GodVSDemonTaskControl }) => GodVSDemonTaskControl.getInstance().showScene(activity)),
    )
  // Both hooks are functions, so the activity and the team are read when they are called, not when
  // they are plugged in.
  matchHooks.params[TypeMatching.MATCH_TYPE_GOD_VS_DEMON] = () => [store().currentID, store().teamType]
  // Each team has its own heroes. A team without fight data yields undefined.
  matchHooks.heroes[TypeMatching.MATCH_TYPE_GOD_VS_DEMON] = () =>
    store().getData(store().currentID).fightData.getObj(store().teamType)?.heroMap.values

  RecieveActivity.handle({
    __sc__p_activity_godvsdemon_syncdata({ errCode, activityID, data }) {
      // Read and lowered before any return. After a refusal, a later sync in the background would
      // otherwise pull the player in.
      const { isEntering } = store().visit
      store().visit.isEntering = false
      if (isEntering ? isRefused({ errCode }) : errCode) return
      // Nobody has signed up for a round that has just begun.
      if (!data.signUp) store().visit.members = undefined
      // Must come before entering goes on: enter would find no record and ask for it again.
      store().put(activityID, data)
      if (isEntering) goOnEntering()
    },
    __sc__p_activity_godvsdemon_signup: confirmed(({ context }) => {
      // Its record may come later. Entering must not sign up again meanwhile.
      store().getData(context.activityID).signUp = true
      // The record now counts as signed up, so this round opens the event.
      goOnEntering()
    }),
    __sc__p_activity_godvsdemon_sociatyplayerrank: confirmed(reply =>
      store().receiveGodVsDemonSociatyPlayerRank(reply),
    ),
  })
}
