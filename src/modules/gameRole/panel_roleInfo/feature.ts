import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { CRIT_DAMAGE } from '@/modules/herocultivatemain/growth'
import { heroHooks } from '@/modules/herocultivatemain/heroHooks'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { openOwnProfile, receiveSimpleInfo } from '../profileWays'
import { frameBonus, headBonus, mapSkinBonus } from '../vos/lookBonus'
import { VoHonourPrivilegeControl } from '../vos/VoHonourPrivilegeControl'

export function plugIn(): void {
  const store = VoHonourPrivilegeControl.getInstance()

  go.profile = openOwnProfile
  game.useHostHead = url => store.recieveC_Role_SetUrlHead(url, !!url)
  heroHooks.attributes.push(() => {
    const value = Math.round(100 * (headBonus() + frameBonus() + mapSkinBonus()))
    return value ? [{ type: CRIT_DAMAGE, value }] : []
  })

  // What is worn changes with the role's attributes, which come before these replies.
  RecieveRole.handle({
    __sc__p_role_getrolesimpleinfo: receiveSimpleInfo,
    __sc__p_role_getcountryprovincerankinfo: confirmed(ranks => store.receiveRanks(ranks)),
    // Its refusals are told with those of the role's other requests.
    __sc__p_role_modifyrolename({ errorcode }) {
      if (errorcode) return
      store.recieveRole_modifyrolename()
      AlertControl.getInstance().alertOnlyText(word('roleinfo_rename_success'), AlertButtons.confirm)
    },
    __sc__p_role_modifysex: confirmed(),
    __sc__p_role_headup: confirmed(),
    __sc__p_role_headframeup: confirmed(),
    __sc__p_role_seturlhead: confirmed(),
    __sc__p_role_chatbubbleup: confirmed(),
    __sc__p_role_itemmapskinup: confirmed(() =>
      hint('map_skin_up_over', ItemTableDataUtils.getName(MeControl.getInstance().voRole.mapSkinID)),
    ),
  })
}
