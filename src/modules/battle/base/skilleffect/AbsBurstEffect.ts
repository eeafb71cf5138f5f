import { AbsTowerEffect } from './AbsTowerEffect'

/** A berserker's form, which lasts as long as its buff. */
export abstract class AbsBurstEffect<Value = unknown> extends AbsTowerEffect<Value> {
  protected timeLeft = 0

  override isAutoPool(): boolean {
    return this.timeLeft <= 0
  }

  /** A restored berserker goes on raging. */
  override isPending(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    this.timeLeft -= elapsedMs
    if (this.timeLeft <= 0) this.end()
  }

  override resetToPool(): void {
    this.timeLeft = 0
    super.resetToPool()
  }

  /** It must end itself. */
  protected abstract end(): void
}
