import { ItemType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { RoleScoreGradeTableData } from '@/staticdata/leagues'
import { attribute } from './attributes'
import { heroesOf } from './heroes'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

/** Whether this is a hero in use, of one of these qualities. */
export function isHeroOf(qualities: readonly number[], id: number): boolean {
  const row = rowOf(ItemTableData, id)
  return (
    row?.type === ItemType.hero &&
    qualities.includes(row.quality) &&
    !!rowOf(ItemHeroTableData, id)?.startUsing
  )
}

/** Whether the role's best grade unlocks this hero. */
export function isOfGrade(role: Role, heroId: number): boolean {
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  const grade = rowsOf(RoleScoreGradeTableData).findLast(({ id: score }) => score <= best)?.grade ?? 0
  return (rowOf(ItemHeroTableData, heroId)?.unlockGrade ?? 0) <= grade
}

/** A role may choose the heroes that it owns, and those that its best grade unlocks. */
export const isUnlocked = (role: Role, heroId: number): boolean =>
  isOfGrade(role, heroId) || heroesOf(role).some(({ id }) => id === heroId)
