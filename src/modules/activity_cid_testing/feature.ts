import { SceneControl } from '@/common/scene/SceneControl'
import { tellPage } from '@/globals/PageGlobals'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { guideHooks } from '@/modules/guide/guideHooks'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { CERTIFIED, type PTCL_S_Role_SynIndulge, RecieveLogin, SendLogin } from '@/modules/protocol/login'
import { go } from '@/modules/utils/go'
import { __ageHandler, askRealName, mandatoryOffline, tellOfAdult, verifySuccessfully } from './ageChecks'
import { LimitText } from './LimitText'
import { PlayTimeNotices } from './PlayTimeNotices'
import { cidScenes } from './scenes'
import { limitText, VOCidTesting } from './vos/VOCidTesting'

export function plugIn(): void {
  const store = VOCidTesting.getInstance()
  const scenes = SceneControl.getInstance()
  const notices = new PlayTimeNotices()
  const visit = perRole(() => ({ m_isOneOpen: false, isTimeUp: false }))

  function endVisit(): void {
    store.m_isMandatory = true
    mandatoryOffline()
  }

  function takePlayTime({ bIndulge, indulgeTime, indulgeDayOnlineTime }: PTCL_S_Role_SynIndulge): void {
    store.update(bIndulge, indulgeTime, indulgeDayOnlineTime)
    notices.recieveServerData(bIndulge, indulgeDayOnlineTime, indulgeTime)
    if (bIndulge && !indulgeTime) ReconnectControl.getInstance().isOffAutoReconnect = true
  }

  HomeControl.getInstance().on('EVENT_ARRIVED', store, () => {
    if (!visit.m_isOneOpen) __ageHandler(true)
    visit.m_isOneOpen = true
    if (visit.isTimeUp) endVisit()
  })
  MeControl.getInstance().on('RESORCE_CHANGE', store, (index?: number) => {
    if (index === Attr.ROLE_ATTR_INDULGE_BIRTH) verifySuccessfully()
  })
  GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', store, () => {
    for (const { id } of [cidScenes.realName, cidScenes.countdown]) scenes.popSceneByID(id)
  })

  go.realName = () => askRealName(true)
  tellPage({
    SorbeIndulge: () => SendLogin.__cs__p_role_sorbeindulge({}),
    drellinRecieveFCM: verifySuccessfully,
  })

  RecieveLogin.handle({
    __sc__p_login_requestrole({ bIndulge }) {
      store.m_isMandatory = bIndulge
      if (bIndulge) LoginControl.getInstance().logOut(limitText(LimitText.noTimeLeft))
    },
    __sc__p_role_synroledata: takePlayTime,
    __sc__p_role_synindulge: takePlayTime,
    __sc__p_role_indulgearrivaltime: () => __ageHandler(false),
    __sc__p_role_indulgelogout() {
      // First the player reads how the battle has ended.
      if (guideHooks.isOver()) visit.isTimeUp = true
      else endVisit()
    },
    __sc__p_role_setindulgebirth({ errorcode }) {
      if (errorcode) return hint(limitText(LimitText.badNumber))
      scenes.popSceneByID(cidScenes.realName.id)
      if (store.isUnderAge) verifySuccessfully()
      else tellOfAdult()
    },
    __sc__p_role_sorbeindulge({ errorcode }) {
      if (errorcode === CERTIFIED) store.role.m_isCertification = true
    },
  })
}
