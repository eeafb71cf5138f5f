import type { SceneEntry } from '@/common/scene/sceneKinds'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { perRole } from '@/modules/gamestate/perRole'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { TimeUtils } from '@/utils/TimeUtils'
import { openEvent, shownEvent } from './events'

/**
 * Lets an event's page open by itself at home, once for a login. Never on a role's first day, which has enough that is
 * new, and not after a midnight that falls into the play.
 */
export function greetWith(
  popType: number,
  scene: SceneEntry,
  clientType: number,
  isDue: () => unknown,
): void {
  const daysOld = (): number => ServerTimeControl.getInstance().getPassDaysByZero(TimeUtils.roleCreatTime())
  const login = perRole(() => ({ greetsAt: 0 }))
  RecieveLogin.handle({
    __sc__p_role_synroledata() {
      login.greetsAt = daysOld()
    },
  })
  PopSceneControl.getInstance().add(popType, {
    scene,
    isDue: () => !!login.greetsAt && login.greetsAt === daysOld() && !!shownEvent(clientType) && !!isDue(),
    open() {
      login.greetsAt = 0
      openEvent(clientType)
    },
  })
}
