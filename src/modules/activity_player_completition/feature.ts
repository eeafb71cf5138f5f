import { panelOnDemand } from '@/common/subloading/onDemand'
import { rankHooks } from '@/modules/game_setting/panel_rank/rankHooks'
import { hint } from '@/modules/hint/hint'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { RecieveGroupMatch } from '@/modules/protocol/groupmatch'
import { duePrizesIn } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { SortType } from './competitionRules'
import { VoGroupMatchControl } from './vos/VoGroupMatchControl'

const openPage = panelOnDemand(
  () => import('./PlayerCompletitionMainControl'),
  'PlayerCompletitionMainControl',
)

const ENTRANCES = [
  [SortType.EXP, EntranceId.expContest],
  [SortType.HERO, EntranceId.heroContest],
  [SortType.HERO_MATERIALS, EntranceId.materialContest],
] as const

export function plugIn(): void {
  const store = VoGroupMatchControl.getInstance()
  rankHooks.isCompetitionOpen = () => !!store.cfgData
  for (const [sortType, entrance] of ENTRANCES)
    AreaButtonsControl.getInstance().add(entrance, {
      open: openPage,
      wanted: () => store.cfgData?.sortType === sortType,
      prizes: () => duePrizesIn(store.tasks),
      changes: [
        [store, 'GROUP_MATCH_CHANGE'],
        [game.taskEvents, 'TASK_CHANGE'],
      ],
    })

  RecieveGroupMatch.handle({
    __sc__p_groupmatch_getgroupmatchdata: message => store.syncAllPlayerCompletitionData(message),
    __sc__p_groupmatch_getroominfo: reply => store.receiveGroupMatchGetRoomInfo(reply),
    __sc__p_groupmatch_groupmatchend: message => {
      // Also whoever isn't on its page learns of it: the prizes are in the mail.
      if (store.receiveGroupMatchEnd(message)) hint('player_completition_is_over')
    },
  })
}
