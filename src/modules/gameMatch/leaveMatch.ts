import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { VOGameMatchControl } from './vos/VOGameMatchControl'

type Reason = 'fight_unreachable' | 'fight_unknown_mode' | 'fight_called_off' | 'fight_let_down'

/** No battle can come of the match: the player is led home, and reads why. */
export function leaveMatch(why: Reason): void {
  LoginFightControl.getInstance().close()
  VOGameMatchControl.getInstance().destroy()
  MeControl.getInstance().stopDelayRefreshData()
  HomeControl.getInstance().once('EVENT_ARRIVED', undefined, () => hint(why))
  SubloadingHome.show()
}
