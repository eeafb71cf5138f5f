import { PanelControl } from '@/common/scene/PanelControl'
import {
  type UI_ItemArtifactPreview,
  type UI_ItemWeapon,
  UI_ViewArtifactPreview,
} from '@/guicode/viewuicode/game_breaktrough'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemWeapon } from '@/modules/item_datas/VOItemWeapon'
import { ItemWeapon } from '@/modules/items/ItemWeapon'
import { Tabs } from '@/modules/panels/Tabs'
import { ItemWeaponTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { trialsScenes } from '../scenes'
import { ArtifactTier } from '../trialRules'

/** The artifacts of each job: the first one, and those that it awakens. */
export class ArtifactPreviewControl extends PanelControl<UI_ViewArtifactPreview> {
  static readonly getInstance = single(
    () => new ArtifactPreviewControl(UI_ViewArtifactPreview, trialsScenes.artifactPreview),
  )

  declare private tabs: Tabs<string>
  private readonly cells = new Map<UI_ItemWeapon, ItemWeapon>()

  override initOnceWhenOnShow(): void {
    const jobs = ItemWeaponTableDataUtils.equipJobs.map(({ id, name }) => [id, { title: name }])
    this.tabs = new Tabs(this, Object.fromEntries(jobs), { list: this.view.m_list_tab, fillsWidth: true })
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const ofTier = (tier: number) =>
      ItemWeaponTableDataUtils.getVoItemWeaponByJob(Number(this.tabs.current), tier) as VOItemWeapon[]
    const [first] = ofTier(ArtifactTier.first)
    if (first) this.showArtifact(this.view.m_item_first, first)
    this.view.m_list_second.fill(ofTier(ArtifactTier.second), (slot, weapon) =>
      this.showArtifact(slot, weapon),
    )
  }

  private showArtifact(
    { m_item_weapon: cell, m_txt_name: name }: UI_ItemArtifactPreview,
    weapon: VOItemWeapon,
  ): void {
    if (!this.cells.has(cell)) this.cells.set(cell, new ItemWeapon(cell))
    this.cells.get(cell)!.update(weapon)
    name.text = weapon.getName()
  }
}
