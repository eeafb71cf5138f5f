import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { type BattleGear, earnedGear } from '../content/gear/all'
import { attribute } from './attributes'
import { askFeatures } from './features'
import type { Role } from './roles'
import { mapOf, numberMapOf } from './wire'

/** What a role's best score has earned, and on top of it what features give. Trainers' attributes add up. */
export const gearOf = (role: Role, heroIds: readonly number[], arrayId: number): BattleGear =>
  askFeatures('battleGear', role, heroIds, arrayId).reduce<BattleGear>(
    (gear, share) => ({
      pveFunctions: [...gear.pveFunctions, ...(share.pveFunctions ?? [])],
      trainerData: gear.trainerData && summed(gear.trainerData, share.trainerData),
      finalRunes: [...gear.finalRunes, ...(share.finalRunes ?? [])],
      weapons: { ...gear.weapons, ...share.weapons },
      relicLevels: share.relicLevels ?? gear.relicLevels,
    }),
    earnedGear(attribute(role, Attr.ROLE_ATTR_MAX_SCORE)),
  )

function summed(own: Readonly<Record<number, number>>, more: BattleGear['trainerData'] = {}) {
  const sums = { ...own }
  for (const [type, value] of Object.entries(more)) sums[Number(type)] = (sums[Number(type)] ?? 0) + value
  return sums
}

/** As a match tells of it. Weapons travel with their heroes. */
export const gearFields = ({
  pveFunctions = [],
  trainerData = {},
  finalRunes = [],
}: Partial<BattleGear> = {}) => ({
  pveFunctions: [...pveFunctions],
  trainerData: numberMapOf(trainerData),
  finalRunes: mapOf(finalRunes.map(({ runeId, level }) => [runeId, level])),
})
