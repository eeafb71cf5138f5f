import { SceneControl } from '@/common/scene/SceneControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { showRewards } from '@/modules/gameItems/showRewards'
import { perRole } from '@/modules/gamestate/perRole'
import { HintControl } from '@/modules/hint/HintControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { settingScenes } from '../scenes'

const DOUYIN_CODES = [28001003, 28001005, 28001006, 28001007, 28001008, 28006040]
const DOUYIN_OTHER = 28006041

const hasWord = (code: number): boolean => (code >= -6 && code <= 11) || code === 14
const tellRefusal = (code: number): void => HintControl.getInstance().hint(`GiftChange_code_${code}` as string)

export function plugIn(): void {
  const role = perRole(() => ({ hasAsked: false }))
  // The host may have started the game with a gift. It comes by mail.
  HomeControl.getInstance().on(HomeControl.EVENT_ARRIVED, role, () => {
    const giftId = PageGlobals.getTTGameCdkey()
    if (giftId && !role.hasAsked) SendRole.__cs__p_role_douyingiftreceive({ giftId, useMail: true })
    role.hasAsked = true
  })

  RecieveRole.handle({
    __sc__p_role_getcdkreward({ errorcode, prize }) {
      if (!errorcode) showGift(prize)
      else if (hasWord(errorcode)) tellRefusal(errorcode)
    },
    __sc__p_role_douyingiftreceive({ errCode, prize, context }) {
      if (context.useMail) return
      if (!errCode) showGift(prize)
      else tellRefusal(hasWord(errCode) || DOUYIN_CODES.includes(errCode) ? errCode : DOUYIN_OTHER)
    },
  })
}

function showGift(prize: readonly Drop[]): void {
  const { exchange, setting, menu } = settingScenes
  for (const { id } of [exchange, setting, menu]) SceneControl.getInstance().popSceneByID(id)
  if (prize.length) showRewards(prize)
}
