import { listDialog } from '../theme/listDialog'
import { Note } from '../theme/texts'
import { ItemUnionWarGradePrize } from './ItemUnionWarGradePrize'

export const ViewUnionWarGradePrize = listDialog(ItemUnionWarGradePrize, {
  title: ['战区奖励', 'War rewards'],
  head: <Note text="union_war_prize_note" align="center" fit="height" most={60} height={60} />,
})
