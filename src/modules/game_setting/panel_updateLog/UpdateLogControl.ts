import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewUpdateLog } from '@/guicode/viewuicode/game_setting'
import { VONoticeControl } from '@/modules/game_notice/VONoticeControl'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { settingScenes } from '../scenes'
import { showUpdateLog } from './showUpdateLog'

/** What each version has brought. */
export class UpdateLogControl extends PanelControl<UI_ViewUpdateLog> {
  static readonly getInstance = single(() => new UpdateLogControl(UI_ViewUpdateLog, settingScenes.updateLog))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    VONoticeControl.getInstance().markSeen('log')
  }

  protected override draw(): void {
    showUpdateLog(this.view.m_list_log)
    fitToList(this.view, this.view.m_list_log)
  }
}
