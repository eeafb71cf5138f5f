/*
 * Plugs the hero way into the game: its entrance button, a rule that holds tasks back, and the
 * handlers of its server messages. Synced data goes into the store, whose change event is one of
 * the two that the button is registered with.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveHeroWayMsg } from '@/modules/protocol/herowaymsg'
import { taskHooks } from '@/modules/task/taskHooks'
import { prizesOf, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { HERO_WAY_TASKS } from './heroWay'
import { VOHeroWayControl } from './VOHeroWayControl'

const openPanel = panelOnDemand(() => import('./HeroWayControl'), 'HeroWayControl')

export function plugIn(): void {
  const store = VOHeroWayControl.getInstance()

  AreaButtonsControl.getInstance().add(EntranceId.heroWay, {
    open: openPanel,
    // After the end, a claimable star reward keeps the button, while a task prize alone doesn't.
    wanted: () => store.isRunning || store.hasStarReward,
    prizes: () => [
      ...VOTaskControl.getInstance().duePrizesOf(HERO_WAY_TASKS),
      ...prizesOf(store.dueStarRewards.map(({ dropid }) => ({ prizeID: dropid }))),
    ],
    changes: [
      [store, 'HERO_WAY_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
    ],
  })

  // With open day 2, a task listed for day 3 is withheld, and one of day 2 isn't.
  taskHooks.withholds.push(({ id }) =>
    store.days.some(({ day, clientTaskID }) => day > store.m_openDay && clientTaskID.includes(id)),
  )
  RecieveHeroWayMsg.handle({
    __sc__p_role_synherolanddata: data => store.recieveHerWayMsg(data),
    __sc__p_role_take_heroland_starreward: rewarded(),
  })
}
