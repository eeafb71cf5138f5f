import type { CSVPveBuffGroup } from '@/staticdata/skills'
import { RoleType } from '../kinds'
import type { AbsPveBuff } from './AbsPveBuff'

// How the buffs of one type on one holder count together. Such lists are short, and reading a value may lead here
// again: so they are walked several times, and nothing is kept aside.

type Buffs = readonly AbsPveBuff[]

/** An `attributeLimit.limitType`: the limit is a share of the holder's base attribute. */
const OF_BASE = 2
/** A group's `limitType`. */
const Bound = { upper: 1, lower: -1 } as const

/** Within one speed level values add up, those below 0 as a divisor; the levels multiply. */
export function attackSpeedProduct(buffs: Buffs): number {
  let product = 1
  for (let first = 0; first < buffs.length; first++) {
    if (!isFirstOf(buffs, first, 'towerAttackSpeedLevel')) continue
    const level = buffs[first].csvPveBuffData.towerAttackSpeedLevel
    let gain = 0
    let loss = 0
    for (let i = first; i < buffs.length; i++) {
      if (buffs[i].csvPveBuffData.towerAttackSpeedLevel !== level) continue
      const value = buffs[i].getSourceAttribute()
      if (value >= 0) gain += value
      else loss += value
    }
    product *= (1 + gain) / (1 - loss)
  }
  return product
}

/** Each group's sum within its bound, and those summed. */
export function boundedSum(buffs: Buffs): number {
  let total = 0
  for (let first = 0; first < buffs.length; first++) {
    if (!isFirstOf(buffs, first, 'groupID')) continue
    const { groupID } = buffs[first].csvPveBuffData
    let sum = 0
    for (let i = first; i < buffs.length; i++)
      if (buffs[i].csvPveBuffData.groupID === groupID) sum += buffs[i].getSourceAttribute()
    total += bounded(sum, buffs[first])
  }
  return total
}

/**
 * Which buff must leave the group, if it is overfull: one of the lowest level. Where the first of those renews, it is
 * the one with the least time left; otherwise the one with the most, which is mostly the new one.
 */
export function leavingOf(buffs: Buffs, group: CSVPveBuffGroup): AbsPveBuff | undefined {
  let count = 0
  let leaving: AbsPveBuff | undefined
  let renews = false
  for (let i = 0; i < buffs.length; i++) {
    const buff = buffs[i]
    const row = buff.csvPveBuffData
    if (row.groupID !== group.id) continue
    count++
    if (!leaving || row.level < leaving.csvPveBuffData.level) {
      leaving = buff
      renews = row.isRefreshOneLevel
    } else if (
      row.level === leaving.csvPveBuffData.level &&
      (renews ? buff.lifetime < leaving.lifetime : buff.lifetime > leaving.lifetime)
    )
      leaving = buff
  }
  return count > group.maxNum ? leaving : undefined
}

function isFirstOf(buffs: Buffs, at: number, column: 'towerAttackSpeedLevel' | 'groupID'): boolean {
  for (let i = 0; i < at; i++)
    if (buffs[i].csvPveBuffData[column] === buffs[at].csvPveBuffData[column]) return false
  return true
}

function bounded(sum: number, { csvPveBuffGroupData: group, target }: AbsPveBuff): number {
  if (!group?.attributeLimit.attributeType) return sum
  const { attributeType, limitType, limit } = group.attributeLimit
  const holder = target.voRole
  let bound = 0
  if (holder.roleType === RoleType.tower || holder.roleType === RoleType.monster)
    bound = limitType === OF_BASE ? limit * holder.getBaseAttributeByType(attributeType) : limit
  if (group.limitType === Bound.upper) return Math.min(sum, bound)
  return group.limitType === Bound.lower ? Math.max(sum, bound) : sum
}
