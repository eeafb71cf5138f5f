import { SceneControl } from '@/common/scene/SceneControl'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { confirmed } from '@/modules/panels/replies'
import { RecieveFarm } from '@/modules/protocol/farm'
import { farmScenes } from './scenes'
import { VOFarmControl } from './vo/VOFarmControl'

const close = (name: keyof typeof farmScenes): void =>
  SceneControl.getInstance().popSceneByID(farmScenes[name].id)

export function plugIn(): void {
  const store = VOFarmControl.getInstance()
  RecieveFarm.handle({
    __sc__p_role_getfarmdata({ farmland }) {
      store.FarmLandData = farmland
    },
    __sc__p_role_farmplant: confirmed(() => close('planting')),
    __sc__p_role_farmharvest: confirmed(({ isExtra }) => {
      const prizes = store.role.getRewardVo?.prize ?? []
      store.role.getRewardVo = undefined
      close('harvest')
      showRewards(prizes.map(prize => ({ ...prize, dropNum: prize.dropNum * (isExtra ? 2 : 1) })))
    }),
    __sc__p_role_farmrootout: confirmed(),
    __sc__p_role_farmfastprize: confirmed('farm_speed_up_successful'),
    __sc__p_role_farmfastbyad: confirmed(() => {
      hint('farm_speed_up_successful')
      close('speedUp')
    }),
  })
}
