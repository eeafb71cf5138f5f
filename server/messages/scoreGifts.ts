import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as roleMessages } from '@/modules/protocol/role'
import { scoreGifts } from '../../content/mall'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { purchasesOf } from '../till'
import { now } from '../time'
import { mapOf, mapOfOne } from '../wire'

// Packs that are on offer for a while after a new best in trophies.

/** When each one that has been offered ends, by its recharge id. */
const ends = kept('scoreGifts', (): Record<number, number> => ({}))

const isGift = (rechargeID: number): boolean => scoreGifts.some(({ id }) => id === rechargeID)
const isOpen = (role: Role, rechargeID: number): boolean => now() < (ends(role)[rechargeID] ?? 0)

const messages = answering(roleMessages, {
  __cs__p_role_getscorerecharge(_, { role }) {
    tellGifts(role)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  welcome(role) {
    offerNext(role)
    tellGifts(role)
  },
  deed(role, deed) {
    if (deed.name === 'reachedScore' ? offerNext(role) : deed.name === 'recharged' && isGift(deed.recharge))
      tellGifts(role)
  },
  refusesRecharge: (role, { id }) => isGift(id) && !isOpen(role, id),
}

/** Gives whether a new one has opened. */
function offerNext(role: Role): boolean {
  const gift = scoreGifts.findLast(({ score }) => score <= attribute(role, Attr.ROLE_ATTR_MAX_SCORE))
  if (!gift || gift.id in ends(role)) return false
  ends(role)[gift.id] = now() + gift.hours * 3600
  return true
}

function tellGifts(role: Role): void {
  const groups = scoreGifts
    .filter(({ id }) => isOpen(role, id))
    .map(
      ({ id }) =>
        [
          id,
          { refreshTime: ends(role)[id], units: mapOf([[id, { buyNum: purchasesOf(role, id).total }]]) },
        ] as const,
    )
  tell(role, roleMessages.Role_SynScoreRechargeData, {
    scoreRecharge: mapOfOne({ groups: mapOf(groups) }),
  })
}
