import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewPartnerUpgradeInfo } from '@/guicode/viewuicode/game_partner'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemCompanionTableDataUtils, ItemTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { betterThan } from './partnerWays'
import { partnerScenes } from './scenes'

const line = (title: WordKey, text: string, ...values: unknown[]): string[] =>
  text ? [word(title) + word(text, ...values)] : []

/** Where one partner is met, and its levels. The one that the player has reached is lit. */
export class PartnerUpgradeInfoControl extends PanelControl<UI_ViewPartnerUpgradeInfo> {
  static readonly getInstance = single(
    () => new PartnerUpgradeInfoControl(UI_ViewPartnerUpgradeInfo, partnerScenes.upgradeInfo),
  )

  private partnerID = 0

  openScene(partnerID: number): void {
    this.partnerID = partnerID
    this.scene.showScene()
  }

  override updateOnShow(): void {
    const { view, partnerID } = this
    const levels = (ItemCompanionTableDataUtils.getCompanionLevel(partnerID) ?? []).filter(({ show }) => show)
    const reached = VOItemControl.getInstance().getItemByStaticId(partnerID)?.serverData.level ?? -1
    const lit = levels.findLast(({ level }) => level <= reached)
    view.m_txt_title.text = ItemTableDataUtils.getName(partnerID)
    const better = betterThan(partnerID)
    view.m_txt_source.text = [
      ItemTableDataUtils.getSource(partnerID),
      word('partner_another_raises'),
      ...(better ? [word('partner_other_is_carried', better.getName())] : []),
    ].join('\n')
    view.m_list_info.fill(levels, (row, level) => {
      row.c_current.pageIf('reached', level === lit)
      row.m_txt_level.text = word('common_level', level.level)
      row.m_txt_skillInfo.text = [
        ...line('item_partner_txt_skill_title', level.carryInfo, level.carryPrize[0]?.dropNum),
        ...line('item_partner_txt_explore_title', level.exploreInfo),
      ].join('\n')
    })
  }
}
