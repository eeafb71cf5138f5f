/*
 * Leafs through the rows of advice, one per page, each with the task that belongs to it. Showing
 * the panel picks the page to start on, and the pager changes `page` and redraws. Rows and task
 * are looked up anew at each drawing, so a changed task shows its new state.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGameStuck } from '@/guicode/viewuicode/game_setting'
import { showPager } from '@/modules/panels/pages'
import { showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { settingScenes } from '../scenes'
import { allAdvice, hasPrize } from './advice'

/** Advice for whoever gets no further. It opens on a page whose prize waits. */
export class GameStuckControl extends PanelControl<UI_ViewGameStuck> {
  static readonly getInstance = single(() => new GameStuckControl(UI_ViewGameStuck, settingScenes.stuck))

  private page = 1

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    // `findIndex` gives -1 if no prize waits: -1 + 1 is 0, and page 1 is taken instead. A first
    // hit at index 2 gives page 3.
    this.page = allAdvice().findIndex(hasPrize) + 1 || 1
  }

  protected override draw(): void {
    const { view, page } = this
    // The row is taken apart at once, so `page` has to stay between 1 and the number of rows.
    const { title, content, icon, taskId } = allAdvice()[page - 1]
    const task = VOTaskControl.getInstance().getVOTaskById(taskId)
    view.m_loader_icon.url = icon
    view.m_txt_title.text = word(title)
    view.m_txt_content.text = word(content)
    view.m_item_task.visible = !!task
    if (task) showTask(view.m_item_task, shownTask(task))
    showPager(view.m_item_page, {
      page,
      pages: allAdvice().length,
      turnTo: wanted => {
        this.page = wanted
        this.redraw()
      },
    })
  }
}
