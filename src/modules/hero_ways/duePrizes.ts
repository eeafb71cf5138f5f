import { panelOnDemand } from '@/common/subloading/onDemand'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { prizesOf, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { HERO_WAY_TASKS } from './heroWay'
import { VOHeroWayControl } from './VOHeroWayControl'

const openPanel = panelOnDemand(() => import('./HeroWayControl'), 'HeroWayControl')

function duePrizes(): Drop[] {
  const store = VOHeroWayControl.getInstance()
  const due = store.getStarListDataGroup().rewards.filter(row => store.starStateOf(row) === 'can be claimed')
  return [
    ...VOTaskControl.getInstance().duePrizesOf(HERO_WAY_TASKS),
    ...prizesOf(due.map(({ dropid }) => ({ prizeID: dropid }))),
  ]
}

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: duePrizes,
    open: openPanel,
  })
