import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { RecieveHeroWayMsg, SendHeroWayMsg } from '@/modules/protocol/herowaymsg'
import { RecieveTask } from '@/modules/protocol/task'
import { taskHooks } from '@/modules/task/taskHooks'
import { VoHeroRoadControl } from './vos/VoHeroRoadControl'
import { VoHeroRoadPopUp } from './vos/VoHeroRoadPopUp'

export function plugIn(): void {
  const store = VoHeroRoadControl.getInstance()
  const popUp = VoHeroRoadPopUp.getInstance()
  const sync = () => SendHeroWayMsg.__cs__p_role_syncnewplayertaskdata({})
  addEvent(EventType.heroRoad, {
    page: async () => (await import('./HeroRoadControl')).HeroRoadControl,
    sync,
    wanted: () => store.period,
    prizes: ({ m_atyID }) => taskPrizes(m_atyID),
    entrance: EntranceId.heroRoad,
    changes: [[store, 'ROAD_CHANGE']],
  })
  taskHooks.heroRoadPopUp = task => popUp.announceFinished(task)
  VOItemControl.getInstance().on('ITEM_ARRIVED', popUp, popUp.refreshTypeBySevenPop)
  HomePageControl.getInstance().on('EVENT_SHOW', popUp, popUp.retry)
  RecieveHeroWayMsg.handle({ __sc__p_role_syncnewplayertaskdata: reply => store.receiveSync(reply) })
  RecieveTask.handle({
    __sc__p_role_syntaskdata(changes) {
      popUp.newPlayerTaskChange(changes)
      if (store.isPeriodOver) sync()
    },
  })
}
