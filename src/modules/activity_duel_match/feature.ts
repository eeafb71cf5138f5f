import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { hasFreeGear } from '@/modules/activitys/gears'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { chatHooks } from '@/modules/chat/chatHooks'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact } from '@/modules/playassemble/factIcons'
import { type ModeCard, modeNews } from '@/modules/playassemble/modes'
import { duePrizesOf } from '@/modules/playassemble/steps'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Int64 } from '@/utils/Int64'
import { checkCanMatch } from './checkCanMatch'
import { DUEL_RANKS, VoDuelMatchControl } from './vos/VoDuelMatchControl'

const withTasks = onDemand(() => import('./task/DuelMatchTaskControl'))
const store = VoDuelMatchControl.getInstance
const functions = NewOpenFunctionControl.getInstance
const ranks = RankListRequestControl.getInstance

/** On the event's last day the duels end earlier than that, so the card counts down to it. */
function lastHours(activity: VOActivityInfo): Pick<ModeCard, 'clock' | 'hours'> {
  const { state, end } = store().checkCurrentTimeInfo(activity)
  if (!activity.isLastDay) return {}
  const clock = { deadline: end, word: `duel_match_txt_state_${state}` } as const
  return state === 'battle' ? { clock } : { clock, hours: word('duel_match_over') }
}

const lock = (): string | undefined =>
  functions().checkIsOpenBuildingOpenState(FunctionId.duelMatch)
    ? undefined
    : word('random_arena_not_enough_cup', functions().missingTrophies(FunctionId.duelMatch))

function card(activity: VOActivityInfo): ModeCard {
  const { m_atyID: id } = activity
  if (lock()) return { lock: lock() }
  const { isEnter, totalScore } = store().getServerData(id)
  const shared = {
    ...lastHours(activity),
    // Whoever has not joined yet can take the shop's free tickets.
    redPoint: hasFreeGear(store().shopOf(id)?.clientType ?? 0),
  }
  if (!isEnter) return { ...shared, facts: [fact('battles', word('mode_not_joined'))] }
  const place = totalScore && ranks().pageOf(DUEL_RANKS)?.playerdata?.realrank
  return {
    ...shared,
    facts: [
      fact('score', totalScore),
      ...(place ? [fact('rank', word('hunting_pve_text_rank', place))] : []),
    ],
  }
}

export function plugIn(): void {
  addMode(EntryGroup.duelMatch, {
    store: store(),
    prizes: ({ m_atyID }) => duePrizesOf(store().stepsOf(m_atyID)),
    openTasks: activity =>
      withTasks(({ DuelMatchTaskControl }) => DuelMatchTaskControl.getInstance().showScene(activity)),
    page: async () => (await import('./DuelMatchMainControl')).DuelMatchMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_duelmatch_syncdata({ activityID: m_atyID }),
    mayEnter: () => functions().checkIsOpenAndShowMsg(FunctionId.duelMatch),
    lacks: lock,
    card,
  })
  ranks().on('RANK_CHANGE', modeNews, () => modeNews.event('MODE_NEWS'))
  matchHooks.params[TypeMatching.MATCH_TYPE_DUEL_MATCH] = () => store().createRoomParam
  matchHooks.heroes[TypeMatching.MATCH_TYPE_DUEL_MATCH] = () =>
    store().getServerData(store().currentID).heroMap.values
  roomHooks.modes[FightType.duelMatch] = {
    createParams: () => store().createRoomParam,
    joinParams: () => store().createRoomParam,
    extra: () => store().createRoomParam.join(','),
    closesAt() {
      const { curActivity } = store()
      return curActivity && store().checkCurrentTimeInfo(curActivity).end
    },
    isPlayable() {
      const activity = VOActivityControl.getInstance().getVOActivityInfo(store().currentID)
      return !!activity && !lock() && store().hasTicket(activity)
    },
    mayJoin: ([activityID]) => checkCanMatch(activityID),
  }
  chatHooks.roomFields[FightType.duelMatch] = () => ({
    fightPower: Int64.of(String(store().fightValue(store().currentID))),
  })

  RecieveActivity.handle({
    __sc__p_activity_duelmatch_syncdata(reply) {
      if (reply.errCode) return
      const { activityID } = reply.context
      store().put(activityID, reply)
      if (reply.duleMatchData.totalScore && !ranks().isWaiting)
        ranks().requestRankData(DUEL_RANKS, 1, activityID)
    },
    __sc__p_activity_duelmatch_uphero: confirmed(),
    __sc__p_activity_duelmatch_upgem: confirmed(),
    __sc__p_activity_duelmatch_receive_reward: rewarded(),
  })
}
