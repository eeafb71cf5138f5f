import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemEveryDaySignInReward, UI_ViewEveryDaySignIn } from '@/guicode/viewuicode/game_setting'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { firstNewIn } from '@/modules/item_datas/room'
import { itemsOf, showItem } from '@/modules/panels/drops'
import type { TotalSignInTableData } from '@/staticdata/funds'
import { DropTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { signInScenes } from './scenes'
import { VoEveryDaySignInControl } from './vo/VoEveryDaySignInControl'

/** The week of the daily sign-in: six small days and a big one. */
export class EveryDaySignInControl extends PanelControl<UI_ViewEveryDaySignIn> {
  static readonly getInstance = single(
    () => new EveryDaySignInControl(UI_ViewEveryDaySignIn, signInScenes.main),
  )

  private readonly store = VoEveryDaySignInControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    view.m_btn_ordinary.onClick(this, () => store.requestC_Role_TotalSignInReceivePrize(true, false))
    view.m_btn_AD_get.onClick(this, () =>
      watchAd(VideoPlace.signIn, () => store.requestC_Role_TotalSignInReceivePrize(true, true)),
    )
  }

  override updateOnShow(): void {
    this.watch(this.store, 'SIGN_IN_CHANGE')
    this.watch(VideoAdControl.getInstance(), 'VIDEO_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const record = store.voTotalSignInData
    const today = record && store.getTotalSignInTableDataByIndexAndDay(record.signinIndex, record.signinDay)
    if (!today || store.isOver) return void this.hideScene()
    const days = record.m_vecTableDataByIndex
    const showDay = (
      cell: Pick<UI_ItemEveryDaySignInReward, 'c_state' | 'm_txt_day' | 'm_item'>,
      { day, prizeID }: TotalSignInTableData,
    ) => {
      const isTaken = day < today.day || (day === today.day && record.isReceive)
      cell.c_state.page = isTaken ? 'claimed' : day === today.day ? 'can be claimed' : 'not reached'
      cell.m_txt_day.text = word('signin_day', day)
      const prize = DropTableData.getData(prizeID)!.showDropItemList
      showItem(cell.m_item, isTaken ? prize[0] : firstNewIn(prize))
    }
    view.m_list.fill(days.slice(0, -1), showDay)
    showDay(view.m_item_last, days[days.length - 1])
    showItem(view.m_item_ad, itemsOf(today.extraPrizeID)[0])
    const hasVideos = VideoAdControl.getInstance().isOffered
    view.m_item_ad.visible = view.m_btn_AD_get.visible = hasVideos
    if (record.m_isExtraReceive || (record.isReceive && !hasVideos))
      view.c_today.page = store.isLastDay ? 'all done' : 'done'
    else view.c_today.page = record.isReceive ? 'extra waits' : 'both wait'
  }
}
