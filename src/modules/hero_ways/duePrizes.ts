/*
 * Adds the hero way to the places that hold unclaimed prizes. The prizes of its tasks and its
 * claimable star rewards are gathered anew at each call, and the panel that gives them is loaded
 * on demand.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { prizesOf, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { HERO_WAY_TASKS } from './heroWay'
import { VOHeroWayControl } from './VOHeroWayControl'

const openPanel = panelOnDemand(() => import('./HeroWayControl'), 'HeroWayControl')

const duePrizes = (): Drop[] => [
  ...VOTaskControl.getInstance().duePrizesOf(HERO_WAY_TASKS),
  ...prizesOf(VOHeroWayControl.getInstance().dueStarRewards.map(({ dropid }) => ({ prizeID: dropid }))),
]

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: duePrizes,
    open: openPanel,
  })
