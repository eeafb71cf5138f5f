import { ItemTask } from '../basic_component/ItemTask'
import { listDialog } from '../theme/listDialog'

export const ViewUnionWarBossBeatReward = listDialog(ItemTask, { title: ['击败奖励', 'Boss rewards'] })
