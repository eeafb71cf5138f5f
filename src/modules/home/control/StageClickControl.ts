import type { Sprite } from '@/engine/Sprite'
import { single } from '@/utils/single'

/** For tips that close at a tap elsewhere. */
export class StageClickControl {
  static readonly getInstance = single(() => new StageClickControl())
  static readonly EVENT_CLICK_STAGE = 'event_click_stage'

  /** Whether what was tapped lies in something that bears an included name which is not excluded. */
  checkIsClick(
    target: Sprite | undefined,
    include?: readonly string[] | null,
    exclude?: readonly string[] | null,
  ): boolean {
    for (let at = target; at; at = at.parent)
      if (include?.includes(at.name) && !exclude?.includes(at.name)) return true
    return false
  }
}
