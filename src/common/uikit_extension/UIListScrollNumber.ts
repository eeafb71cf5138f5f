import { UIListScrollNumber as RollingList } from '@/uikit/uikit_extension_core/UIListScrollNumber'
import { LogUtils } from '@/utils/LogUtils'

/** The rolling list for the game's own components: what it lacks is told in the game's log. */
export class UIListScrollNumber extends RollingList {
  protected override complain(text: string): void {
    LogUtils.error(text)
  }
}
