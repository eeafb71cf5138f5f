import { faultOfName } from '@/modules/createrole/roleName'
import { DAY_SECONDS } from '@/utils/localDay'
import names from '../content/entries/first/radom_name.xml'
import { Dice } from './dice'
import { type Role, worldOf } from './roles'
import { now } from './time'
import type { World } from './world'

export const RESIDENTS = 40

/** From 1 for the strongest resident of a zone down towards 0: they stand in the order of their strength. */
export function strengthOf(resident: Role): number {
  const { residents } = worldOf(resident)
  return 1 - residents.indexOf(resident) / residents.length
}

/** A zone's residents, the same on every server. What they own comes with their shares. */
export function makeResidents({ zone, players }: World, idOf: (at: number) => string): Role[] {
  const dice = new Dice(`residents of ${zone}`)
  const taken = new Set(players.map(({ name }) => name))
  const residents: Role[] = []
  while (residents.length < RESIDENTS) {
    const { first, second } = residents.length % 2 ? names.en : names.ch
    // With a digit, it is none of the names that are suggested to new players.
    const name = dice.anyOf(first) + dice.anyOf(second.flat()) + dice.between(1, 9)
    if (taken.has(name) || faultOfName(name)) continue
    taken.add(name)
    const created = now() - dice.between(30, 300) * DAY_SECONDS
    residents.push({ id: idOf(residents.length + 1), zone, name, created, kind: 'resident', kept: {} })
  }
  return residents
}
