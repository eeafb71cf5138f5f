import type { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { EventUIExtension } from '@/uikit/uikit_extension_core/EventUIExtension'
import type { IComponentPlug } from '@/uikit/uikit_extension_core/IComponentPlug'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { LogUtils } from '@/utils/LogUtils'

/** Pages of a row's controller "swap_item". */
const NORMAL = 0
const SELECTED = 1
const OTHER_SELECTED = 2

/** Two taps on rows of "list_plugs" say which ones are to change places; who owns the list changes them. */
export class UIListSwapItem implements IComponentPlug {
  private list: UIList | undefined
  private selected = -1

  resetComponent(component: Component): void {
    this.list = component.getChild('list_plugs')
    if (this.list) this.list.on(EventUI.CLICK_ITEM, this, this.clicked)
    else LogUtils.error('UIListSwapItem 组件需要的基础组件不能为null')
  }

  clearSelected(): void {
    this.selected = -1
    this.showPages(() => NORMAL)
  }

  private clicked(row: Component): void {
    const { selected } = this
    const index = this.list!.childIndex(row)
    if (selected < 0) {
      this.selected = index
      this.showPages(one => (one === index ? SELECTED : OTHER_SELECTED))
      return
    }
    this.clearSelected()
    if (index !== selected) this.list!.event(EventUIExtension.LIST_ITEM_SWAP, selected, index)
  }

  private showPages(pageOf: (index: number) => number): void {
    for (let index = 0; index < (this.list?.numChildren ?? 0); index++) {
      const controller = (this.list!.getChildAt(index) as Component).getController('swap_item')
      if (controller) controller.selectedIndex = pageOf(index)
    }
  }
}
