import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_TabCommon } from '@/guicode/viewuicode/basic_component'
import { type UI_ItemServe, UI_ViewServeList } from '@/guicode/viewuicode/game_servechoose'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { serveScenes } from './scenes'
import { roleLine, stateWord } from './serveLines'
import type { VOServe } from './vos/VOServe'
import { VOServeControl } from './vos/VOServeControl'

/** So many share the bar; more are scrolled to. */
const MOST_TABS = 3

interface Tab {
  readonly title: string
  readonly serves: readonly VOServe[]
}

/** All zones, by tabs: those with a role of the player's, the recommended ones, and each group. */
export class ServeListControl extends PanelControl<UI_ViewServeList> {
  static readonly getInstance = single(() => new ServeListControl(UI_ViewServeList, serveScenes.list))

  override initOnceWhenOnShow(): void {
    const { m_btn_close, m_list_type, m_list_all } = this.view
    m_btn_close.onClick(this, this.hideScene)
    m_list_type.m_listItemRender = (_, row: UI_TabCommon, tab: Tab) => {
      row.title = tab.title
      row.width = m_list_type.width / Math.min(m_list_type.itemCount, MOST_TABS)
      row.setClick(this, this.open, [tab])
    }
    m_list_all.m_listItemRender = (_, row: UI_ItemServe, serve: VOServe) => this.render(row, serve)
  }

  override updateOnShow(): void {
    const shown = tabs()
    this.view.m_list_type.dataSource = shown
    this.view.m_list_type.selectedIndex = 0
    // No tab moves when another one is opened.
    this.open(shown.toSorted((a, b) => b.serves.length - a.serves.length)[0])
    fitToList(this.view, this.view.m_list_all)
    this.open(shown[0])
  }

  private open(tab: Tab | undefined): void {
    this.view.m_list_all.dataSource = tab?.serves
    this.view.m_list_all.scrollPane?.scrollToTop()
  }

  private render(row: UI_ItemServe, serve: VOServe): void {
    const serves = VOServeControl.getInstance()
    row.m_txt_name.text = serve.name
    row.m_txt_state.text = stateWord(serve)
    row.m_txt_role.text = roleLine(serve)
    row.m_txt_role.visible = !!row.m_txt_role.text
    row.c_state.selectedIndex = serve.state
    row.c_tag.selectedIndex = serve.type
    row.c_chosen.pageIf('yes', serve.zoneid === serves.m_zone)
    row.setClick(this, () => {
      serves.choose(serve)
      this.hideScene()
    })
  }
}

function tabs(): Tab[] {
  const holder = VOServeControl.getInstance()
  const groups = new Set(holder.serves.map(({ groupname }) => groupname))
  return [
    { title: word('servechoose_txt_recent'), serves: holder.getRecentServeList() },
    { title: word('servechoose_txt_recommend'), serves: holder.getRecommendList() },
    ...[...groups].map(title => ({ title, serves: holder.serves.filter(each => each.groupname === title) })),
  ].filter(({ serves }) => serves.length)
}
