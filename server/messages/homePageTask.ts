import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login } from '@/modules/protocol/login'
import { answering, DONE } from '../answering'
import { setAttribute } from '../attributes'
import { did } from '../deeds'
import type { Feature } from '../features'

const messages = answering(login, {
  // A real server asks the host. This one believes who has been to the game centre, as it believes "paid".
  __cs__p_role_queryzfbhomepage(_, { role }) {
    setAttribute(role, Attr.ROLE_ATTR_ZFB_ADDHOMEPAGE, 1)
    did(role, 'pinnedGame')
    return DONE
  },
})

export const feature: Feature = { messages }
