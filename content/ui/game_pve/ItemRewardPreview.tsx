import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemRewardIcon } from '../basic_component/ItemRewardIcon'

/** Rewards of the running co-op round. */
export const ItemRewardPreview = component(
  { width: 300, height: 100, passThrough: true, controllers: { is_quicken: ['normal', 'co-op bonus'] } },
  <>
    <list name="list_reward" of={ItemRewardIcon} layout="row" fill scroll={false} sample={2} />
    <image src={icon('rocket', 36)} left={-8} top={-8} show={{ is_quicken: 'co-op bonus' }} />
  </>,
)
