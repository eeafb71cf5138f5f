import { PveBuffControl } from '../../buff/PveBuffControl'
import type { VORole } from '../../vos/VORole'
import { giveBuffs, holderOf } from '../pieces'

/** Adds or removes the buff, one by one, by so many as the piece lacks or has too many. */
export function keepStacks(piece: VORole, buffId: number, lacking: number): void {
  for (let i = 0; i < lacking; i++) giveBuffs(piece, [buffId])
  for (let i = 0; i > lacking; i--) PveBuffControl.getInstance().removeBuffByID(holderOf(piece), buffId, true)
}
