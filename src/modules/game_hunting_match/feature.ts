/*
 * Connects the hunting match to the shared mode list, the matchmaking, the rooms and the server's
 * replies. One store stands behind all of it: the sync reply writes the player's data, while the
 * hooks and the card read it when they are called. Claims, renewals and team changes get only the
 * shared reply handling here and write nothing to the store.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { addMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact } from '@/modules/playassemble/factIcons'
import type { ModeCard } from '@/modules/playassemble/modes'
import { duePrizesOf } from '@/modules/playassemble/steps'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoHuntingMatchControl } from './VoHuntingMatchControl'

/**
 * The list page's code is fetched when the tasks are opened, so that this module doesn't import it
 * at the start.
 */
const withTasks = onDemand(() => import('./rank/HuntingMatchListControl'))
const store = VoHuntingMatchControl.getInstance

function card({ m_atyID: id }: VOActivityInfo): ModeCard {
  // A rank of 0 means that there is no place to show, so the card then leaves that fact out.
  const { score, rank, matchNum } = store().getData(id)
  return {
    facts: [
      fact('battles', matchNum),
      fact('score', score),
      ...(rank ? [fact('rank', word('hunting_pve_text_rank', rank))] : []),
    ],
  }
}

export function plugIn(): void {
  addMode(EntryGroup.huntingMatch, {
    store: store(),
    prizes: ({ m_atyID }) => duePrizesOf(store().stepsOf(m_atyID)),
    openTasks: activity =>
      withTasks(({ HuntingMatchListControl }) =>
        HuntingMatchListControl.getInstance().openScene(activity, 'tasks'),
      ),
    page: async () => (await import('./HuntingMatchMainControl')).HuntingMatchMainControl,
    sync: ({ m_atyID }) => SendActivity.__cs__p_activity_synchuntingmatchdata({ activityID: m_atyID }),
    card,
  })
  // The hooks are functions because the current activity and the chosen side can change after
  // plugIn has run.
  matchHooks.params[TypeMatching.MATCH_TYPE_HUNTING] = () => store().createRoomParam
  matchHooks.heroes[TypeMatching.MATCH_TYPE_HUNTING] = () => store().getData(store().currentID).heroMap.values
  roomHooks.modes[FightType.huntingRace] = {
    createParams: () => store().createRoomParam,
    joinParams: () => store().createRoomParam,
    // The same parameters as text: [12, 1] becomes "12,1".
    extra: () => store().createRoomParam.join(','),
    // Looks at the hunts left and nothing else, and gives no hint. mayJoin runs the full check,
    // which tells the player the reason.
    isPlayable: () => store().getData(store().currentID).matchNum > 0,
    // Checks the activity named in the parameters it is given, which need not be the store's
    // current one.
    mayJoin: ([activityID]) => store().checkCanMatch(activityID),
  }

  RecieveActivity.handle({
    __sc__p_activity_synchuntingmatchdata({ error, activityID, _data }) {
      if (!error) store().put(activityID, _data)
    },
    __sc__p_activity_uphuntingmatchhero: confirmed(),
    __sc__p_activity_uphuntingmatchgem: confirmed(),
    __sc__p_activity_uphuntingmatchrenew: confirmed(),
    __sc__p_activity_receivehuntingmatchprize: rewarded(),
  })
}
