import type { IPoolObject } from '@/common/pool/IPoolObject'
import { type Done, tell } from '@/engine/Callback'
import { timer } from '@/engine/Timer'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'

/**
 * Things done one after the other, each after its delay in real time:
 * `Step.ct(first).ct(second, 500).ct(third).run()`. The steps go back to their pool when the last one is done.
 */
export class Step implements IPoolObject {
  private static readonly pool = single(() => new ObjectPoolItemUtils(Step))

  m_handler: Done | null | undefined
  m_delay = 0
  m_parent: Step | undefined
  m_child: Step | undefined

  /** The first step of a new chain. */
  static ct(handler?: Done | null, delay = 0): Step {
    const step = Step.pool().getObj()
    step.m_handler = handler
    step.m_delay = delay
    return step
  }

  /** The step after this one. */
  ct(handler?: Done | null, delay = 0): Step {
    const step = Step.ct(handler, delay)
    step.m_parent = this
    return step
  }

  /** Starts the chain that ends here. */
  run(): void {
    let first: Step = this
    for (let parent = first.m_parent; parent; parent = first.m_parent) {
      parent.m_child = first
      first = parent
    }
    first.execute()
  }

  resetToPool(): void {
    this.m_handler = undefined
    this.m_delay = 0
    this.m_parent = undefined
    this.m_child = undefined
  }

  private execute(): void {
    if (this.m_delay) timer.once(this.m_delay, this, this.complete)
    else this.complete()
  }

  private complete(): void {
    tell('step', this.m_handler)
    if (this.m_child) this.m_child.execute()
    else this.release()
  }

  /** Gives back this step and all before it. */
  private release(): void {
    const parent = this.m_parent
    Step.pool().putObj(this)
    parent?.release()
  }
}
