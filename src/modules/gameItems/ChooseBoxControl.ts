import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewChooseBox } from '@/guicode/viewuicode/game_items'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { fitToList } from '@/modules/panels/fitToList'
import type { ItemChooseBoxTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { chestScenes } from './scenes'
import { showOption } from './showOption'
import { ServiceOpenBoxControl } from './vos/ServiceOpenBoxControl'
import { optionsOf, WaitingBoxes } from './vos/WaitingBoxes'

/** The player picks what a box gives. One that is closed unchosen stays in the bag, and asks again later. */
export class ChooseBoxControl extends PanelControl<UI_ViewChooseBox> {
  static readonly getInstance = single(() => new ChooseBoxControl(UI_ViewChooseBox, chestScenes.choose))

  declare private box: RealItem
  declare private row: ItemChooseBoxTableData
  private chosen: number[] = []
  private isSent = false

  openScene(box: RealItem, row: ItemChooseBoxTableData): void {
    Object.assign(this, { box, row, chosen: [], isSent: false })
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.__openChooseBox)
  }

  protected override draw(): void {
    const { view, row } = this
    view.m_txt_name.text = this.box.getName()
    view.m_txt_desc.text = word('chest_choose', this.wanted)
    view.m_btn_confirm.grayed = this.chosen.length < this.wanted
    view.m_list_options.fill(optionsOf(row), (cell, place) =>
      showOption(cell, row.boxInfo[place], this.chosen.includes(place), () => this.toggle(place)),
    )
    fitToList(view, view.m_list_options)
  }

  override updateOnHide(): void {
    if (this.isSent) return
    if (GameStateControl.getInstance().typeGameState === GameState.home) hint('chest_put_off')
    WaitingBoxes.getInstance().putAside()
  }

  private get wanted(): number {
    return Math.min(this.row.chooseNum, optionsOf(this.row).length)
  }

  /** One too many takes the place of the earliest. */
  private toggle(place: number): void {
    const others = this.chosen.filter(one => one !== place)
    this.chosen = this.chosen.includes(place) ? others : [...others, place].slice(-this.wanted)
    this.redraw()
  }

  private __openChooseBox(): void {
    if (this.chosen.length < this.wanted) {
      hint('chest_choose', this.wanted)
      return
    }
    this.isSent = true
    ServiceOpenBoxControl.getInstance().sendOpenChooseBox(this.box.serverData.uuid, this.chosen)
    this.hideScene()
  }
}
