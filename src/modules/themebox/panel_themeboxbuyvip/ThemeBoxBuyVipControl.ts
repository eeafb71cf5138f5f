import { UI_ViewThemeBoxBuyVip } from '@/guicode/viewuicode/ThemeBox'
import { single } from '@/utils/single'
import { themeBoxScenes } from '../scenes'
import { PassControl } from './PassControl'

/** Sells the pass of a track without super levels. */
export class ThemeBoxBuyVipControl extends PassControl<UI_ViewThemeBoxBuyVip> {
  static readonly getInstance = single(
    () => new ThemeBoxBuyVipControl(UI_ViewThemeBoxBuyVip, themeBoxScenes.pass),
  )

  protected readonly sellsBoth = false
}
