import { word } from '@/globals/word'
import {
  type UI_ItemTurnTablePrize,
  UI_ViewActivityLuckyTurnTable,
} from '@/guicode/viewuicode/activity_lucky_turnTable'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { groupsOf, tellOfGroup } from '@/modules/activity_brave_treasure/groups'
import { VoBraveTreasureControl } from '@/modules/activity_brave_treasure/vos/VoBraveTreasureControl'
import { openOdds } from '@/modules/activity_common_info/openInfo'
import { LuckySatrRechargeControl } from '@/modules/activity_lucky_star/panel_lucky_star_recharge/LuckySatrRechargeControl'
import { type Gear, gearsOf } from '@/modules/activitys/gears'
import { Cues } from '@/modules/activitys/kit/Cues'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { activity, SendActivity } from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { ActivityBraveTreasureTableDataUtils } from '@/modules/utils/draws'
import { setting } from '@/modules/utils/setting'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { turntableScenes } from '../scenes'
import { sectorsOf, stopAngleIn } from './sectors'

const FIVE = 5
const TICKS = 22
const Pause = { usual: 400, grand: 1000 }

/** A wheel of eight prizes, and five pointers that spin over it. */
export class ActivityLuckyTurnTableControl extends EventPage<UI_ViewActivityLuckyTurnTable> {
  static readonly getInstance = single(
    () => new ActivityLuckyTurnTableControl(UI_ViewActivityLuckyTurnTable, turntableScenes.main),
  )

  private readonly store = VoBraveTreasureControl.getInstance()
  private readonly cues = new Cues()

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_once.m_txt_name.text = word('draw_times', 1)
    view.m_btn_ten.m_txt_name.text = word('draw_times', FIVE)
    view.m_btn_once.onClick(this, () => this.spin(1))
    view.m_btn_ten.onClick(this, () => this.spin(FIVE))
    view.m_btn_ad.onClick(this, () => watchAd(VideoPlace.turntable, () => this.spin(0)))
    view.m_btn_loader_add.onClick(this, this.openShop)
    view.m_btn_odds.onClick(this, () => openOdds(this.activityID))
    view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp('activity_lucky_turntable_context_help'),
    )
  }

  override updateOnShow(): void {
    keepSkip(this.view.m_check_box, ClientSlot.turntableSkips)
    this.view.m_wheel.c_type.page = 'one pointer'
    for (const arrow of this.arrows) arrow.pivot(0.5).rotation = 0
  }

  protected override draw(): void {
    const { view, store, activityID } = this
    groupsOf(activityID).forEach((group, at) => {
      const { groupIcon, dropItem } = group.tabledata
      const prize = this.prizeAt(at)
      prize.m_loader_icon.url = groupIcon
      prize.m_txt_num.text = dropItem.dropNum ? `x${dropItem.dropNum}` : ''
      prize.setClick(prize, () => tellOfGroup(group, prize))
    })
    view.m_txt_times.text = word('event_draws_made', store.totalTimes(activityID))
    showMilestones(view.m_list_reward, store.milestones(activityID), drawNum =>
      SendActivity.__cs__p_activity_bravetreasure_receivedrawnumprize({ activityID, drawNum }),
    )
    showPurse(view.m_loader_coin, view.m_txt_coin_num, this.costOf(1).at(0))
    showCost(view.m_btn_once, this.costOf(1).at(0))
    showCost(view.m_btn_ten, this.costOf(FIVE).at(0))
    view.m_btn_loader_add.visible = this.gears().length > 0
    view.m_btn_ad.visible = store.freeLeft(this.activity) > 0 && VideoAdControl.getInstance().isOffered
  }

  private get arrows(): UIObject[] {
    return Array.from({ length: FIVE }, (_, at) => this.view.m_wheel.getChild(`arrow_${at}`)!)
  }

  private prizeAt(sector: number): UI_ItemTurnTablePrize {
    return this.view.m_wheel.getChild<UI_ItemTurnTablePrize>(`prize_${sector + 1}`)!
  }

  /** The free draw has no row, and costs nothing. */
  private costOf(drawNum: number): readonly Drop[] {
    return ActivityBraveTreasureTableDataUtils.getDrawCount(this.activityID, drawNum)?.cost ?? []
  }

  private gears(): Gear[] {
    return gearsOf(this.activity.clientType)
  }

  private openShop(): void {
    LuckySatrRechargeControl.getInstance().openLuckyStarRechargeToPup(this.activity, () => this.gears())
  }

  private spin(drawNum: number): void {
    DrawCourse.getInstance().start(this, {
      message: activity.Activity_BraveTreasure_LuckDraw,
      request: { activityID: this.activityID, drawNum },
      cost: this.costOf(drawNum),
      shop: { open: () => this.openShop(), packs: () => this.gears() },
      play: ({ groupIds }, done) => this.updatePlayingPointerRound(groupIds, done),
      stop: this.cues.stop,
    })
  }

  /** Each pointer slows down onto the sector of its group; those of five stop one after the other. */
  private updatePlayingPointerRound(groupIds: readonly number[], done: () => void): void {
    const { cues, arrows } = this
    const skips = this.view.m_check_box.selected
    const groups = groupsOf(this.activityID).map(({ tabledata }) => tabledata)
    const sectors = sectorsOf(
      groups.map(({ isGrand }) =>
        setting(isGrand ? 'lucky_turntable_panel_base_vip_angle' : 'lucky_turntable_panel_base_normal_angle'),
      ),
    )
    const margin = setting('activity_lucky_turntable_play_animation_base_angle_1')
    const turns = setting('activity_lucky_turntable_play_animation_base_angle')
    const first = setting('activity_lucky_turntable_once__play_time')
    const further = setting('activity_lucky_turntable_animontion_five_play_time')
    const won = groupIds
      .slice(0, FIVE)
      .map(id => groups.findIndex(({ groupId }) => groupId === id))
      .filter(at => at >= 0)
    this.view.m_wheel.c_type.pageIf('five pointers', won.length > 1)
    won.forEach((sector, at) => {
      const angle = stopAngleIn(sectors[sector], margin)
      arrows[at].rotation = skips ? angle : arrows[at].rotation % 360
      if (skips) return
      cues.move(arrows[at], { rotation: angle + 360 * turns }, first + at * further, 'quadOut', () => {
        this.prizeAt(sector).t_win.play()
        playDrawSound(groups[sector].isGrand ? 'grand' : 'win')
      })
    })
    if (skips || !won.length) return void done()
    // The ticks grow rarer as the pointer slows down.
    for (let tick = 0; tick < TICKS; tick++)
      cues.at(first * (1 - Math.sqrt(1 - tick / TICKS)), () => playDrawSound('tick'))
    const pause = won.some(sector => groups[sector].isGrand) ? Pause.grand : Pause.usual
    cues.at(first + (won.length - 1) * further + pause, done)
  }
}
