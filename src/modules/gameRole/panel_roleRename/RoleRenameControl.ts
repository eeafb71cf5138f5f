import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRoleRename } from '@/guicode/viewuicode/game_role'
import { showCost } from '@/modules/activitys/kit/showCost'
import { faultOfName, NAME_WIDTH } from '@/modules/createrole/roleName'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { ModifyNameNumTableDataUtils } from '@/modules/utils/home'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { cutToWidth } from '@/utils/textWidth'
import { roleScenes } from '../scenes'
import { VoHonourPrivilegeControl } from '../vos/VoHonourPrivilegeControl'

/** After so many further ones. */
const price = (more = 0): Drop | undefined =>
  ModifyNameNumTableDataUtils.getTableDataByNum(MeControl.getInstance().voRole.modifyNameNum + more)?.cost[0]

/** Who tries a name for a little gold would else think that the next one costs no more. */
function nextPriceText(): string {
  const [now, next] = [price(), price(1)]
  if (!next || (next.dropID === now?.dropID && next.dropNum === now.dropNum)) return ''
  return word('roleinfo_rename_next', next.dropNum, ItemTableDataUtils.getName(next.dropID))
}

/** A new name, for a price that grows with every one. */
export class RoleRenameControl extends PanelControl<UI_ViewRoleRename> {
  static readonly getInstance = single(() => new RoleRenameControl(UI_ViewRoleRename, roleScenes.rename))

  private readonly store = VoHonourPrivilegeControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_txt_name.on('input', this, this.cut)
    this.view.m_btn_rename.onClick(this, this.rename)
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.hear(this.store, 'RENAMED', this.hideScene)
    this.view.m_txt_name.text = ''
  }

  protected override draw(): void {
    showCost(this.view.m_btn_rename, price())
    this.view.m_txt_next.text = nextPriceText()
  }

  private cut(): void {
    const field = this.view.m_txt_name
    const cut = cutToWidth(field.text, NAME_WIDTH)
    if (cut === field.text) return
    field.text = cut
    hint('createRolePanel_nameLength_hint')
  }

  private rename(): void {
    const name = this.view.m_txt_name.text.trim()
    const cost = price()
    const fault = faultOfName(name)
    if (fault) hint(fault)
    else if (!cost) hint('refusal_closed')
    else if (canPay([cost])) this.store.requestRole_modifyrolename(name)
  }
}
