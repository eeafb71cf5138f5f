import type { Controller } from '@/uikit/Controller'
import type { ListBase } from '@/uikit/ListBase'
import { UIPackage } from '@/uikit/UIPackage'

/** Small steps that screens take with the kit. */
export class UIKitUtils {
  /** Registers the UI package of a loaded file, such as "gui/game_items.fui"; once. */
  static addPackage(file: string): void {
    UIPackage.addPackage(`resource/${file.split('.', 1)[0]}`)
  }

  /** Opens the controller's page of this index, or the nearest there is. */
  static selectedIndexByControl(controller: Controller | undefined, index: number): void {
    if (controller) controller.selectedIndex = index
  }

  /** Makes a list as high as its rows, and so much higher. */
  static updateListHeight(list: ListBase, extra = 0): void {
    list.fitHeight(extra)
  }

  /** The page of a controller with two states. */
  static getBoolIntByBool(on: unknown): 0 | 1 {
    return on ? 1 : 0
  }
}
