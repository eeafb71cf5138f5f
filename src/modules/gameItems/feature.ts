/*
 * Ties chests and rewards to the rest of the game when plugIn runs. Arriving at home resumes
 * waiting chests and unseen rewards; changes of the bag and finished exchanges go to the waiting
 * boxes, and server replies about opened boxes go to the service. Other modules reach the chest
 * panels and reward flights through functions that are assigned here.
 */
import { MessageManager } from '@/common/net/MessageManager'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Role_OnExchange } from '@/modules/protocol/mall'
import { RecieveRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { withChestInfo, withRandomChestInfo } from './chests'
import { FlyItemControl } from './flyItem/FlyItemControl'
import { rewardScenes } from './scenes'
import { checkNeedShow, fetchRewardPopUp, hasUnseenRewards } from './showRewards'
import { ServiceOpenBoxControl } from './vos/ServiceOpenBoxControl'
import { WaitingBoxes } from './vos/WaitingBoxes'

export function plugIn(): void {
  const boxes = WaitingBoxes.getInstance()
  const service = ServiceOpenBoxControl.getInstance()

  // The boxes put aside are cleared before goOn, which therefore starts with none of them held
  // back. Rewards already known get their check before more are fetched.
  HomeControl.getInstance().on('EVENT_ARRIVED', boxes, () => {
    boxes.role.putAside.clear()
    boxes.goOn()
    checkNeedShow()
    fetchRewardPopUp()
  })
  PopSceneControl.getInstance().add(PopType.reward, {
    scene: rewardScenes.rewards,
    isDue: hasUnseenRewards,
    open: checkNeedShow,
  })
  MeControl.getInstance().startFlyItem = (from, item, kind) =>
    FlyItemControl.getInstance().startFlyItem(from, item, kind)
  // The panels live in a script that is imported on demand, so on first use this returns before
  // the panel is there. Whatever needs the panel belongs inside the callback.
  go.chestInfo = id => withChestInfo(panel => panel.showInfoScene(id, TypeItemInfoButton.TYPE_CONFIRM))
  go.randomChestInfo = id =>
    withRandomChestInfo(panel => panel.showRewardsInfo(id, TypeItemInfoButton.TYPE_CONFIRM))

  VOItemControl.getInstance().on('ITEM_CHANGE', boxes, boxes.autoOpenBox)
  VOExchangeControl.getInstance().on('EXCHANGE_DONE', boxes, (reply: PTCL_S_Role_OnExchange) =>
    boxes.checkIsCorrectExchangeId(reply.exchangeID),
  )
  MessageManager.getInstance().settled.on(MessageManager.EVENT_GIVEN_UP, service, service.giveUp)
  // Arrow functions keep the service as the receiver; its bare methods would lose their `this`.
  RecieveRole.handle({
    __sc__p_role_openbox: reply => service.recieveOpenBox(reply),
    __sc__p_role_openchoosebox: reply => service.recieveOpenChooseBox(reply),
  })
}
