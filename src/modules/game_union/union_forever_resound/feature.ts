import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { RecieveFight } from '@/modules/protocol/fight'
import { RecieveSociaty } from '@/modules/protocol/sociaty'
import { ForeverResoundSeasonTableDataUtils } from '@/modules/utils/scores'
import { guildHooks } from '../guildHooks'
import { UnionTabControl } from '../UnionTabControl'
import { wayBack } from '../wayBack'
import type { VOForeverResoundControl } from './VOForeverResoundControl'

// The league's store comes with the guild's page, and handles its own replies.
const withStore = onDemand(() => import('./VOForeverResoundControl'))
const openPage = panelOnDemand(() => import('./ForeverResoundMainControl'), 'ForeverResoundMainControl')

export function plugIn(): void {
  const tabs = UnionTabControl.getInstance()
  const me = MeControl.getInstance()
  let store: VOForeverResoundControl | undefined

  tabs.add('matchWar', {
    isScreen: true,
    wanted: () =>
      !store?.isOver &&
      me.gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_FUNC_FOREVER_RESOUND) &&
      ForeverResoundSeasonTableDataUtils.getForeverSeasonID(),
    open: openPage,
    changes: [[me, 'SWITCHES_CHANGE']],
  })
  guildHooks.pageShown.push(() =>
    withStore(script => {
      store = script.VOForeverResoundControl.getInstance()
      store.__refresh_synData_request()
    }),
  )
  const comeBack = wayBack(() => tabs.setUnionTabState('matchWar'))
  RecieveFight.handle({
    __sc__p_role_fightbalance({ type }) {
      if (type !== FightType.foreverResound) return
      // By the time the player is back, the team and match are shown as used.
      store?.__refresh_synData_request()
      comeBack()
    },
  })
  // Guild mates' matches are told before the store is there, too.
  RecieveSociaty.handle({ __sc__p_sociaty_foreverresoundlog() {} })
}
