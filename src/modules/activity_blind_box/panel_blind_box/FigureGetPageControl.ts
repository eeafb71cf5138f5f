import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewFigureGetPage } from '@/guicode/viewuicode/activity_blind_box'
import { copyText } from '@/modules/hint/copyText'
import { fitToList } from '@/modules/panels/fitToList'
import type { PTCL_T_Activity_BlindBox_Figure as Figure } from '@/modules/protocol/records'
import { ActivityBlindBoxPrizeClientTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'
import { blindBoxScenes } from '../scenes'
import { VoBlindBoxControl } from '../vos/VoBlindBoxControl'
import { FigureExchangeCourseControl } from './FigureExchangeCourseControl'

/** Figures with their codes: those that were just won, or all. */
export class FigureGetPageControl extends PanelControl<UI_ViewFigureGetPage> {
  static readonly getInstance = single(
    () => new FigureGetPageControl(UI_ViewFigureGetPage, blindBoxScenes.figures),
  )

  private figures: readonly Figure[] = []
  private m_openType: 'new' | 'all' = 'all'
  private m_handler: (() => void) | undefined

  /** `closed` runs once. */
  openPageByType(type: 'new' | 'all', closed?: () => void): void {
    const store = VoBlindBoxControl.getInstance()
    const unseen = store.takeUnseen()
    this.figures = type === 'new' ? unseen : store.figures
    this.m_openType = type
    this.m_handler = closed
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_exchange.onClick(this, () => PageGlobals.setBlindBoxFigureExchangeLink(0, 0))
    view.m_btn_teach.onClick(this, () => {
      if (PageGlobals.hasFigureExchangeLink()) PageGlobals.setBlindBoxFigureExchangeLink(0, 1)
      else FigureExchangeCourseControl.getInstance().scene.showScene()
    })
  }

  protected override draw(): void {
    const { view, figures } = this
    view.c_show_type.page = this.m_openType
    view.c_no_list_tips.pageIf('figures', figures.length)
    view.m_btn_exchange.visible = PageGlobals.hasFigureExchangeLink()
    view.m_item_list.fill(figures, (row, { showID, prizeKey }) => {
      const figure = ActivityBlindBoxPrizeClientTableData.getData(showID)
      row.m_loader_icon.url = figure?.figureIcon ?? ''
      row.m_txt_name.text = figure?.figureName ?? ''
      row.m_txt_label.text = word('panel_named', word('UI_describe_103'), '')
      row.m_txt_num.text = prizeKey
      row.m_btn_copy.setClick(row, () => copyText(prizeKey, 'activity_blind_box_figure_copy_code_success'))
    })
    fitToList(view, view.m_item_list)
  }

  override updateOnHide(): void {
    const closed = this.m_handler
    this.m_handler = undefined
    closed?.()
  }
}
