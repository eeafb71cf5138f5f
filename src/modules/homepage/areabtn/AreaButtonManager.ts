import type { UIObject } from '@/uikit/UIObject'
import { AreaButton } from './AreaButton'

/** The flying entrances of a region, by their ids. */
export class AreaButtonManager {
  private readonly buttons = new Map<number, AreaButton>()

  constructor(private readonly region: UIObject) {}

  getAreaButton(id: number): AreaButton | undefined {
    return this.buttons.get(id)
  }

  createButton(id: number): AreaButton {
    const button = new AreaButton(this.region)
    this.buttons.set(id, button)
    return button
  }

  /** Those that are kept fly on from where they are. */
  removeAll(kept: readonly number[] = []): void {
    for (const [id, button] of this.buttons) {
      if (kept.includes(id)) continue
      button.remove()
      this.buttons.delete(id)
    }
  }
}
