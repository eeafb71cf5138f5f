import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewArtifactInfo } from '@/guicode/viewuicode/game_breaktrough'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemWeapon } from '@/modules/item_datas/VOItemWeapon'
import { ItemWeapon } from '@/modules/items/ItemWeapon'
import { canPay } from '@/modules/mall/purchases'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { trialsScenes } from '../scenes'
import { AWAKENING_COST } from '../trialRules'
import { VOWeaponControl } from '../vos/VOWeaponControl'

/** One artifact. A first one can awaken the others of its kind. */
export class ArtifactInfoControl extends PanelControl<UI_ViewArtifactInfo> {
  static readonly getInstance = single(
    () => new ArtifactInfoControl(UI_ViewArtifactInfo, trialsScenes.artifactInfo),
  )

  declare private m_weapon: VOItemWeapon
  declare private cell: ItemWeapon

  openScene(weapon: VOItemWeapon | undefined): void {
    if (!weapon) return void LogUtils.error('There is no artifact to show')
    this.m_weapon = weapon
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.cell = new ItemWeapon(this.view.m_item_weapon)
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    this.view.m_btn_uplevel.onClick(this, this.__on_btn_uplevel_clickHandler)
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const { view, m_weapon: weapon } = this
    const { info, detail } = weapon.equipData!
    const held = VOItemControl.getInstance().getCountByStaticId(AWAKENING_COST.dropID)
    this.cell.update(weapon)
    view.c_page_type.pageIf('level up', VOWeaponControl.getInstance().mayAwaken(weapon))
    view.m_loader_job.url = weapon.getJobIcon()
    view.m_txt_title.text = weapon.getName()
    view.m_txt_info.text = word(info)
    view.m_txt_detail.text = word(detail)
    view.m_btn_uplevel.icon =
      VODropItemControl.getInstance().getVoItemByDropItem(AWAKENING_COST)?.getIcon(true) ?? ''
    view.m_btn_uplevel.title = word('trial_awaken', held, AWAKENING_COST.dropNum)
  }

  private __on_btn_uplevel_clickHandler(): void {
    const artifacts = VOWeaponControl.getInstance()
    const { id } = this.m_weapon
    if (artifacts.checkWeaponLevelUp(id) && canPay([AWAKENING_COST]))
      artifacts.requestWeaponLevelUp(artifacts.owned(id)!.serverData.uuid)
  }
}
