import { untilMidnight } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ViewActivityBraveTreasure } from '@/guicode/viewuicode/activity_brave_treasure'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { waitsInMilestones } from '@/modules/activitys/milestones'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { activity as messages, SendActivity } from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import {
  ActivityBraveTreasureTableDataUtils,
  ActivityLuckDrawGroupTableDataUtils,
} from '@/modules/utils/draws'
import { holds } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { ActivityBraveTreasureHelpControl } from './ActivityBraveTreasureHelpControl'
import { ActivityBraveTreasureShopControl } from './ActivityBraveTreasureShopControl'
import { groupsOf } from './groups'
import { NoticeLine } from './NoticeLine'
import { braveScenes } from './scenes'
import { TreasureBoard } from './TreasureBoard'
import { VoBraveTreasureControl } from './vos/VoBraveTreasureControl'

/** Draws once, ten times, or for a video. */
export class ActivityBraveTreasureControl extends EventPage<UI_ViewActivityBraveTreasure> {
  static readonly getInstance = single(
    () => new ActivityBraveTreasureControl(UI_ViewActivityBraveTreasure, braveScenes.main),
  )

  private readonly store = VoBraveTreasureControl.getInstance()
  declare private board: TreasureBoard

  override initOnceWhenOnShow(): void {
    const { view } = this
    const askForNotices = (): void =>
      SendActivity.__cs__p_activity_bravetreasure_getnoticelist({ activityID: this.activityID })
    this.board = this.addInner(new TreasureBoard(view.m_board))
    this.addInner(new NoticeLine(view.m_notice, askForNotices))
    view.m_btn_once.m_txt_name.text = word('draw_times', 1)
    view.m_btn_ten.m_txt_name.text = word('draw_times', 10)
    view.m_btn_free.onClick(this, this.drawForFree)
    view.m_btn_once.onClick(this, () => this.requestBraveTreasureDraw(1))
    view.m_btn_ten.onClick(this, () => this.requestBraveTreasureDraw(10))
    view.m_btn_shop.onClick(this, this.openShop)
    view.m_loader_use.onClick(this, this.openShop)
    view.m_btn_preview.onClick(this, () =>
      ActivityBraveTreasureHelpControl.getInstance().showScene(this.activity),
    )
  }

  override updateOnShow(): void {
    keepSkip(this.view.m_btn_skip, ClientSlot.braveTreasureSkips)
  }

  protected override draw(): void {
    const { view, store, activityID } = this
    const isFree = store.freeLeft(this.activity) > 0
    const comesAgain = !isFree && !this.activity.isLastDay
    this.board.show(groupsOf(activityID))
    this.showLuck()
    view.m_txt_total.text = word('event_draws_made', store.totalTimes(activityID))
    view.c_is_free.page = isFree ? 'free draw' : comesAgain ? 'none left' : 'last one used'
    this.countdown(view.m_txt_free_time, comesAgain ? untilMidnight : undefined)
    showCost(view.m_btn_once, this.costOf(1)[0])
    showCost(view.m_btn_ten, this.costOf(10)[0])
    showPurse(view.m_loader_use, view.m_txt_use, this.costOf(1)[0])
    showMilestones(view.m_list_prize, store.milestones(activityID), drawNum =>
      SendActivity.__cs__p_activity_bravetreasure_receivedrawnumprize({ activityID, drawNum }),
    )
  }

  private showLuck(): void {
    const { activityID } = this
    const group = setting('activity_brave_treasure_luck_value_show_group')
    this.view.m_board.m_txt_luck.text = word(
      'brave_treasure_txt_luck_value',
      this.store.luckOf(activityID, group),
      ActivityLuckDrawGroupTableDataUtils.getGroupDataByID(activityID, group)?.protectNum,
    )
  }

  private costOf(draws: number): readonly Drop[] {
    return ActivityBraveTreasureTableDataUtils.getDrawCount(this.activityID, draws)?.cost ?? []
  }

  private openShop(): void {
    ActivityBraveTreasureShopControl.getInstance().showScene(this.activity)
  }

  private drawForFree(): void {
    if (this.store.freeLeft(this.activity))
      watchAd(VideoPlace.braveTreasure, () => this.requestBraveTreasureDraw(0))
    else hint('refusal_limit')
  }

  private requestBraveTreasureDraw(drawNum: number): void {
    const { board, view, store, activityID } = this
    const cost = this.costOf(drawNum)
    const lacking = cost.find(price => !holds(price))
    if (lacking && waitsInMilestones(store.milestones(activityID), lacking.dropID))
      return void tellOfWaiting(lacking)
    DrawCourse.getInstance().start(this, {
      message: messages.Activity_BraveTreasure_LuckDraw,
      request: { activityID, drawNum },
      cost,
      shop: {
        open: () => this.openShop(),
        packs: () => gearsOf(EventType.braveTreasurePacks),
        question: 'brave_treasure_txt_not_enough_draw',
      },
      play: ({ groupIds, rewards }, done) =>
        view.m_btn_skip.selected ? done() : board.play(groupIds, rewards, done),
      stop: () => board.reset(),
      seen: () => board.reset(),
    })
  }
}
