import type { ListProps } from '#views'
import { ItemRandomChestReward } from '../game_items/ItemRandomChestReward'
import { DropList } from './lists'

/** Rewards with their names, for `showNamedDrops`. On paper. */
export const NamedDropList = (list: ListProps) => (
  <DropList
    of={ItemRandomChestReward}
    gap={22}
    height={152}
    sample={[1, 2].map(() => ({ txt_name: ['双倍勋章卡', 'Medal Doubler'] }))}
    {...list}
  />
)
