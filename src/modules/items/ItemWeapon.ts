import type { UI_ItemWeapon } from '@/guicode/viewuicode/game_breaktrough'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemWeapon } from '@/modules/item_datas/VOItemWeapon'
import { go } from '@/modules/utils/go'

/** The cell of an artifact. A tap opens its page. */
export class ItemWeapon {
  private weapon: VOItemWeapon | undefined

  constructor(private readonly view: UI_ItemWeapon) {
    view.onClick(this, this.__on_item_clickHandler)
  }

  update(weapon: VOItemWeapon): void {
    this.weapon = weapon
    this.view.m_loader_icon.url = weapon.getIcon()
    this.view.c_quality.selectedIndex = weapon.equipData?.quality ?? 0
    this.view.c_own.pageIf('owned', VOItemControl.getInstance().getCountByStaticId(weapon.id))
  }

  private __on_item_clickHandler(): void {
    if (this.weapon) go.artifactInfo(this.weapon)
  }
}
