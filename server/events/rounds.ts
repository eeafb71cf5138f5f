import { shared } from '../kept'
import { type Role, worldOf } from '../roles'
import type { World } from '../world'
import { joined } from './joined'
import type { Run } from './runs'

/**
 * What a zone keeps of each round of an event, by role id: the ranking of a round stays as it was until all who stand in it
 * have come back and are paid.
 */
export function keptForRound<ByRole extends object>(name: string, make: () => ByRole) {
  const all = shared(name, (): Record<number, Record<number, ByRole>> => ({}))
  return (where: World | Role, { id, begin }: Pick<Run, 'id' | 'begin'>): ByRole => {
    all(where)[id] ??= {}
    const rounds = all(where)[id]
    if (!rounds[begin]) {
      const world = worldOf(where)
      const isUnpaid = (round: number) => (roleId: string) => {
        const role = world.find(roleId)
        return !!role && joined(role)[id]?.begin === round
      }
      for (const old of Object.keys(rounds).map(Number))
        if (old < begin && !Object.keys(rounds[old]).some(isUnpaid(old))) delete rounds[old]
      rounds[begin] = make()
    }
    return rounds[begin]
  }
}
