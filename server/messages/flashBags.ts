import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as roleMessages } from '@/modules/protocol/role'
import { SecKillRechargeGroupTableData, SecKillRechargeTableData } from '@/staticdata/funds'
import { answering } from '../answering'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { now } from '../time'
import { mapOfOne } from '../wire'

// A hero that reaches a level brings a bag on sale: once in a role's life, and for some hours.

type Bag = SecKillRechargeTableData

/** By bag: when it ends, in the order of their granting. A bag that was bought has ended. */
const granted = kept('flashBags', (): { bagID: number; ends: number }[] => [])

const bags = () => rowsOf(SecKillRechargeTableData)
const groupOf = ({ condItemID }: Bag) =>
  rowsOf(SecKillRechargeGroupTableData).find(group => group.condItemID === condItemID)!

const onSale = (role: Role) =>
  granted(role).flatMap(grant => {
    const bag = bags().find(({ bagID }) => bagID === grant.bagID)
    return bag && now() < grant.ends ? { bag, grant } : []
  })

function dataOf(role: Role) {
  const data = onSale(role).map(({ bag, grant }) => ({
    groupID: groupOf(bag).groupID,
    bagID: bag.bagID,
    rechargeID: bag.rechargeID,
    refreshTime: grant.ends,
  }))
  return { secVec: [{ groups: mapOfOne({ data }) }] }
}

const tellBags = (role: Role): void => tell(role, roleMessages.Role_GetSecKillRecharge, dataOf(role))

function grant(role: Role, due: readonly Bag[]): void {
  const fresh = due.filter(({ bagID }) => !granted(role).some(had => had.bagID === bagID))
  for (const { bagID, refreshTime } of fresh) granted(role).push({ bagID, ends: now() + refreshTime })
  if (fresh.length) tellBags(role)
}

const earnedBy = (role: Role, hero: number, level: number): Bag[] =>
  bags().filter(
    bag =>
      bag.condHeroLevel === level &&
      bag.condLevel <= attribute(role, Attr.ROLE_ATTR_LEVEL) &&
      // Nobody is sold what they can't use yet.
      bag.condScore <= attribute(role, Attr.ROLE_ATTR_MAX_SCORE) &&
      groupOf(bag).watchItemID.includes(hero),
  )

const messages = answering(roleMessages, { __cs__p_role_getseckillrecharge: (_, { role }) => dataOf(role) })

export const feature: Feature = {
  messages,
  welcome: tellBags,
  deed(role, deed) {
    if (deed.name === 'raisedHero') grant(role, earnedBy(role, deed.hero, deed.level))
    const sold = deed.name === 'recharged' && onSale(role).find(({ bag }) => bag.rechargeID === deed.recharge)
    if (!sold) return
    sold.grant.ends = 0
    tellBags(role)
  },
  veteran: role => grant(role, bags().slice(0, 3)),
  refusesRecharge: (role, { id }, count) =>
    bags().some(({ rechargeID }) => rechargeID === id) &&
    (count > 1 || !onSale(role).some(({ bag }) => bag.rechargeID === id)),
}
