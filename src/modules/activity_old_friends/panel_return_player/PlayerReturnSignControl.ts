import { daysToCome } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import type {
  UI_ItemReturnSeventhSignInReward,
  UI_ItemReturnSignInReward,
  UI_ViewCelebrationReturnSign,
} from '@/guicode/viewuicode/activity_old_friends'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { all } from '@/modules/utils/shapes'
import { OldFriendBackSignTableData } from '@/staticdata/events'
import { VoOldFriendsMainControl } from '../VoOldFriendsMainControl'

/** Seven presents, one for each day that the player comes. */
export class PlayerReturnSignControl extends PartControl<UI_ViewCelebrationReturnSign> {
  private readonly store = VoOldFriendsMainControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ordinary.onClick(this, () => {
      const dayIndex = this.store.m_signDay
      if (dayIndex) SendRole.__cs__p_role_oldfriendsign({ dayIndex })
      else hint(this.store.hasSignedAll ? 'refusal_taken' : 'old_friends_signed')
    })
  }

  protected override draw(): void {
    const { view, store } = this
    const { backData, endTime = 0 } = store.m_friendsData ?? {}
    const signed = backData?.signDays.length ?? 0
    const inReach = signed + Number(store.m_signDay > 0) + daysToCome(endTime)
    const days = all(OldFriendBackSignTableData)
    view.c_state.pageIf('open', store.m_signDay)
    const showDay = (
      cell: UI_ItemReturnSignInReward | UI_ItemReturnSeventhSignInReward,
      { id, prize }: OldFriendBackSignTableData,
    ): void => {
      cell.name = `day_${id}`
      cell.m_txt_day.text = id > inReach ? word('final_prize_missed') : word('old_friends_day', id)
      cell.c_state.page = id <= signed ? 'claimed' : id === store.m_signDay ? 'can be claimed' : 'not reached'
      showItem(cell, prize[0])
    }
    view.m_list_sign.fill(days.slice(0, -1), showDay)
    showDay(view.m_item_last, days[days.length - 1])
  }
}
