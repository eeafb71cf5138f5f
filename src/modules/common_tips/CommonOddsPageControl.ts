/*
 * Lists the odds of a draw by quality in a panel that fits its height to the rows. openScene
 * stores type and activity, and updateOnShow looks up the rows, sorts them and hands them to the
 * list. The list then asks for the kind of each row and has it filled from a text whose key is
 * built from activity and quality.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemOddsTxt, UI_ViewCommonOddsPage } from '@/guicode/viewuicode/game_common_tips'
import { UI_ItemExtractTxt } from '@/guicode/viewuicode/game_mall'
import { fitToList } from '@/modules/panels/fitToList'
import { ActivityCommonInfoTableDataUtils } from '@/modules/utils/activities'
import type { ActivitySkinCommoniInfoTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { commonTipsScenes } from './scenes'
import { TypeCommonTips } from './vos/TypeCommonTips'

/** The draws of the rune shop, which opens the page, have rows of its package. */
const RUNE_DRAWS = [49, 50]

/** In a line's text, between what is drawn and how likely it is. */
const RATE = /[：:]\s*/

/** Says how likely each quality is in a draw. */
export class CommonOddsPageControl extends PanelControl<UI_ViewCommonOddsPage> {
  static readonly getInstance = single(
    () => new CommonOddsPageControl(UI_ViewCommonOddsPage, commonTipsScenes.odds),
  )

  private m_type = 0
  private m_activityID = 0

  openScene(type = 0, activityID = 0): void {
    this.m_type = type
    this.m_activityID = activityID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { m_item_list: list, m_btn_close } = this.view
    m_btn_close.onClick(this, this.hideScene)
    // Decided when the list asks, not once at set-up, because the same panel serves different
    // activities one after another.
    list.m_listItemProvider = () =>
      RUNE_DRAWS.includes(this.m_activityID) ? UI_ItemExtractTxt.url : list.defaultItem
    list.m_listItemRender = this.__item_list_itemRenderHandler
  }

  override updateOnShow(): void {
    this.view.c_type.page = 'odds'
    // Any other type, the default 0 included, leaves the list empty.
    const isKnown = this.m_type === TypeCommonTips.COMMON_ODDS_TYPE
    const rows = isKnown
      ? ActivityCommonInfoTableDataUtils.getSkinInfoDataByActivityID(this.m_activityID)
      : undefined
    // Sorts a copy, so the rows of the table keep their order. The highest quality comes first.
    this.view.m_item_list.dataSource = [...(rows ?? [])].sort((a, b) => b.quality - a.quality)
    fitToList(this.view, this.view.m_item_list)
  }

  /**
   * An arrow function, since the list gets it as a bare value and it still needs this for the
   * activity.
   */
  private readonly __item_list_itemRenderHandler = (
    _index: number,
    row: UI_ItemOddsTxt,
    { quality }: ActivitySkinCommoniInfoTableData,
  ): void => {
    row.c_quality.selectedIndex = quality
    // Activity 49 and quality 5 give the key rune_stone_quality_4905. A text such as 'Rare: 10%'
    // splits into 'Rare' and '10%'; the colon may be the wide or the plain one. Without a colon
    // the whole text is the name and the rate stays blank, and anything after a second colon is
    // dropped.
    const [name, rate = ''] = word(`rune_stone_quality_${this.m_activityID}0${quality}` as string).split(RATE)
    row.m_txt_info.text = name
    row.m_txt_rate.text = rate
  }
}
