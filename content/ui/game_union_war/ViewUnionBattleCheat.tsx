import { listDialog } from '../theme/listDialog'
import { Note } from '../theme/texts'
import { ItemUnionWarHarmRank } from './ItemUnionWarHarmRank'

export const ViewUnionBattleCheat = listDialog(ItemUnionWarHarmRank, {
  title: ['战绩扣除', 'Score deductions'],
  nothing: ['没有人被扣除战绩', 'Nobody has lost any score'],
  head: <Note text="txt_union_war_cheat_tip" align="center" height={56} />,
})
