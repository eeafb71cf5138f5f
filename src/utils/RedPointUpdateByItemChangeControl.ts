import { single } from './single'

/** Home's tab whose contents open one after the other. */
const FUNCTIONS_TAB = 4

/** Hears of what may light or put out a red point. Only newly opened functions do so far. */
export class RedPointUpdateByItemChangeControl {
  static readonly getInstance = single(() => new RedPointUpdateByItemChangeControl())

  /** Shows the red point of a tab of the home page as it is now. Home puts itself here. */
  updateTab: (tab: number) => void = () => {}

  updateForFunctionOpen(): void {
    this.updateTab(FUNCTIONS_TAB)
  }

  updateForBagItem(): void {}
  updateForFirstLogin(): void {}
  updateForRoleAttributeChange(_attr = -1): void {}
  updateForTaskChange(): void {}
  updateForServerTimeChange(): void {}
}
