import { word } from '@/globals/word'
import { UI_ViewElfShopHelp } from '@/guicode/viewuicode/activity_anniversary_elfshop'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showDrops } from '@/modules/panels/drops'
import { ActivityRandShopTypeTableDataUtils } from '@/modules/utils/activities'
import { single } from '@/utils/single'
import { ShopType } from './elfShopKinds'
import { elfShopScenes } from './scenes'
import { VoActivityElfShopControl } from './VoActivityElfShopControl'

/** What each level of the shop adds to a purchase. */
export class ActivityElfShopHelpControl extends EventPage<UI_ViewElfShopHelp> {
  static readonly getInstance = single(
    () => new ActivityElfShopHelpControl(UI_ViewElfShopHelp, elfShopScenes.help),
  )

  protected override draw(): void {
    const own = VoActivityElfShopControl.getInstance().level?.id
    const levels = ActivityRandShopTypeTableDataUtils.getAddRewardArray(this.activityID, ShopType.recommended)
    this.view.m_list_help.fill(levels, (row, { level, showAddReward }) => {
      row.c_is_select.pageIf('own level', level === own)
      row.m_txt_show_name.text = word(`elf_shop_reward_lv_${level}`)
      showDrops(row.m_list_reward_show, showAddReward)
    })
  }
}
