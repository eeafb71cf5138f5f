import { LayerControl } from '@/common/layers/LayerControl'
import { word } from '@/globals/word'
import { UI_ViewHeroRoadTaskPopup } from '@/guicode/viewuicode/basic_component'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { setting } from '@/modules/utils/setting'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'

/** The news of purchases float above the goods, this below them. */
const BELOW_OTHERS = 0.66

/** Shows a task's progress over everything for a moment. It takes no taps. */
export class HeroRoadPopUpControl {
  static readonly getInstance = single(() => new HeroRoadPopUpControl())

  private readonly view = UI_ViewHeroRoadTaskPopup.createInstance()

  /** While one plays, another is dropped. */
  playTask({ fenzi, fenmu, tableData }: VOTask, ended: () => void): void {
    const { view } = this
    const figure = view.m_item_bone as ItemBoneBase
    if (view.t_Popup.playing) return
    view.c_state.pageIf('done', fenzi >= fenmu)
    view.m_txt_info.text = word(tableData.info2, tableData.info3)
    view.m_progress_task.max = fenmu
    view.m_progress_task.value = fenzi
    view.touchable = false
    view.setXY((root.width - view.width) / 2, root.height * BELOW_OTHERS)
    LayerControl.getInstance().addToTopMAXLayer(view)
    figure.update(setting('new_player_task_pop_animontionID'))
    view.t_Popup.play(() => {
      view.removeFromParent()
      figure.recover()
      ended()
    })
  }
}
