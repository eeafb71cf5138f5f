import type { Drop } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import type { WordKey } from '../content/words'
import { give } from './bag'
import { roll, summed } from './drops'
import { refused } from './events/runs'
import { mailOwed } from './owed'
import type { Role } from './roles'

// What can be claimed is said once, as a list. The claim pays from it, and so does the mail when its time is over.

interface Prize<Key> {
  readonly key: Key
  readonly prize?: readonly Drop[]
  /** Rolled when it is taken, since the list is also asked for what waits. */
  readonly drop?: number | readonly number[]
}

export interface Reached<Key = number> {
  /** All that are reached, whether they are taken or not. */
  readonly prizes: readonly Prize<Key>[]
  /** The keys of those that are taken: mostly a list among the feature's data. */
  readonly taken: { includes(key: Key): boolean; push(key: Key): unknown }
}

interface Goal extends Omit<Prize<number>, 'key'> {
  readonly need: number
}

/**
 * Prizes for so many wins, draws or points. What they need is their key. `taken` belongs to these goals alone, and follows
 * them.
 */
export function reachedBy(count: number, goals: readonly Goal[], taken: number[]): Reached {
  followGoals(taken, goals)
  return {
    prizes: goals.filter(({ need }) => need <= count).map(goal => ({ ...goal, key: goal.need })),
    taken,
  }
}

/**
 * An update may change goals while players are on their way. What was taken for one that is gone counts for the lowest that
 * is left: else its prize would be paid twice.
 */
function followGoals(taken: number[], goals: readonly Goal[]): void {
  const needs = goals.map(({ need }) => need)
  const left = needs.filter(need => !taken.includes(need)).sort((one, other) => one - other)
  for (const [at, need] of taken.entries()) if (!needs.includes(need)) taken[at] = left.shift() ?? need
}

/** Where no list remembers what is taken, but one mark. */
export const marked = <Name extends string>(data: Record<Name, boolean>, name: Name) => ({
  includes: () => data[name],
  push: () => {
    data[name] = true
  },
})

const contentOf = ({ prize = [], drop = [] }: Prize<unknown>): Drop[] => [
  ...prize,
  ...[drop].flat().flatMap(id => (id ? roll(id) : [])),
]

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

/** The answer to the claim of one prize. `told` sends the player's new data before it. */
export const paid = <Key>(role: Role, list: Reached<Key>, key: Key, told: () => void) =>
  answerOf(claimOne(role, list, key), told)

/** The same for all that wait in these lists. */
export function paidAll(role: Role, lists: readonly Reached<any>[], told: () => void) {
  if (!lists.some(hasPrize)) return refused(Refusal.notReached)
  const rewards = summed(lists.flatMap(takeAll))
  give(role, rewards)
  return answerOf(rewards, told)
}

function answerOf(rewards: Drop[] | number, told: () => void) {
  if (typeof rewards === 'number') return refused(rewards)
  told()
  return { rewards, prize: rewards, prizes: rewards }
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

/** Mails all that waits. What is taken may open more: the points of a task, the next layer of a board. */
export function mailAll(role: Role, source: WordKey, lists: () => readonly Reached<any>[]): void {
  for (let list = lists().find(hasPrize); list; list = lists().find(hasPrize))
    mailOwed(role, source, takeAll(list))
}

/** For `keptFor`: when the period is over, what waited in it comes by mail. */
export const mailLeft =
  <T>(source: WordKey, ...lists: ((role: Role, data: T, period: number) => Reached<any>)[]) =>
  (role: Role, data: T, period: number): void =>
    mailAll(role, source, () => lists.map(reached => reached(role, data, period)))
