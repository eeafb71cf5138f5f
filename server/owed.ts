import type { Drop } from '@/modules/item_datas/itemKinds'
import { EVENT_MAIL } from '../content/gameEvent'
import type { WordKey } from '../content/words'
import { summed } from './drops'
import { mailsOf, rewrite, sendMail } from './mailbox'
import { isResident, type Role } from './roles'
import { dayOf } from './time'

/**
 * Whatever a player has earned or paid for, and not taken when its time ends, comes by mail. What ends on one day comes in
 * one mail, which names all of it.
 */
export function mailOwed(role: Role, source: WordKey, owed: readonly Drop[]): void {
  if (!owed.length || isResident(role)) return
  const today = mailsOf(role).find(
    ({ letter, created, isRead, isClaimed }) =>
      'sources' in letter && !isRead && !isClaimed && dayOf(created) === dayOf(),
  )
  const { annex = [], sources = [] } = (today?.letter as { annex?: Drop[]; sources?: WordKey[] }) ?? {}
  const letter = {
    mailID: EVENT_MAIL,
    sources: [...new Set([...sources, source])],
    annex: [...annex, ...summed(owed)],
  }
  if (today) rewrite(role, today, letter)
  else sendMail(role, letter)
}
