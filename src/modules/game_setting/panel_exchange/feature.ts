import { SceneControl } from '@/common/scene/SceneControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { settingScenes } from '../scenes'

export function plugIn(): void {
  const role = perRole(() => ({ hasAsked: false }))
  // The host may have started the game with a gift. It comes by mail.
  HomeControl.getInstance().on('EVENT_ARRIVED', role, () => {
    const giftId = PageGlobals.getTTGameCdkey()
    if (giftId && !role.hasAsked) SendRole.__cs__p_role_douyingiftreceive({ giftId, useMail: true })
    role.hasAsked = true
  })

  // The role's own replies show the gift, or say why there is none.
  RecieveRole.handle({
    __sc__p_role_getcdkreward({ errorcode }) {
      if (!errorcode) closeSettings()
    },
    __sc__p_role_douyingiftreceive({ errCode, context }) {
      if (!errCode && !context.useMail) closeSettings()
    },
  })
}

function closeSettings(): void {
  const { exchange, setting, menu } = settingScenes
  for (const { id } of [exchange, setting, menu]) SceneControl.getInstance().popSceneByID(id)
}
