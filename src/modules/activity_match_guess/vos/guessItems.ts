import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { setting } from '@/modules/utils/setting'

const itemNamed = (use: 'cost' | 'reward', dropNum: number): Drop => ({
  dropType: DropType.item,
  dropID: setting(`match_guessing_${use}_item_id`),
  dropNum,
})
export const tickets = (count = 1): Drop => itemNamed('cost', count)
export const medals = (count = 1): Drop => itemNamed('reward', count)
