import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemTopHeroType } from './ItemTopHeroType'

export const ViewTopHeroRecommend = component(
  { width: 580, height: 1030 },
  <Panel fill title={['英雄推荐', 'Top picks']}>
    <list name="item_list" of={ItemTopHeroType} selection="none" gap={8} grow={1} sample={3} />
  </Panel>,
)
