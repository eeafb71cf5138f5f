import { PTCL_T_Scene_ExtAttribute } from '@/modules/protocol/fight'
import { StructSkillParam } from '@/staticdata/cells'
import { VOExtAttributeItem } from './VOExtAttributeItem'

// An extra attribute in a stored scene: side and hero are those that added it, and `attr` holds its other fields
// by their place here, from 1.

const FIELDS = [
  'sourceModule',
  'homeaway',
  'targetID',
  'rate',
  'paramAttribute',
  'paramMult',
  'paramAbs',
] as const
type Values = Record<(typeof FIELDS)[number], number>
/** A scene holds whole numbers only. */
const PARTS = 10_000

export function toScene(item: VOExtAttributeItem): PTCL_T_Scene_ExtAttribute {
  const values = { ...item, ...item.arrtibuteStruct }
  return Object.assign(new PTCL_T_Scene_ExtAttribute(), {
    roleIdentity: item.sourceHomeaway,
    heroID: item.sourceHeroID,
    attr: FIELDS.map((field, at) => ({ type: at + 1, value: Math.round(values[field] * PARTS) || 0 })),
  })
}

export function fromScene({ roleIdentity, heroID, attr }: PTCL_T_Scene_ExtAttribute): VOExtAttributeItem {
  const valueAt = (place: number): number => (attr.find(({ type }) => type === place)?.value ?? 0) / PARTS
  const values = FIELDS.map((field, at) => [field, valueAt(at + 1)] as const)
  const { paramAttribute, paramMult, paramAbs, ...own } = Object.fromEntries(values) as Values
  return Object.assign(VOExtAttributeItem.pool.getObj(), own, {
    sourceHomeaway: roleIdentity,
    sourceHeroID: heroID,
    arrtibuteStruct: Object.assign(new StructSkillParam(), { paramAttribute, paramMult, paramAbs }),
  })
}
