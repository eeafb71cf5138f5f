import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { AbsState } from './AbsState'
import type { AbsPveBuff } from './buff/AbsPveBuff'
import type { IBOPveRole } from './IBOPveRole'
import type { IRoleRender } from './seams/renders'
import type { VORole } from './vos/VORole'

export type State = Pick<AbsState<IBOPveRole>, 'enter' | 'refresh' | 'exit'>

/** What towers, monsters and bullets share: a record, numbered states, and perhaps a render. */
export abstract class AbsBORole<VO extends VORole, Render extends IRoleRender = IRoleRender>
  implements IBOPveRole, IPoolObject
{
  /** Set by its control, before anything else. */
  voRole!: VO
  render: Render | undefined
  stateType = 0
  isRemove = false
  heldBuffs: Map<number, readonly AbsPveBuff[]> | undefined = undefined

  /** By their numbers. */
  protected abstract readonly states: Readonly<Record<number, State | undefined>>
  private state: State | undefined

  /** Nothing happens for a number without a state: the other client may send any. */
  switchState(type: number): void {
    const next = this.states[type]
    if (!next) return
    this.state?.exit()
    this.stateType = type
    this.state = next
    next.enter()
  }

  refresh(elapsedMs: number): void {
    this.state?.refresh(elapsedMs)
  }

  onHurt(_source: VORole): void {}

  /** Put it back before its record: the state that it leaves still reads that. */
  resetToPool(): void {
    this.state?.exit()
    this.render?.release()
    this.state = this.render = undefined
    this.stateType = 0
    this.isRemove = false
  }
}
