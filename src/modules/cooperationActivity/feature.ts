/*
 * Plugs the cooperation event into the list of modes, the matches, the rooms and the end of a
 * battle, and passes the server's replies on. The hooks hold no data of their own: they ask the
 * shared store when they are called, so they see its state at that time. Event data from the
 * server goes into that store, from which the cards, prizes and entry checks are then read.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { coopEndHooks } from '@/modules/battle/public_ui/panel_pvp_end_cooperation/coopEndHooks'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused, rewarded } from '@/modules/panels/replies'
import { addMode, comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact } from '@/modules/playassemble/factIcons'
import { cooperationHours } from '@/modules/playassemble/hours'
import type { ModeCard } from '@/modules/playassemble/modes'
import { scoreLock } from '@/modules/playassemble/scoreLock'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { isPlayable } from './freeBattle'
import { coopRowOf, VOCoopActivityControl } from './vos/VOCoopActivityControl'

/** A reply with this code has its data all the same. */
const HARMLESS_ERROR = 4

/**
 * The getter itself, not its result; call it as `store()`.
 */
const store = VOCoopActivityControl.getInstance

const hasPrize = (id: number): boolean => store().duePrizes(id).length > 0

function card({ m_atyID: id }: VOActivityInfo): ModeCard {
  const { daynum } = coopRowOf(id)
  const { cooperationLeftNum, maxRound } = store().countsOf(id)
  // With 2 battles left and a `daynum` of 5, the first fact reads "2/5".
  return {
    facts: [fact('battles', `${cooperationLeftNum}/${daynum}`), fact('wins', maxRound)],
    lock: scoreLock(store().trophiesFor(id)),
  }
}

function plugInMatches(): void {
  // Rooms get one value more than matches: whether the speedup is active, as 1 or 0 at the end.
  // Creating and joining share the function, so both pass the same list.
  const roomParams = () => [...store().createRoomParam, Number(MeControl.getInstance().voRole.activeSpeedup)]
  matchHooks.params[TypeMatching.MATCH_TYPE_NEWYEAR_COOPERATION] = () => store().createRoomParam
  matchHooks.heroes[TypeMatching.MATCH_TYPE_NEWYEAR_COOPERATION] = () =>
    store().getData(store().currentID).heroMap.values
  matchHooks.setup[FightType.cooperationActivity] = () => ({
    activityBuffs: VOGameMatchControl.getInstance().getNewYearCooperationData()?.buffId,
  })
  coopEndHooks.endings[FightType.cooperationActivity] = {
    opened: () => comeBackToMode(EntryGroup.cooperation),
  }
  roomHooks.modes[FightType.cooperationActivity] = {
    createParams: roomParams,
    joinParams: roomParams,
    extra: () => store().createRoomString,
    isPlayable() {
      const activity = VOActivityControl.getInstance().getVOActivityInfo(store().currentID)
      // An event that is no longer known counts as not playable.
      return !!activity && isPlayable(activity)
    },
    mayJoin([activityID]) {
      const activity = VOActivityControl.getInstance().getVOActivityInfo(activityID)
      // The order decides what the player hears: first a closed or unknown event, then the store's
      // opening check, last the battles left. The check in the middle returns without a hint from
      // here; the other two fall through to the `false` at the end.
      if (!activity?.m_bBegin || !store().has(activityID)) hint('refusal_closed')
      else if (!store().checkIsOpen(activity)) return false
      else if (store().countsOf(activityID).cooperationLeftNum > 0) return true
      else hint('share_room_fight_newyear_cooperation_number_not_enough')
      return false
    },
  }
}

export function plugIn(): void {
  addMode(EntryGroup.cooperation, {
    store: store(),
    prizes: ({ m_atyID }) => store().duePrizes(m_atyID),
    hasBattle: isPlayable,
    // The page is loaded when it is first asked for, not when the feature is plugged in.
    page: async () => (await import('./CoopActivityMainControl')).CoopActivityMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_getcooperationdata({ activityID: m_atyID }),
    hours: ({ m_atyID }) => cooperationHours(coopRowOf(m_atyID)),
    // A prize that is due lets the player in even where the opening check would refuse, so that it
    // can still be claimed. The check is not run at all then.
    mayEnter: activity => hasPrize(activity.m_atyID) || store().checkIsOpen(activity),
    lacks: ({ m_atyID }) => scoreLock(store().trophiesFor(m_atyID)),
    card,
  })
  plugInMatches()

  RecieveActivity.handle({
    __sc__p_activity_getcooperationdata(reply) {
      // The harmless code is tested first, so `isRefused` never sees it and the data is stored. A
      // refused reply leaves the store as it was.
      if (reply.errorcode === HARMLESS_ERROR || !isRefused(reply)) store().updateCoopActivityData(reply)
    },
    __sc__p_activity_receivecooperationchallengereward: rewarded(),
    __sc__p_activity_receivecooperationcumulativelayersreward: rewarded(),
    __sc__p_activity_buycooperationnum: confirmed(),
    __sc__p_activity_addcooperationnum: confirmed(),
    __sc__p_activity_cooperation_selectheroteam: confirmed(),
  })
}
