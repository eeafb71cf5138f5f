/*
 * Shows the odds for one id: the id is stored, then the scene is shown, and the draw asks for the
 * introduction and the lines that belong to it. The list mixes heading rows and item rows, and
 * `showOdds` stands outside the class so that it can fill any list of the same type.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import {
  UI_itemSkinProBabilityInfo,
  UI_itemSkinProbability,
  UI_ViewSkinCommonInfo,
} from '@/guicode/viewuicode/activity_common_info'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { introductionOf, type OddsLine, oddsOf } from './odds'
import { eventInfoScenes } from './scenes'

/** What a draw may bring, and how likely each is. */
export class SkinCommonInfoControl extends PanelControl<UI_ViewSkinCommonInfo> {
  static readonly getInstance = single(
    () => new SkinCommonInfoControl(UI_ViewSkinCommonInfo, eventInfoScenes.odds),
  )

  private m_activityID = 0

  openScene(id: number): void {
    this.m_activityID = id
    this.scene.showScene()
  }

  protected override draw(): void {
    const { view, m_activityID: id } = this
    view.m_txt_common_dec.text = introductionOf(id)
    showOdds(view.m_list_info, oddsOf(id))
  }
}

export function showOdds(list: UI_ViewSkinCommonInfo['m_list_info'], lines: readonly OddsLine[]): void {
  // Only an undefined quality makes an item row. Quality 0 is a valid heading, so a test for truth
  // would turn it into an item.
  const urlOf = ({ quality }: OddsLine) =>
    (quality === undefined ? UI_itemSkinProBabilityInfo : UI_itemSkinProbability).url
  list.fillMixed(lines, urlOf, showLine)
}

/**
 * The row's class, settled by `urlOf`, decides which fields exist. The defaults only stand in for
 * what a line leaves out.
 */
function showLine(row: Component, { name, amount, icon = '', quality = 0 }: OddsLine): void {
  if (row instanceof UI_itemSkinProbability) {
    row.c_quality.selectedIndex = quality
    row.m_txt_quality.text = name
    row.m_txt_all_probability.text = amount
  } else if (row instanceof UI_itemSkinProBabilityInfo) {
    row.m_loader_icon.url = icon
    row.m_txt_skin_name.text = name
    row.m_txt_num.text = amount
  }
}
