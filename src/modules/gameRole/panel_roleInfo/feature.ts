import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { CRIT_DAMAGE } from '@/modules/herocultivatemain/growth'
import { heroHooks } from '@/modules/herocultivatemain/heroHooks'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { playerHooks } from '@/modules/panels/playerHooks'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { openOwnProfile, openProfile, receiveSimpleInfo } from '../profileWays'
import { frameBonus, headBonus, mapSkinBonus } from '../vos/lookBonus'
import { VoHonourPrivilegeControl } from '../vos/VoHonourPrivilegeControl'

const RENAME_REFUSALS = ['roleinfo_rename_same', 'roleinfo_rename_fail'] as const

export function plugIn(): void {
  const store = VoHonourPrivilegeControl.getInstance()

  go.profile = openOwnProfile
  playerHooks.openProfile = openProfile
  game.useHostHead = url => store.recieveC_Role_SetUrlHead(url, !!url)
  Object.assign(heroHooks, { headBonus, frameBonus, mapSkinBonus })
  heroHooks.attributes.push(() => {
    const value = Math.round(100 * (headBonus() + frameBonus() + mapSkinBonus()))
    return value ? [{ type: CRIT_DAMAGE, value }] : []
  })

  // What is worn changes with the role's attributes, which come before these replies.
  RecieveRole.handle({
    __sc__p_role_getrolesimpleinfo: receiveSimpleInfo,
    __sc__p_role_getcountryprovincerankinfo: confirmed(ranks => store.receiveRanks(ranks)),
    __sc__p_role_modifyrolename(reply) {
      const other = isOverseas() ? 'hint_text_4' : 'role_modifyrolename error='
      if (isRefused(reply, RENAME_REFUSALS[reply.errorcode - 1] ?? other)) return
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
