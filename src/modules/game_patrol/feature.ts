import { SceneControl } from '@/common/scene/SceneControl'
import { VOFarmControl } from '@/modules/game_farm/vo/VOFarmControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { withPatrol } from './patrolWays'
import { patrolScenes } from './scenes'
import { VOPatrolControl } from './vos/VOPatrolControl'

export function plugIn(): void {
  const store = VOPatrolControl.getInstance()
  const farm = VOFarmControl.getInstance()

  HomeControl.getInstance().addTab(HomeTab.patrol, {
    scene: patrolScenes.main,
    open: () => withPatrol(({ PatrolMainControl }) => PatrolMainControl.getInstance().scene.showScene()),
    fetchAhead: () => withPatrol.whenIdle(({ PatrolMainControl }) => PatrolMainControl.getInstance()),
    redPoint: () => store.duePrizes.length > 0 || farm.hasHarvest,
    changes: [
      [store, 'PATROL_CHANGE'],
      [farm, 'FARM_CHANGE'],
      [VOItemControl.getInstance(), 'ITEM_CHANGE'],
    ],
  })

  RecieveLogin.handle({ __sc__p_role_synroledata: data => store.receiveSyncPatrolData(data) })
  RecieveRole.handle({
    __sc__p_role_synpatroldata: data => store.receiveSyncPatrolData(data),
    __sc__p_role_patrolcommonreceiveprize: rewarded({
      refusals: { 2: 'patrol_text_info_null' },
      first() {
        if (!game.clientData(ClientSlot.patrolLearnt)) game.setClientData(ClientSlot.patrolLearnt, 1)
        SceneControl.getInstance().popSceneByID(patrolScenes.reward.id)
      },
    }),
    __sc__p_role_patrolscorereceiveprize: rewarded(),
  })
}
