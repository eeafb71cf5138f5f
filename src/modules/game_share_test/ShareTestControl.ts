import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewShareTest } from '@/guicode/viewuicode/game_share_test'
import { VoCondShareControl } from '@/modules/game_cond_share/vo/VoCondShareControl'
import { FlyItemControl } from '@/modules/gameItems/flyItem/FlyItemControl'
import { DropItemMoveControl } from '@/modules/gameItems/moveItem/DropItemMoveControl'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { SendDeedFriend } from '@/modules/protocol/deedfriend'
import { setting } from '@/modules/utils/setting'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'
import { shareTestScenes } from './scenes'

/** What flies, by the setting `flyitem_test_typeID`; gold for any other value. */
const FLYING: Readonly<Record<number, [id: number, isVirtual: boolean, count: number]>> = {
  2: [ItemId.diamond, false, 50],
  3: [DropType.score, true, 50],
  4: [1, false, 10],
  5: [10000, true, 50],
}

/** For developers: plays the guest of a share by hand, and shows the two kinds of flight. They pay nothing. */
export class ShareTestControl extends PanelControl<UI_ViewShareTest> {
  static readonly getInstance = single(() => new ShareTestControl(UI_ViewShareTest, shareTestScenes.main))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_share.onClick(this, this.enterAsGuest)
    this.view.m_btn_fly.onClick(this, this.__flyItemTest)
    this.view.m_btn_move.onClick(this, this.__moveItemTest)
  }

  private enterAsGuest(): void {
    const masterID = this.view.m_txt_input_ID.text
    SendDeedFriend.__cs__p_role_sharebindmaster({ masterID })
    VoCondShareControl.getInstance().requestC_Role_ShareEnter(masterID)
    this.hideScene()
  }

  private __flyItemTest(): void {
    const [id, isVirtual, count] = FLYING[setting('flyitem_test_typeID')] ?? [ItemId.gold, false, 50]
    const item = isVirtual
      ? VOItemFactory.createItemDataBy(id, true, count)
      : VOItemFactory.createItemDataBy(id, false, count)
    this.hideScene()
    if (item) FlyItemControl.getInstance().startFlyItem(root.middle, item)
  }

  private __moveItemTest(): void {
    const gold = VOItemFactory.createItemDataBy(ItemId.gold, false, 10)!
    this.hideScene()
    DropItemMoveControl.getInstance().dropItemMove(root.middle, gold)
  }
}
