import { Enum_ONOFF_ID as Switch } from '@/modules/protocol/data/enum/role'
import { gmopenadverttick } from '@/modules/protocol/gmopenadverttick'
import type { Feature } from '../features'
import { tell } from '../roles'
import { mapOf } from '../wire'

/** To the client, a function is closed until the server has switched it on. */
const OPEN = [
  Switch.ONOFF_ID_AD,
  Switch.ONOFF_ID_APPRENTICE,
  Switch.ONOFF_ID_CDKEY_OPEN,
  Switch.ONOFF_ID_MYSTIC_REALM,
  Switch.ONOFF_ID_TAP_COMMUNITY,
  Switch.ONOFF_ID_FUNC_FOREVER_RESOUND,
  Switch.ONOFF_ID_FUNC_SOCIATY_DINNER,
]

export const feature: Feature = {
  welcome: role =>
    tell(role, gmopenadverttick.Role_OnOffDataInfo, { OnOffData: mapOf(OPEN.map(id => [id, 1])) }),
}
