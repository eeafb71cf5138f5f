import { word } from '@/globals/word'
import { UI_ViewActivityLuckyStarHall } from '@/guicode/viewuicode/activity_lucky_star'
import { freeOf, type Gear, gearsOf } from '@/modules/activitys/gears'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { confirmExchange } from '@/modules/activitys/kit/goodsShelf'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { luckystar } from '@/modules/protocol/luckystar'
import { holds, ownedOf } from '@/modules/utils/owned'
import { ActivityLayerPosLuckDrawChooseBoxTableData } from '@/staticdata/activityLayers'
import { single } from '@/utils/single'
import { FloorBoard, flip } from '../FloorBoard'
import { chestOf, halls } from '../halls'
import { showFreeGear } from '../panel_lucky_star_recharge/LuckySatrRechargeControl'
import { luckyStarScenes } from '../scenes'
import type { VoLuckyStarData } from '../vos/VoLuckyStarData'
import { LuckyStarTipsControl } from './LuckyStarTipsControl'
import { StarBoxControl } from './StarBoxControl'

/** From one row's turning to the next. */
const ROW_MS = 140
const RIPPLE_SECONDS = 0.03

/** Stars that show their prizes, are shuffled, and are then turned one by one; and the two boxes beside them. */
export class ActivityLuckyStarHallControl extends FloorBoard<UI_ViewActivityLuckyStarHall> {
  static readonly getInstance = single(
    () => new ActivityLuckyStarHallControl(UI_ViewActivityLuckyStarHall, luckyStarScenes.hall),
  )

  protected override readonly startsByItself = false

  protected gears(): Gear[] {
    const own = halls[this.activity.clientType]
    const others = Object.values(halls).filter(hall => hall !== own)
    return [...gearsOf(own.packs), ...others.flatMap(({ packs }) => freeOf(gearsOf(packs)))]
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    const { view } = this
    view.m_btn_star.onClick(this, this.start)
    view.m_box_btn.onClick(this, () => StarBoxControl.getInstance().showScene(this.activity))
    view.m_box_info.onClick(this, () => {
      const chest = chestOf(this.activity.clientType)
      if (chest) confirmExchange(chest)
    })
    this.redPoint(view.m_box_btn, () => this.starsNeeded && holds(this.starsNeeded))
    this.redPoint(view.m_box_info, () => chestOf(this.activity.clientType)?.isExchangeStatus())
  }

  private get starsNeeded() {
    return ActivityLayerPosLuckDrawChooseBoxTableData.getData(this.activityID)?.cost[0]
  }

  protected override draw(): void {
    super.draw()
    const { view, starsNeeded: stars } = this
    const shards = chestOf(this.activity.clientType)?.exchangeData.commonCost[0]
    view.m_txt_title.text = this.activity.title
    view.c_btn_type.pageIf('started', this.floor?.isStarted)
    view.m_box_info.title = shards ? `${ownedOf(shards)}/${shards.dropNum}` : ''
    showFreeGear(view.m_loader_ad, this.gears())
    if (!stars) return
    view.m_star_probar.max = stars.dropNum
    view.m_star_probar.value = ownedOf(stars)
  }

  protected override oneKeyQuestion(floor: VoLuckyStarData) {
    const { length } = floor.getNoOpenPos()
    const [price] = floor.getCost(length)
    const coin = VODropItemControl.getInstance().getVoItemByDropItem(price)?.getName()
    return {
      text: word('lucky_star_tips_one_key', length, price.dropNum, coin),
      notToday: word('lucky_star_tips_not_today'),
    }
  }

  protected override afterDraw(before: VoLuckyStarData): void {
    if (this.store.takeNextFloorNotice()) super.afterDraw(before)
  }

  protected announce(floor: VoLuckyStarData): void {
    LuckyStarTipsControl.getInstance().openScene({
      title: word('lucky_star_tips_next_floor', floor.m_floorNum),
      line: word('lucky_star_tips_next_reward'),
      button: word('lucky_star_tips_continue'),
      floor,
      closed: () => this.ripple(floor),
    })
  }

  /** The stars of a new floor turn once, and keep their faces. */
  private ripple({ m_rewardItem }: VoLuckyStarData): void {
    for (const { m_point } of m_rewardItem) {
      const turn = this.cellAt(m_point)?.t_flip
      turn?.hook('center', null)
      turn?.play(null, 1, m_point * RIPPLE_SECONDS)
    }
  }

  private start(): void {
    DrawCourse.getInstance().start(this, {
      message: luckystar.Activity_LayerPosLuckDrawStateToExecute,
      request: { activityID: this.activityID },
      play: (_, done) => this.shuffle(done),
      stop: () => this.stopShow(),
    })
  }

  /** Row after row turns face down; then all gather in the middle, and go back. */
  private shuffle(done: () => void): void {
    const list = this.view.m_item_list
    const cells = this.floor!.m_rewardItem.flatMap(({ m_point }) => this.cellAt(m_point) ?? [])
    const rows = [...new Set(cells.map(({ y }) => y))]
    const turned = rows.length * ROW_MS + cells[0].t_flip.duration
    cells.forEach((cell, at) => {
      this.cues.at(rows.indexOf(cell.y) * ROW_MS, () => flip(cell, { m_point: at + 1 }))
      cell.t_move.setLabel(
        'pos',
        (list.width - cell.width) / 2 - cell.x,
        (list.height - cell.height) / 2 - cell.y,
      )
      this.cues.at(turned, () => cell.t_move.play())
    })
    for (const at of rows.keys()) this.cues.at(at * ROW_MS, () => playDrawSound('tick'))
    this.cues.at(turned + cells[0].t_move.duration, done)
  }
}
