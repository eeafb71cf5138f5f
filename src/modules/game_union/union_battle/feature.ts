import { onDemand } from '@/common/subloading/onDemand'
import { FightType } from '@/modules/battle/base/fightTypes'
import { chatHooks } from '@/modules/chat/chatHooks'
import { RecieveFight } from '@/modules/protocol/fight'
import { UnionTabControl } from '../UnionTabControl'
import { VOUnionControl } from '../vo/VOUnionControl'
import { wayBack } from '../wayBack'

// The war's store comes with its pages, and handles its own replies.
const withTab = onDemand(() => import('./UnionBattleControl'))
const withBosses = onDemand(() => import('../UnionPrincesWarMainControl'))
const withBoss = onDemand(() => import('../war_boss/UnionWarBossInfoControl'))

export function plugIn(): void {
  const tabs = UnionTabControl.getInstance()
  const comeBack = wayBack(() => {
    tabs.setUnionTabState('battle')
    withBosses(({ UnionPrincesWarMainControl }) => UnionPrincesWarMainControl.getInstance().scene.showScene())
  })

  tabs.add('battle', {
    open: () => withTab(({ UnionBattleControl }) => UnionBattleControl.getInstance().scene.showScene()),
    redPoint: () => VOUnionControl.getInstance().ServiceVOSociatyData?.m_canWarPrizeReceive,
  })
  chatHooks.joinRoom[FightType.unionWarBoss] = ({ bossID, chatContent }) =>
    withBoss(({ UnionWarBossInfoControl }) =>
      UnionWarBossInfoControl.getInstance().openScene(bossID, chatContent),
    )
  RecieveFight.handle({
    __sc__p_role_fightbalance({ type }) {
      if (type === FightType.unionWarBoss) comeBack()
    },
  })
}
