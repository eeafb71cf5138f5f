import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { LIKELY } from '@/engine/Loader'
import { FightType } from '@/modules/battle/base/fightTypes'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { RecieveFight } from '@/modules/protocol/fight'
import { UnionTabControl } from '../UnionTabControl'
import { VOUnionControl } from '../vo/VOUnionControl'
import { VoUnionBorrowHeroOutControl } from '../vo/VoUnionBorrowHeroOutControl'
import { wayBack } from '../wayBack'
import type { VOUnionWarControl } from './VOUnionWarControl'

// The war's store comes with its pages, and handles its own replies.
const withWar = onDemand(() => import('./VOUnionWarControl'))
const openTab = panelOnDemand(() => import('./UnionBattleControl'), 'UnionBattleControl')
const openBosses = panelOnDemand(() => import('../UnionPrincesWarMainControl'), 'UnionPrincesWarMainControl')

export function plugIn(): void {
  const tabs = UnionTabControl.getInstance()
  const guilds = VOUnionControl.getInstance()
  const lending = VoUnionBorrowHeroOutControl.getInstance()
  const comeBack = wayBack(() => {
    tabs.setUnionTabState('battle')
    openBosses()
  })

  let war: VOUnionWarControl | undefined
  tabs.add('battle', {
    open: openTab,
    redPoint: () => guilds.ServiceVOSociatyData?.m_canWarPrizeReceive || war?.hasPrizes,
    changes: [[lending, 'LOAN_CHANGE']],
  })

  prizePlaces.push({ prizes: () => war?.duePrizes ?? [], open: openBosses })

  // Whoever opens the guild's page is told whether its war has prizes for them.
  const redraw = () => tabs.event('TAB_CHANGE')
  let seen = 0
  const look = (): void => {
    const guild = tabs.isOpenUnionPanel ? (guilds.ServiceVOSociatyData?.sociatyID ?? 0) : 0
    if (guild === seen) return
    seen = guild
    if (!guild) return
    openTab.whenIdle(LIKELY)
    withWar(({ VOUnionWarControl }) => {
      war = VOUnionWarControl.getInstance()
      war.on('WAR_CHANGE', tabs, redraw)
      war.requestC_Sociaty_War_RoleGetData()
      lending.requestRoleGetBorrowOutHero()
    })
  }
  tabs.on('TAB_CHANGE', look, look)
  guilds.on('CHANGE_UNION_DATA', look, look)

  RecieveFight.handle({
    __sc__p_role_fightbalance({ type }) {
      if (type !== FightType.unionWarBoss) return
      // By the time the player is back, the bosses and battles left are those after this battle.
      war?.requestC_Sociaty_War_RoleGetData()
      comeBack()
    },
  })
}
