import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { VipTableData } from '@/staticdata/shop'
import { answering } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { give, take } from '../bag'
import { roll } from '../drops'
import { refused } from '../events/runs'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// What a role has spent makes its VIP level. Each level has a gift that can be bought once.

const CENTS_PER_POINT = 10

const bought = kept('vip gifts', (): number[] => [])

const dataOf = (role: Role) => ({ gifts: mapOf(bought(role).map(gift => [gift, 1])) })

function followSpending(role: Role): void {
  const points = Math.floor(attribute(role, Attr.ROLE_ATTR_RECHARGENUM) / CENTS_PER_POINT)
  setAttribute(role, Attr.ROLE_ATTR_VIPEXP, points)
  setAttribute(
    role,
    Attr.ROLE_ATTR_VIPLEVEL,
    rowsOf(VipTableData).findLast(({ maxExp }) => points >= maxExp)!.id,
  )
}

const messages = answering(roleMessages, {
  __cs__p_role_syncvipgiftdata: (_, { role }) => dataOf(role),
  __cs__p_role_buyvipgift({ gift }, { role }) {
    const level = rowsOf(VipTableData).find(row => row.gift === gift)
    if (!level) return refused(Refusal.invalid)
    if (attribute(role, Attr.ROLE_ATTR_VIPLEVEL) < level.id) return refused(Refusal.notReached)
    if (bought(role).includes(gift)) return refused(Refusal.taken)
    if (!take(role, level.cost)) return refused(Refusal.lacking)
    const rewards = roll(gift)
    bought(role).push(gift)
    give(role, rewards)
    tell(role, roleMessages.Role_SyncVipGiftData, dataOf(role))
    return { rewards }
  },
})

export const feature: Feature = {
  messages,
  dawn: followSpending,
  deed(role, { name }) {
    if (name === 'recharged') followSpending(role)
  },
}
