import { HomeControl } from '@/modules/home/control/HomeControl'
import { checkNeedShow } from './showRewards'

export function plugIn(): void {
  HomeControl.getInstance().on(HomeControl.EVENT_ARRIVED, undefined, checkNeedShow)
}
