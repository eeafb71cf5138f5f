import type { UI_ButtonArea } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemAreaButton, UI_ViewAreaButton } from '@/guicode/viewuicode/game_homepage'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { VOButtonArea } from '../vos/VOButtonArea'
import { AreaButtonManager } from './AreaButtonManager'

/** The area whose entrances fly. */
const FLYING = 7
const ROW_HEIGHT = 102

/** The eight areas on the screen: seven lists, and the region in which entrances fly. */
export class AreaViews {
  private readonly lists = new Map<number, UIList>()
  private readonly flying: AreaButtonManager

  constructor(
    private readonly view: UI_ViewAreaButton,
    private readonly bind: (button: UI_ButtonArea, record: VOButtonArea) => void,
  ) {
    this.flying = new AreaButtonManager(view.m_fly_area)
    for (const area of [1, 2, 3, 4, 5, 6, 8] as const) {
      const list = view[`m_list_${area}`]
      list.m_listItemRender = (_, row: UI_ItemAreaButton, record: VOButtonArea) => bind(row.m_btn, record)
      this.lists.set(area, list)
    }
  }

  get isOnStage(): boolean {
    return !!this.view.parent?.parent
  }

  show(area: number, records: readonly VOButtonArea[]): void {
    const list = this.lists.get(area)
    const before: readonly VOButtonArea[] = list?.dataSource ?? []
    // Rows stay as they are if they can: a finger may be on one.
    const isSame = before.length === records.length && records.every((record, at) => record === before[at])
    if (list && !isSame) list.dataSource = records
    // Two areas share each inner column.
    if (area === 4) this.view.m_list_6.y = records.length * ROW_HEIGHT
    if (area === 5) this.view.m_list_8.y = records.length * ROW_HEIGHT
    if (area === FLYING) this.fly(this.isOnStage ? records : [])
  }

  /** Nothing flies while the page is closed. */
  rest(): void {
    this.flying.removeAll()
  }

  item(area: number, id: number): UI_ItemAreaButton | undefined {
    const list = this.lists.get(area)
    const records: readonly VOButtonArea[] = (this.isOnStage && list?.dataSource) || []
    const at = records.findIndex(record => record.m_id === id)
    return at < 0 ? undefined : (list?.getChildByRealIndex(at) as UI_ItemAreaButton)
  }

  private fly(records: readonly VOButtonArea[]): void {
    const { flying } = this
    flying.removeAll(records.map(record => record.m_id))
    for (const record of records)
      this.bind((flying.getAreaButton(record.m_id) ?? flying.createButton(record.m_id)).renderSelf, record)
  }
}
