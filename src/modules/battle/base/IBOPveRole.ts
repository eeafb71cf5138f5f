import type { AbsPveBuff } from './buff/AbsPveBuff'
import type { ITick } from './ITick'
import type { IRoleRender } from './seams/renders'
import type { VORole } from './vos/VORole'

/** A battle object: it drives one unit through its states. */
export interface IBOPveRole extends ITick {
  voRole: VORole
  /** Absent while nothing shows the battle. */
  render: IRoleRender | undefined
  /** 0 before the first switch. */
  readonly stateType: number
  /** It is leaving the battle. */
  isRemove: boolean
  /** Its buffs, by their type. Only the buff control changes them. */
  heldBuffs?: Map<number, readonly AbsPveBuff[]>
  switchState(state: number): void
  onHurt(source: VORole): void
}
