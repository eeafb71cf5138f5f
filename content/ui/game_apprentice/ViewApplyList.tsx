import { applications } from '../theme/applications'
import { ItemPlayerList } from './ItemPlayerList'

export const ViewApplyList = applications(['师徒申请', 'Requests'], ItemPlayerList)
