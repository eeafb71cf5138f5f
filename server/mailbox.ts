import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { MailParam, MailState, roleemail } from '@/modules/protocol/roleemail'
import { MailTableData } from '@/staticdata/player'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import type { WordKey } from '../content/words'
import { kept } from './kept'
import { hears, type Role, tell } from './roles'
import { rowOf } from './tables'
import { dayOf, now, present, startOf } from './time'
import { int64Of } from './wire'

// The mails of roles. Other features write with `sendMail`, also to one who is away.

/** A row of the mail table and what fills its text, or a text of its own. */
type Letter = { readonly annex?: readonly Drop[] } & (
  | { readonly mailID: number; readonly values?: readonly (number | string)[] }
  /** The words that name where its goods come from fill the text. */
  | { readonly mailID: number; readonly sources: readonly WordKey[] }
  | { readonly title: string; readonly fromName: string; readonly msg: string }
)

export interface Mail {
  readonly id: number
  /** When its player first had it, in UTC seconds: until they come, it is 0 and no day counts. */
  created: number
  letter: Letter
  isRead: boolean
  isClaimed: boolean
}

const DAYS_KEPT = Number(settings.role_mail_max_day.value)

const firstLetters = ({ name }: Role): Letter[] => [
  { mailID: 1, values: [name], annex: [item(ItemId.diamond, 100), item(ItemId.rainbow, 10)] },
  { mailID: 2, values: [DAYS_KEPT], annex: [item(ItemId.gold, 1000)] },
  { mailID: 3 },
]

const newMail = (role: Role, id: number, letter: Letter): Mail => ({
  id,
  created: hears(role) ? present() : 0,
  letter,
  isRead: false,
  isClaimed: false,
})

const mailbox = kept('mail', role => {
  const mails = firstLetters(role).map((letter, at) => newMail(role, at + 1, letter))
  return { mails, lastId: mails.length, lastLogin: 0 }
})

export const mailsOf = (role: Role): readonly Mail[] => mailbox(role).mails

/** Its text stands nowhere else, as a code that was won: it is never deleted along with others. */
export const isKeepsake = ({ letter }: Mail): boolean =>
  'mailID' in letter && !!rowOf(MailTableData, letter.mailID)?.isKeepsake

/** By calendar days, as the player reads what is left of it: the last one is whole. */
const lastDayOf = ({ created }: Mail): number => dayOf(created) + DAYS_KEPT

/** For the login: a mail that a player has been shown stays theirs until they come again. */
export function renewMails(role: Role): void {
  const box = mailbox(role)
  const { mails, lastLogin = 0 } = box
  for (const mail of mails) {
    const isOfUse = annexOf(mail).length > 0 || isKeepsake(mail)
    const isMissed = lastLogin < lastDayOf(mail) && lastDayOf(mail) < dayOf()
    // If its last day has passed while its player was away, it is today.
    if (mail.created && isOfUse && isMissed) mail.created = startOf(dayOf() - DAYS_KEPT)
    mail.created ||= now()
    // Nobody is called to a mail that was read: a gift that was only looked at would be forgotten.
    if (annexOf(mail).length) mail.isRead = false
  }
  box.mails = mails.filter(mail => dayOf() <= lastDayOf(mail))
  box.lastLogin = dayOf()
}

export const annexOf = (mail: Mail): readonly Drop[] => (mail.isClaimed ? [] : (mail.letter.annex ?? []))

export function sendMail(role: Role, letter: Letter): void {
  const box = mailbox(role)
  const mail = newMail(role, ++box.lastId, letter)
  box.mails.push(mail)
  tellChanged(role, [mail])
}

/** Puts another letter into a mail that the player has not opened yet. */
export function rewrite(role: Role, mail: Mail, letter: Letter): void {
  mail.letter = letter
  tellChanged(role, [mail])
}

export function tellChanged(role: Role, mails: readonly Mail[]): void {
  tell(role, roleemail.Role_SynMailData, { changeMail: mails.map(recordOf) })
}

export function deleteMails(role: Role, mails: readonly Mail[]): void {
  const box = mailbox(role)
  box.mails = box.mails.filter(mail => !mails.includes(mail))
  tell(role, roleemail.Role_SynMailData, { deleteMail: mails.map(mail => int64Of(mail.id)) })
}

/** A mail as messages carry it. */
export function recordOf(mail: Mail) {
  const { letter } = mail
  const values = 'values' in letter ? letter.values : undefined
  const sources = 'sources' in letter && { type: MailParam.words, paramString: letter.sources.join() }
  return {
    ...mail.letter,
    mailUUID: int64Of(mail.id),
    // One that came while the line was broken counts from the next login on.
    createTime: mail.created || present(),
    state: mail.isRead ? MailState.read : MailState.unread,
    annex: { annex: annexOf(mail) },
    param: sources
      ? [sources]
      : values?.map(value =>
          typeof value === 'number'
            ? { type: MailParam.number, paramInt: value }
            : { type: MailParam.text, paramString: value },
        ),
  }
}
