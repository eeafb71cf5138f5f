import { word } from '@/globals/word'
import { UI_ViewActivityLuckRaffle } from '@/guicode/viewuicode/activity_luck_raffle'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { showCost } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { activity as messages, SendActivity } from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ActivityLuckRaffleInfoControl } from './ActivityLuckRaffleInfoControl'
import { RaffleWheel } from './RaffleWheel'
import { raffleScenes } from './scenes'
import { VoActivityLuckRallfeControl } from './vos/VoActivityLuckRallfeControl'
import { type VoLuckRaffleData, wheelOf } from './vos/VoLuckRaffleData'

const DrawType = { free: 0, makeUp: 1 } as const

export class ActivityLuckRaffleControl extends EventPage<UI_ViewActivityLuckRaffle> {
  static readonly getInstance = single(
    () => new ActivityLuckRaffleControl(UI_ViewActivityLuckRaffle, raffleScenes.main),
  )

  private readonly store = VoActivityLuckRallfeControl.getInstance()
  declare private wheel: RaffleWheel

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.wheel = new RaffleWheel(view.m_item_wheel)
    view.m_btn_info.onClick(this, () => ActivityLuckRaffleInfoControl.getInstance().showScene(this.activity))
    view.m_btn_draw.onClick(this, this.drawForFree)
    view.m_btn_sign.onClick(this, () =>
      this.requestActivityLuckRaffleDraw(DrawType.makeUp, this.store.serverdata?.tabledata.replenishCost),
    )
  }

  override updateOnShow(): void {
    keepSkip(this.view.m_btn_check, ClientSlot.raffleSkips)
  }

  protected override draw(): void {
    const { view, activityID } = this
    const record = this.store.serverdata
    this.wheel.show(wheelOf(activityID))
    if (!record) return
    view.m_txt_total.text = word('event_draws_made', record.totalNum)
    view.m_txt_target.text = targetText(record)
    showItem(view.m_item_grand, record.specialItem?.prize[0])
    showMilestones(view.m_list_total, record.totalNumInfo, num =>
      SendActivity.__cs__p_activity_luckraffle_receivetotalnumprize({ activityID, num }),
    )
    this.showButtons(record)
  }

  private showButtons(record: VoLuckRaffleData): void {
    const { view } = this
    const { freeLeft, replenishNum, tabledata } = record
    const { m_btn_draw: free } = view
    view.c_sign.pageIf('draws were missed', replenishNum > 0)
    view.m_btn_sign.m_txt_name.text = word('luck_raffle_make_up', replenishNum)
    showCost(view.m_btn_sign, tabledata.replenishCost[0])
    free.grayed = !freeLeft || record.cdTime > 0
    this.countdown(free.m_title, record.cdTime ? () => record.cdTime : undefined, {
      format: TimeUtils.formater10,
      ended: () => this.redraw(),
    })
    if (!record.cdTime) free.title = word('button_times_left', word('event_free'), freeLeft, tabledata.dayNum)
  }

  private drawForFree(): void {
    const record = this.store.serverdata
    if (!record?.freeLeft) hint('luck_raffle_text_draw_max_limit')
    else if (record.cdTime) hint('luck_raffle_text_draw_cd_time')
    else watchAd(VideoPlace.raffle, () => this.requestActivityLuckRaffleDraw(DrawType.free))
  }

  private requestActivityLuckRaffleDraw(type: number, cost?: readonly Drop[]): void {
    DrawCourse.getInstance().start(this, {
      message: messages.Activity_LuckRaffle_LuckRaffle,
      request: { activityID: this.activityID, type },
      cost,
      play: ({ prizeID }, done) => this.playDrawResult(prizeID, done),
      stop: () => this.wheel.stop(),
    })
  }

  private playDrawResult(prizeID: number, done: () => void): void {
    if (!this.view.m_btn_check.selected) return void this.wheel.spinTo(prizeID, done)
    this.wheel.pointAt(prizeID)
    done()
  }
}

/** Once it is earned, its milestone offers it. */
function targetText({ specialItem: target }: VoLuckRaffleData): string {
  if (target?.state === 'can be claimed') return ''
  return target?.state === 'claimed'
    ? word('mall_claimed')
    : word('luck_raffle_text_grand_reward', target?.need)
}
