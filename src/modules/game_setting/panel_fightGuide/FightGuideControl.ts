/*
 * Shows one tip per page, a picture with a text, for the tab that is open. Opening a tab goes back
 * to page 1, and turning a page stores its number and redraws. Drawing picks its row from the
 * current tab and page alone.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewFightGuide } from '@/guicode/viewuicode/game_setting'
import { showPager } from '@/modules/panels/pages'
import { Tabs } from '@/modules/panels/Tabs'
import { FightGuideTableDataUtils } from '@/modules/utils/home'
import { single } from '@/utils/single'
import { settingScenes } from '../scenes'

/** `gid` of each tab's rows. */
const GROUPS = { cooperation: 1, versus: 2, bosses: 3 } as const

/** A picture book of tips for the battle. */
export class FightGuideControl extends PanelControl<UI_ViewFightGuide> {
  static readonly getInstance = single(
    () => new FightGuideControl(UI_ViewFightGuide, settingScenes.fightGuide),
  )

  /**
   * `declare` keeps the constructor from setting this field. It is filled in `initOnceWhenOnShow`,
   * which must run before `updateOnShow` and `draw`.
   */
  declare private tabs: Tabs<keyof typeof GROUPS>
  private page = 1

  override initOnceWhenOnShow(): void {
    // Without this, a page number from a longer tab could lie beyond the last row of a shorter
    // one.
    const opened = (): void => {
      this.page = 1
    }
    this.tabs = new Tabs(
      this,
      {
        cooperation: { title: 'UI_describe_93', opened },
        versus: { title: 'UI_describe_94', opened },
        bosses: { title: 'UI_describe_95', opened },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.tabs.open('cooperation')
  }

  protected override draw(): void {
    const { view, page, turnTo } = this
    const rows = FightGuideTableDataUtils.getAllData().filter(({ gid }) => gid === GROUPS[this.tabs.current])
    // Pages count from 1 and rows from 0, so page 3 is row 2. A tab without rows gives undefined,
    // and picture and text go blank.
    const row = rows.at(page - 1)
    view.m_loder_icon.url = row?.imgUrl ?? ''
    view.m_txt_words.text = row?.words ? word('fight_guide_txt') + word(row.words) : ''
    showPager(view.m_item_page, { page, pages: rows.length, turnTo })
  }

  /**
   * An arrow function, since `draw` takes it off `this` and passes it on alone.
   */
  private readonly turnTo = (page: number): void => {
    this.page = page
    this.redraw()
  }
}
