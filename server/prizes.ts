import type { Drop } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import type { WordKey } from '../content/words'
import { give } from './bag'
import { roll } from './drops'
import { mailOwed } from './owed'
import type { Role } from './roles'

// What can be claimed is said once, as a list. The claim pays from it, and so does the mail when its time is over.

interface Prize<Key> {
  readonly key: Key
  readonly prize?: readonly Drop[]
  /** Rolled when it is taken, since the list is also asked for what waits. */
  readonly drop?: number
}

export interface Reached<Key = number> {
  /** All that are reached, whether they are taken or not. */
  readonly prizes: readonly Prize<Key>[]
  /** The keys of those that are taken: mostly a list among the feature's data. */
  readonly taken: { includes(key: Key): boolean; push(key: Key): unknown }
}

const contentOf = ({ prize = [], drop }: Prize<unknown>): Drop[] => [...prize, ...(drop ? roll(drop) : [])]

/** Pays one prize; or else gives the refusal. */
export function claimOne<Key>(role: Role, { prizes, taken }: Reached<Key>, key: Key): Drop[] | number {
  if (taken.includes(key)) return Refusal.taken
  const due = prizes.find(each => each.key === key)
  if (!due) return Refusal.notReached
  taken.push(key)
  const rewards = contentOf(due)
  give(role, rewards)
  return rewards
}

export const hasPrize = <Key>({ prizes, taken }: Reached<Key>): boolean =>
  prizes.some(({ key }) => !taken.includes(key))

/** Marks all that wait as taken, and gives them unpaid. */
export const takeAll = <Key>({ prizes, taken }: Reached<Key>): Drop[] =>
  prizes.flatMap(due => {
    if (taken.includes(due.key)) return []
    taken.push(due.key)
    return contentOf(due)
  })

/** For `keptFor`: when the period is over, what waited in it comes by mail. */
export const mailLeft =
  <T>(source: WordKey, ...lists: ((role: Role, data: T, period: number) => Reached<any>)[]) =>
  (role: Role, data: T, period: number): void => {
    for (const reached of lists) mailOwed(role, source, takeAll(reached(role, data, period)))
  }
