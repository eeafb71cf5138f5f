import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewLegendStoneResult } from '@/guicode/viewuicode/game_hero_cultivate'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { gemScenes } from './scenes'
import { showGemFace } from './showGemFace'
import { VOItemLegendGemData } from './vos/VOItemLegendGemData'

/** A gem that was composed or has gained a star, and what it does now. */
export class LegendStoneResultControl extends PanelControl<UI_ViewLegendStoneResult> {
  static readonly getInstance = single(
    () => new LegendStoneResultControl(UI_ViewLegendStoneResult, gemScenes.result),
  )

  declare private gem: VOItemLegendGemData

  openScene(gem: RealItem): void {
    this.gem = new VOItemLegendGemData(gem)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view, gem } = this
    const { star = 1, activeSkillInfo = '', passiveSkillInfo = '' } = gem.m_starData ?? {}
    view.m_txt_title.text = word(star > 1 ? 'legend_gem_starred' : 'legend_gem_composed')
    showGemFace(view.m_item_gem, gem)
    view.m_txt_info.text = [word(activeSkillInfo), word(passiveSkillInfo)].filter(Boolean).join('\n')
  }
}
