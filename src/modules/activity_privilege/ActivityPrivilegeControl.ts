import { word } from '@/globals/word'
import { UI_ViewActivityPrivilege } from '@/guicode/viewuicode/activity_privilege'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { type Pack, showPack } from '@/modules/activitys/kit/packRow'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { shownDrops } from '@/modules/utils/drops'
import { VipTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { privilegeScenes } from './scenes'
import { VoActivityPrivilegeVipControl, type VoPrivilegeVipItem } from './VoActivityPrivilegeVipControl'

/** The way to the next VIP level, and the gifts of the levels; those that are bought stand last. */
export class ActivityPrivilegeControl extends EventPage<UI_ViewActivityPrivilege> {
  static readonly getInstance = single(
    () => new ActivityPrivilegeControl(UI_ViewActivityPrivilege, privilegeScenes.main),
  )

  protected override draw(): void {
    const { view } = this
    const store = VoActivityPrivilegeVipControl.getInstance()
    const { vipLevel, vipexp } = MeControl.getInstance().voRole
    const levels = VipTableDataUtils.allVip
    const next = levels.getObj(vipLevel + 1)
    // At the top the bar is full.
    const start = next ? levels.getObj(vipLevel)!.maxExp : 0
    store.markSeen()
    view.m_txt_vip.text = word('vip_level', vipLevel)
    view.m_progress_vip.max = (next?.maxExp ?? vipexp) - start
    view.m_progress_vip.value = vipexp - start
    if (!next) view.m_progress_vip.title = word('UI_describe_115')
    view.m_txt_line.visible = !!next
    view.m_list_vip.fill(
      store.listVip.toSorted((a, b) => Number(a.state === 'bought') - Number(b.state === 'bought')),
      (row, level) => showPack(row, packOf(level)),
    )
  }
}

function packOf({ tabledata: { id, gift, cost, maxExp }, state }: VoPrivilegeVipItem): Pack {
  const lock =
    state === 'locked' ? word('vip_points', maxExp - MeControl.getInstance().voRole.vipexp) : undefined
  return {
    id,
    title: word('vip_level', id),
    note: lock,
    state: state === 'bought' ? 'gone' : cost.length ? 'for items' : 'free',
    lock,
    prize: shownDrops(gift),
    cost: cost.at(0),
    take() {
      if (canPay(cost)) SendRole.__cs__p_role_buyvipgift({ gift })
    },
  }
}
