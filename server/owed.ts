import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { goods } from '../content/allGoods'
import { EVENT_MAIL } from '../content/gameEvent'
import type { WordKey } from '../content/words'
import { give } from './bag'
import { summed } from './drops'
import { mailsOf, rewrite, sendMail } from './mailbox'
import { isResident, type Role } from './roles'
import { dayOf, present } from './time'

const opening = new Set(goods.filter(({ opensPrizes }) => opensPrizes).map(({ id }) => id))

/**
 * Whatever a player has earned or paid for, and not taken when its time ends, comes by mail. What ends on one day, or while
 * its player is away, comes in one mail, which names all of it.
 */
export function mailOwed(role: Role, source: WordKey, all: readonly Drop[]): void {
  const points = all.filter(({ dropType, dropID }) => dropType === DropType.item && opening.has(dropID))
  const owed = all.filter(drop => !points.includes(drop))
  if (points.length) give(role, points)
  if (!owed.length || isResident(role)) return
  const today = mailsOf(role).find(
    ({ letter, created, isRead, isClaimed }) =>
      'sources' in letter &&
      letter.mailID === EVENT_MAIL &&
      !isRead &&
      !isClaimed &&
      (!created || dayOf(created) === dayOf(present())),
  )
  const { annex = [], sources = [] } = (today?.letter as { annex?: Drop[]; sources?: WordKey[] }) ?? {}
  const letter = {
    mailID: EVENT_MAIL,
    sources: [...new Set([...sources, source])],
    annex: summed([...annex, ...owed]),
  }
  if (today) rewrite(role, today, letter)
  else sendMail(role, letter)
}
