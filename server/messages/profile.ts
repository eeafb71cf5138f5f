import { isAllowedName } from '@/modules/createrole/roleName'
import { CRIT_DAMAGE } from '@/modules/herocultivatemain/growth'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemHeadFrameTableData, ItemHeadTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { ItemMapSkinTableData } from '@/staticdata/looks'
import { CountryProvinceTableData } from '@/staticdata/player'
import { ModifyNameNumTableData } from '@/staticdata/shop'
import type { Int64 } from '@/utils/Int64'
import { isHostPicture } from '@/utils/isHostPicture'
import { veteranLooks } from '../../content/looks'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { countOf, give, stackOf, stacksOf, take } from '../bag'
import type { Feature } from '../features'
import { kept } from '../kept'
import { isTakenName } from '../names'
import { cardOf, findByShowId, presence } from '../people'
import type { Player } from '../player'
import { profileOf } from '../profiles'
import { type Role, worldOf } from '../roles'
import { trophiesOf } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'

// A role's name and looks, and what others may look up of it.

const Renamed = { taken: 1, invalid: 2 } as const
const SECRET_SEX = 2
const RANKED = 100

/** By attribute: what is worn when a look has run out. */
const USUAL_LOOKS = [
  [Attr.ROLE_ATTR_HEADID, settings.createRole_headID.value],
  [Attr.ROLE_ATTR_HEADFRAMEID, Number.parseInt(settings.player_head_id_need_quality.value, 10)],
  [Attr.ROLE_ATTR_CHATBUBBLEID, 0],
  [Attr.ROLE_ATTR_MAPSKINID, settings.item_id_define_mapskin.value],
] as const

/** By attribute: the last look worn there that lasts for ever. It comes back after a timed one. */
const lastingLooks = kept('lasting looks', (): Record<number, number> => ({}))

const wearing =
  (index: number, ...types: number[]) =>
  ({ itemUUID }: { itemUUID: Int64 }, { role }: Player) => {
    const id = stackOf(role, itemUUID)?.id ?? 0
    if (!types.includes(rowOf(ItemTableData, id)?.type ?? 0)) return INVALID
    const worn = attribute(role, index)
    if (!rowOf(ItemTableData, worn)?.expiryTime) lastingLooks(role)[index] = worn
    setAttribute(role, index, id)
    return DONE
  }

const messages = answering(roleMessages, {
  __cs__p_role_modifyrolename({ name }, { role }) {
    const renames = attribute(role, Attr.ROLE_ATTR_MODIFYNAMENUM)
    const price = rowsOf(ModifyNameNumTableData).findLast(({ id }) => id <= renames)?.cost
    if (!isAllowedName(name)) return { errorcode: Renamed.invalid }
    const others = worldOf(role).roles.filter(other => other !== role)
    if (name === role.name || isTakenName(name, others)) return { errorcode: Renamed.taken }
    if (!price || !take(role, price)) return { errorcode: Refusal.lacking }
    role.name = name
    setAttribute(role, Attr.ROLE_ATTR_MODIFYNAMENUM, renames + 1)
    return DONE
  },
  __cs__p_role_modifysex({ sex }, { role }) {
    if (sex < 0 || sex > SECRET_SEX) return INVALID
    setAttribute(role, Attr.ROLE_ATTR_SEX, sex)
    return DONE
  },

  __cs__p_role_headup: wearing(Attr.ROLE_ATTR_HEADID, ItemType.head, ItemType.framelessHead),
  __cs__p_role_headframeup: wearing(Attr.ROLE_ATTR_HEADFRAMEID, ItemType.headFrame),
  __cs__p_role_chatbubbleup: wearing(Attr.ROLE_ATTR_CHATBUBBLEID, ItemType.chatBubble),
  __cs__p_role_itemmapskinup: wearing(Attr.ROLE_ATTR_MAPSKINID, ItemType.mapSkin),
  __cs__p_role_seturlhead({ headUrl, isUrlHead }, { role }) {
    if (isUrlHead && !isHostPicture(headUrl)) return INVALID
    presence(role).headUrl = isUrlHead ? headUrl : ''
    setAttribute(role, Attr.ROLE_ATTR_ISURLHEAD, Number(isUrlHead))
    return DONE
  },

  __cs__p_role_getrolesimpleinfo({ showID }, { role }) {
    const other = findByShowId(role, showID)
    if (!other) return { errorcode: Refusal.invalid, showID }
    return { showID, roleAbstract: { ...profileOf(other), ...cardOf(other) } }
  },
  /** A zone is the whole country here. */
  __cs__p_role_getcountryprovincerankinfo({ showID }, { role }) {
    const asked = findByShowId(role, showID)
    if (!asked) return { showID }
    const { roles } = worldOf(role)
    const provinceID = provinceOf(asked)
    const neighbours = roles.filter(other => provinceOf(other) === provinceID)
    return {
      showID,
      countryRank: placeAmong(roles, asked),
      provinceRank: placeAmong(neighbours, asked),
      provinceID,
    }
  },
})

/** Players on one machine have no addresses that tell where they live, so their ids do. */
const provinceOf = ({ id }: Role): number => {
  const all = rowsOf(CountryProvinceTableData)
  return all[Number(BigInt(id) % BigInt(all.length))].provinceID
}

/** By trophies; 0 for whoever has none or stands too low. */
function placeAmong(roles: readonly Role[], role: Role): number {
  const own = trophiesOf(role)
  const place = roles.filter(other => trophiesOf(other) > own).length + 1
  return own && place <= RANKED ? place : 0
}

function takeOffExpired(role: Role): void {
  for (const [index, usual] of USUAL_LOOKS) {
    const worn = attribute(role, index)
    if (rowOf(ItemTableData, worn)?.expiryTime && !countOf(role, worn))
      setAttribute(role, index, lastingLooks(role)[index] || usual)
  }
}

/** Every look that a role owns counts, worn or not. */
function collectionBonus(role: Role) {
  const owned = new Set(stacksOf(role).map(({ id }) => id))
  const looks = [
    ...rowsOf(ItemHeadTableData),
    ...rowsOf(ItemHeadFrameTableData),
    ...rowsOf(ItemMapSkinTableData),
  ]
  return looks.flatMap(({ id, allAttr: [bonus] }) =>
    bonus && owned.has(id) ? { type: CRIT_DAMAGE, value: bonus.value } : [],
  )
}

export const feature: Feature = {
  messages,
  profile: role => ({ legendarymark: countOf(role, settings.item_id_legendary_mark.value) }),
  heroAttributes: collectionBonus,
  welcome: takeOffExpired,
  heartbeat: takeOffExpired,
  farewell(role) {
    presence(role).left = now()
  },
  veteran: role =>
    give(
      role,
      veteranLooks.map(id => item(id)),
    ),
}
