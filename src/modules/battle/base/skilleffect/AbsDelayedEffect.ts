import { AbsTowerEffect } from './AbsTowerEffect'

/** It acts a moment after its trigger, when the merge or the removal is over. Its row needs `removeSourceRetain`. */
export abstract class AbsDelayedEffect extends AbsTowerEffect {
  protected summonInterval = 0

  override isAutoPool(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    this.summonInterval -= elapsedMs
    if (this.summonInterval <= 0) this.act()
  }

  /** It must end itself. */
  protected abstract act(): void
}
