/*
 * Shows one success at a time, either a forged star or a completed relic. Both openers bring their
 * case into the same `Success` shape and pass it to `open`, so that `draw` needs no branches: what
 * a case lacks is given as 0 stars or an empty text.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewEquipUpgradeSuccess } from '@/guicode/viewuicode/game_hero_equip'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { starLines } from './itemheroequip/equip_forge/stars'
import { showStars } from './itemheroequip/equipCells'
import { equipScenes } from './itemheroequip/scenes'
import { showAttribute } from './showAttribute'
import type { AttributeLine } from './vos/heroAttributes'

interface Success {
  readonly title: 'equip_forged' | 'relic_completed'
  readonly itemId: number
  readonly stars: number
  readonly info: string
  readonly lines: readonly AttributeLine[]
}

/** Celebrates a forged star or a completed relic. */
export class EquipUpgradeSuccessControl extends PanelControl<UI_ViewEquipUpgradeSuccess> {
  static readonly getInstance = single(
    () => new EquipUpgradeSuccessControl(UI_ViewEquipUpgradeSuccess, equipScenes.success),
  )

  /**
   * `declare` gives the field a type and no value, so it is undefined until one of the openers has
   * run.
   */
  declare private success: Success

  openForged(piece: VOHeroEquip): void {
    // The stars are read from the piece at this moment, so call this once the piece carries its
    // new star.
    const stars = piece.starLevel
    this.open({ title: 'equip_forged', itemId: piece.id, stars, info: '', lines: starLines(piece, stars) })
  }

  /** `info` tells what the relic does from now on. */
  openCompleted(itemId: number, info: string, lines: readonly AttributeLine[]): void {
    this.open({ title: 'relic_completed', itemId, stars: 0, info, lines })
  }

  /**
   * The animation starts here and not in `draw`, so a redraw doesn't play it again.
   */
  override updateOnShow(): void {
    this.view.t_play.play()
  }

  protected override draw(): void {
    const { view } = this
    const { title, itemId, stars, info, lines } = this.success
    view.m_txt_title.text = word(title)
    view.m_loader_icon.url = ItemTableData.getData(itemId)?.icon ?? ''
    view.m_txt_name.text = ItemTableDataUtils.getName(itemId)
    view.m_txt_info.text = info
    showStars(view.m_list_star, stars, stars)
    view.m_list_attr.fill(lines, showAttribute)
  }

  private open(success: Success): void {
    // Stored before the scene is shown, because `draw` takes the success apart and would throw on
    // undefined.
    this.success = success
    this.scene.showScene()
  }
}
