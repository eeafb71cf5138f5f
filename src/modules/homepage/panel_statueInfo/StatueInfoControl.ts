/*
 * Shows one statue with the rewards its caller hands over, either for viewing or with a button to
 * take them. `showStatueInfoScene` is the way in: it stores the arguments and then shows the
 * scene, and `draw` reads them back. Taking runs the caller's handler and closes the panel.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewStatueInfo } from '@/guicode/viewuicode/game_season'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showNamedDrops } from '@/modules/panels/drops'
import { StatueTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { seasonScenes } from '../season/scenes'

/**
 * The values are also the page numbers of `c_state_type`, so they must follow the order of its
 * pages.
 */
export const StatueShow = { preview: 0, claim: 1 } as const

/** A statue and its rewards, to look at or to take. */
export class StatueInfoControl extends PanelControl<UI_ViewStatueInfo> {
  static readonly getInstance = single(
    () => new StatueInfoControl(UI_ViewStatueInfo, seasonScenes.statueInfo),
  )

  private m_showType: number = StatueShow.preview
  private m_statueID = 0
  private m_dropItemArray: readonly Drop[] = []
  private m_getHandler: (() => void) | undefined

  showStatueInfoScene(showType: number, statueID: number, drops: readonly Drop[], get?: () => void): void {
    this.m_showType = showType
    this.m_statueID = statueID
    this.m_dropItemArray = drops
    // Stored even when it is missing, so a preview doesn't keep the handler of an earlier claim.
    this.m_getHandler = get
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    this.view.m_btn_get.onClick(this, this.take)
  }

  protected override draw(): void {
    const { view } = this
    const statue = StatueTableData.getData(this.m_statueID)
    view.c_state_type.selectedIndex = this.m_showType
    view.m_loader_statue.url = statue?.statueUrl ?? ''
    view.m_loader_name.url = statue?.statueNameUrl ?? ''
    showNamedDrops(view.m_list_reward, this.m_dropItemArray)
  }

  private take(): void {
    // Taken out and cleared before anything else, so a second tap finds no handler and can't claim
    // twice. Clearing it after the call could also wipe a handler that the call itself had set by
    // showing the next statue.
    const get = this.m_getHandler
    this.m_getHandler = undefined
    this.hideScene()
    get?.()
  }
}
