import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { word } from '@/globals/word'
import { UI_ItemBuffTip } from '@/guicode/viewuicode/game_items'
import { seasonScenes } from '@/modules/homepage/season/scenes'
import { VOSeasonControl } from '@/modules/homepage/vos/VOSeasonControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { SeasonOpenTableData } from '@/staticdata/leagues'
import { SceneBuffDetailTableData, SceneBuffInfoTableData } from '@/staticdata/skills'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

/** Tells of the season's hero and its co-op buffs. The next tap closes it. */
export class ItemBuffTipControl extends PanelControl<UI_ItemBuffTip> {
  static readonly getInstance = single(() => new ItemBuffTipControl(UI_ItemBuffTip, seasonScenes.buffTip))

  createBuffTip(anchor: UIObject): void {
    if (VOSeasonControl.getInstance().m_currentSeasonData) this.scene.showPopView(anchor, PopPlace.below)
  }

  override initOnceWhenOnShow(): void {
    this.view.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const season = VOSeasonControl.getInstance().m_currentSeasonData
    const opening = SeasonOpenTableData.getData(season?.seasonID ?? 0)
    const hero = VOItemFactory.createHero(opening?.recommendHeroId ?? 0)
    const buffs = (season?.seasonCooperationBuff.keys ?? [])
      .filter(id => SceneBuffDetailTableData.getData(id)?.isShow)
      .flatMap(id => SceneBuffInfoTableData.getData(id) ?? [])
    view.m_loader_hero.url = hero?.getIcon(true) ?? ''
    view.m_txt_hero.text = hero?.getName() ?? ''
    view.m_txt_buff_title.text = word(opening?.iconBuffTitleWord ?? '')
    view.m_list_buff.fill(buffs, (row, buff, at) => {
      row.m_loader_icon.url = buff.icon
      row.m_txt_name.text = word(buff.name_word)
      row.m_txt_info.text = word(buff.info_word)
      row.c_line.pageIf('last row', at === buffs.length - 1)
    })
  }
}
