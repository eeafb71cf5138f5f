import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as messages } from '@/modules/protocol/role'
import { RoleLevelTableData } from '@/staticdata/home'
import { settings } from '../content/settings'
import { did } from './deeds'
import { kept } from './kept'
import { type Role, tell } from './roles'
import { rowsOf } from './tables'

/** Behind the last step of any guide: the tutorial is done. */
const GUIDE_DONE = 999_999

/** A role's numbers by `Enum_ROLE_ATTR_VALUES`; what is missing is 0. */
export const attributes = kept(
  'attributes',
  ({ created }): Record<number, number> => ({
    [Attr.ROLE_ATTR_CREATETIME]: created,
    [Attr.ROLE_ATTR_HEADID]: settings.createRole_headID.value,
    [Attr.ROLE_ATTR_HEADFRAMEID]: Number.parseInt(settings.player_head_id_need_quality.value, 10),
    [Attr.ROLE_ATTR_LEVEL]: 1,
    [Attr.ROLE_ATTR_SCORE]: 0,
    [Attr.ROLE_ATTR_GUIDE]: GUIDE_DONE,
    [Attr.ROLE_ATTR_MAPSKINID]: settings.item_id_define_mapskin.value,
  }),
)

export const attribute = (role: Role, index: number): number => attributes(role)[index] ?? 0

/** Changes an attribute and tells the player. Trophies raise their records, experience raises the level. */
export function setAttribute(role: Role, index: number, wanted: number): void {
  const value = index === Attr.ROLE_ATTR_EXP ? spendOnLevels(role, wanted) : wanted
  attributes(role)[index] = value
  tell(role, messages.Role_SynRoleAttrValue, { index, value })
  if (index === Attr.ROLE_ATTR_LEVEL) did(role, 'reachedLevel', { count: value })
  if (index !== Attr.ROLE_ATTR_SCORE) return
  for (const record of [Attr.ROLE_ATTR_MAX_SCORE, Attr.ROLE_ATTR_MAX_SEASON_SCORE])
    if (value > attribute(role, record)) setAttribute(role, record, value)
  did(role, 'reachedScore', { count: value })
}

/** Gives the experience that is left within the level reached. */
function spendOnLevels(role: Role, exp: number): number {
  const before = attribute(role, Attr.ROLE_ATTR_LEVEL)
  const ahead = rowsOf(RoleLevelTableData).slice(before - 1)
  let passed = 0
  let left = exp
  while (passed < ahead.length - 1 && left >= ahead[passed].maxExp) left -= ahead[passed++].maxExp
  if (passed) setAttribute(role, Attr.ROLE_ATTR_LEVEL, before + passed)
  return Math.min(left, ahead[passed]?.maxExp ?? 0)
}
