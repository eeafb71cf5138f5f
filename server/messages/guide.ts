import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as roleMessages } from '@/modules/protocol/role'
import { FIRST_GOODS, GUIDE_PLAN } from '../../content/guide'
import { answering, DONE } from '../answering'
import { attribute, attributes, setAttribute } from '../attributes'
import { change, stacksOf } from '../bag'
import type { Feature } from '../features'
import { heroesOf } from '../heroes'
import { lineUps } from '../lineUps'

const messages = answering(roleMessages, {
  /** Nothing is paid by it, so it is believed. A guide that begins anew takes no progress back. */
  __cs__p_role_setguide({ guide }, { role }) {
    if (guide > attribute(role, Attr.ROLE_ATTR_GUIDE)) setAttribute(role, Attr.ROLE_ATTR_GUIDE, guide)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  /** With one line-up and little else, so that the first rewards matter. */
  newcomer(role) {
    Object.assign(attributes(role), { [Attr.ROLE_ATTR_GUIDE]: 0, [Attr.ROLE_ATTR_GUIDEGROUPID]: GUIDE_PLAN })
    const { arrays, chosen } = lineUps(role)
    for (const id of Object.keys(arrays)) arrays[Number(id)] = [...arrays[chosen]]
    for (const hero of heroesOf(role)) if (!arrays[chosen].includes(hero.id)) hero.count = 0
    for (const stack of stacksOf(role))
      stack.count = FIRST_GOODS.find(({ dropID }) => dropID === stack.id)?.dropNum ?? stack.count
    change(role, stacksOf(role))
  },
}
