import type { UI_ItemMythicPlusSeasonSceneSkillPop } from '@/guicode/viewuicode/game_fight_coopertion'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'

type View = Component & Pick<UI_ItemMythicPlusSeasonSceneSkillPop, 'm_list_skill'>

/** A sheet of skills over the middle of a battle that goes on. The next tap closes it. */
export abstract class SkillPop<PopView extends View> {
  private made: PopView | undefined

  constructor(private readonly kind: { createInstance(): PopView }) {}

  protected get view(): PopView {
    this.made ??= this.kind.createInstance()
    return this.made
  }

  /** Once its rows are filled. */
  protected open(): void {
    const { view } = this
    const rows = view.m_list_skill.numChildren
    view.height = view.designHeight + (rows - 1) * view.m_list_skill.getChildAt(0)!.height
    view.setClick(view, () => this.hide())
    root.showPopup(view, (root.width - view.width) / 2, (root.height - view.height) / 2)
  }

  hide(): void {
    if (this.made?.parent) root.hidePopup(this.made)
  }
}
