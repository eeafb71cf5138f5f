import { summed } from '@/modules/herocultivatemain/growth'
import { ItemHeroAttrLevelUpLevelTableData } from '@/staticdata/equipment'
import { RELIC_LEVELS, relics } from '../content/equipment'
import type { Fighter } from './fighters'
import { kept } from './kept'
import type { Role } from './roles'
import { rowsOf } from './tables'

// Relics are levelled one after the other, so a hero's total level tells all.

/** By hero. */
export const totals = kept('relicLevels', (): Record<number, number> => ({}))
export const totalOf = (role: Role, heroId: number): number => totals(role)[heroId] ?? 0

/** The row of the relic that is under work; at the end, the last one's. */
export const relicRow = (heroId: number, total: number) =>
  rowsOf(ItemHeroAttrLevelUpLevelTableData).findLast(
    row => row.itemGroup === heroId && row.totalItemLevel === total,
  )

export const relicAttributes = (heroId: number, total: number) => (total ? relicRow(heroId, total)!.attr : [])

/** What relics of these levels bring into a battle. */
export const relicGear = (relicLevels: Readonly<Record<number, number>>) => ({
  relicLevels: { ...relicLevels },
  weapons: Object.fromEntries(
    relics
      .filter(({ heroId }) => relicLevels[heroId] >= RELIC_LEVELS)
      .map(({ heroId, weaponId }) => [heroId, { id: weaponId, level: 1 }]),
  ),
})

/** One of a fighter's heroes with relics of a level that a mode lends, in place of the role's own. */
export function withRelics(role: Role, fighter: Fighter, heroId: number, total: number): Fighter {
  const { gear } = fighter
  const { relicLevels, weapons } = relicGear({ ...totals(role), [heroId]: total })
  const withoutOwn = relicAttributes(heroId, totalOf(role, heroId)).map(({ type, value }) => ({
    type,
    value: -value,
  }))
  const heroes = fighter.heroes.map(hero =>
    hero.id === heroId
      ? { ...hero, bonus: summed(hero.bonus, withoutOwn, relicAttributes(heroId, total)) }
      : hero,
  )
  return {
    ...fighter,
    heroes,
    gear: gear && { ...gear, relicLevels, weapons: { ...gear.weapons, ...weapons } },
  }
}
