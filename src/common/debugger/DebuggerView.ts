import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { type UI_ItemDebuggerLog, UI_ViewDebuggerLog } from '@/guicode/viewuicode/a_debugger_log'
import { EventUI } from '@/uikit/EventUI'
import { root } from '@/uikit/root'
import { Relation } from '@/uikit/UIObject'

/** The log on the screen, above everything. The game below can be played meanwhile. */
export class DebuggerView {
  private readonly _viewDebuggerLog = UI_ViewDebuggerLog.createInstance()

  /** `entriesOf` gives the entries of a kind, the oldest first. */
  constructor(private readonly entriesOf: (kind: number) => readonly string[]) {
    const { _viewDebuggerLog: view } = this
    const { m_list_log: list, m_btn_touchable, c_state_show, c_state_tab } = view
    list.setVirtual()
    list.m_listItemRender = (_index: number, row: UI_ItemDebuggerLog, entry: string) => {
      row.m_txt_log.text = `[====]  ${entry}`
      row.height = row.m_txt_log.height
    }
    m_btn_touchable.onClick(this, () => {
      list.touchable = !m_btn_touchable.selected
    })
    c_state_tab.on(EventUI.STATE_CHANGED, this, this.refresh)
    c_state_show.on(EventUI.STATE_CHANGED, this, this.refresh)
    view.relate(root, Relation.size)
    stage.addChild(view.displayObject)
    view.displayObject.centerX = view.displayObject.centerY = 0
  }

  /** Shows the entries that there are at the end of the frame. */
  refresh(): void {
    if (this._viewDebuggerLog.c_state_show.selectedIndex) timer.atFrameEnd(this, this.updateLogsByType)
  }

  private updateLogsByType(): void {
    const { m_list_log, c_state_tab } = this._viewDebuggerLog
    m_list_log.dataSource = [...this.entriesOf(c_state_tab.selectedIndex)].reverse()
  }
}
