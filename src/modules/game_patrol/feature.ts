import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { VOFarmControl } from '@/modules/game_farm/vo/VOFarmControl'
import { chestHooks } from '@/modules/gameItems/chestHooks'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { PatrolTableDataUtils } from '@/modules/utils/pve'
import { patrolScenes } from './scenes'
import { PATROL_GUIDE_DONE, VOPatrolControl } from './vos/VOPatrolControl'

const withPage = onDemand(() => import('./PatrolMainControl'))

export function plugIn(): void {
  const store = VOPatrolControl.getInstance()
  const farm = VOFarmControl.getInstance()

  HomeControl.getInstance().addTab(HomeTab.patrol, {
    scene: patrolScenes.main,
    open: () => withPage(({ PatrolMainControl }) => PatrolMainControl.getInstance().scene.showScene()),
    redPoint: () => store.redpoint || farm.hasHarvest,
    changes: [
      [store, 'PATROL_CHANGE'],
      [farm, 'FARM_CHANGE'],
      [VOItemControl.getInstance(), VOItemControl.ITEM_CHANGE],
    ],
  })

  chestHooks.patrolShows = (box, prize) =>
    PatrolTableDataUtils.filterPatrolReward(box, prize, store.patrolData.patrolVip)
  chestHooks.patrolDrawSeen = () =>
    withPage(({ PatrolMainControl }) => PatrolMainControl.getInstance().updateProgress(true))

  RecieveLogin.handle({ __sc__p_role_synroledata: data => store.receiveSyncPatrolData(data) })
  RecieveRole.handle({
    __sc__p_role_synpatroldata: data => store.receiveSyncPatrolData(data),
    __sc__p_role_patrolcommonreceiveprize: rewarded({
      refusals: { 2: 'patrol_text_info_null' },
      first() {
        if (!game.clientData(PATROL_GUIDE_DONE)) game.setClientData(PATROL_GUIDE_DONE, 1)
        SceneControl.getInstance().popSceneByID(patrolScenes.reward.id)
      },
    }),
    __sc__p_role_patrolscorereceiveprize: rewarded(),
  })
}
