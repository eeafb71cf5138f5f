/*
 * Shows the relics of one hero on a page that is built once and used again for other heroes.
 * Opening it stores the hero's id, and both the page and the upgrade part inside it look the hero
 * up by that id.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewEquipmentUpgrade } from '@/guicode/viewuicode/game_hero_equip'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { single } from '@/utils/single'
import { equipScenes } from '../../itemheroequip/scenes'
import { heroOf } from '../../vos/heroLists'
import type { VOEquipmentData } from '../vos/VOEquipmentData'
import { RelicUpgradePart } from './RelicUpgradePart'

/** The relics of one hero, on a page of their own. */
export class EquipmenUpgradeControl extends PanelControl<UI_ViewEquipmentUpgrade> {
  static readonly getInstance = single(
    () => new EquipmenUpgradeControl(UI_ViewEquipmentUpgrade, equipScenes.relics),
  )

  private heroId = 0

  /**
   * Keeps the id and not the record, since a record is a snapshot that goes stale with the first
   * level gained.
   */
  openEquipmentView({ m_heroID }: VOEquipmentData): void {
    this.heroId = m_heroID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    // The part is given a function, so it follows heroId when the page is opened for another hero.
    this.addInner(new RelicUpgradePart(this.view.m_item_upgrade, () => this.heroId))
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const hero = heroOf(this.heroId)
    this.view.m_txt_title.text = hero?.getName() ?? ''
    this.view.m_loader_hero.url = hero?.getHeroIcon() ?? ''
  }
}
