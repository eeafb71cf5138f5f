import { word } from '@/globals/word'
import type {
  UI_ItemTreasureHuntCell,
  UI_ItemTreasureHuntRound,
  UI_ViewTreasureHuntDraw,
} from '@/guicode/viewuicode/activity_treasurehunt'
import { Cues } from '@/modules/activitys/kit/Cues'
import { type CoinShop, DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import type { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost } from '@/modules/activitys/kit/showCost'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { activity, SendActivity } from '@/modules/protocol/activity'
import type { ActivityLayerDrawTableData } from '@/staticdata/activityLayers'
import { ItemCompanionDropSceneTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import type { Component } from '@/uikit/Component'
import { LogUtils } from '@/utils/LogUtils'
import { sumOf } from '@/utils/sumOf'
import { claimRound, TreasureHuntPreviewControl } from './preview/TreasureHuntPreviewControl'
import { gapOn, getNodeDir, pathOn, RING_CELLS } from './rings'
import { type Spot, VoTreasureHuntControl } from './VoTreasureHuntControl'

const SEVERAL = 5
const STEP_MS = 100
/** So that the end of a walk isn't plain at once. */
const LEAST_STEPS = 4
const Pause = { onTheWay: 300, skipped: 500, usual: 600, signpost: 1100 }
const PARTNER_DROPS = 105

/** The rings with their walker, and the prizes of the rounds around this one. */
export class TreasureHuntDrawControl extends PartControl<UI_ViewTreasureHuntDraw> {
  private readonly store = VoTreasureHuntControl.getInstance()
  private readonly cues = new Cues()

  constructor(
    view: UI_ViewTreasureHuntDraw,
    private readonly page: EventPage<Component>,
    private readonly shop: CoinShop,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    const { view, page } = this
    view.m_btn_once.m_txt_name.text = word('draw_times', 1)
    view.m_btn_several.m_txt_name.text = word('draw_times', SEVERAL)
    view.m_btn_once.onClick(this, () => this.hunt(1))
    view.m_btn_several.onClick(this, () => this.hunt(SEVERAL))
    view.m_btn_award_show.onClick(this, () =>
      TreasureHuntPreviewControl.getInstance().showScene(page.activity),
    )
    view.m_btn_enter.onClick(this, () =>
      SendActivity.__cs__p_activity_layerdraw_enternextround({ activityID: page.activityID }),
    )
    view.m_btn_skip.onClick(this, () =>
      SendActivity.__cs__p_activity_layerdraw_setskipanim({
        activityID: page.activityID,
        bSkipAnim: !this.store.m_drawData?.bSkipAnim,
      }),
    )
    this.redPoint(view.m_btn_award_show, () => this.store.hasPrize)
  }

  protected override draw(): void {
    const { view, store } = this
    const { m_drawData: data, rounds, walker } = store
    if (!data) return
    for (const ring of RING_CELLS.keys()) this.drawRing(ring)
    view.c_enter.page = walker ? 'hunting' : store.isOver ? 'all done' : 'next round'
    if (walker) view.m_board.m_itemPlayer.setXY(this.cellAt(walker).x, this.cellAt(walker).y)
    view.m_board.m_itemPlayer.visible = !!walker
    view.m_btn_skip.selected = data.bSkipAnim
    showCost(view.m_btn_once, this.costOf(1).at(0))
    showCost(view.m_btn_several, this.costOf(SEVERAL).at(0))
    view.m_list_totalPrize.fill([-1, 0, 1], (slot, offset) => {
      const row = rounds.find(({ round }) => round === data.roundNum + offset)
      slot.c_look.page = !row ? 'empty' : offset ? 'other round' : 'this round'
      if (row) this.drawRound(slot, row)
    })
  }

  /** None for a ring that this round doesn't use. */
  private layerOn(ring: number) {
    const { firstRing, m_drawData: data } = this.store
    return ring < firstRing ? undefined : data?.layersDat.values[ring - firstRing]
  }

  private drawRing(ring: number): void {
    const layer = this.layerOn(ring)
    for (let at = 0; at < RING_CELLS[ring]; at++) {
      const cell = this.cellAt({ ring, cell: at })
      const prize = layer?.prizes.getObj(at + 1)
      const isGone = layer?.bEnd === 1 || prize?.bReceive
      const special = ring === RING_CELLS.length - 1 ? 'treasure' : 'signpost'
      cell.c_look.page = !layer ? 'off' : isGone ? 'pit' : prize?.bFinishPrize ? special : 'prize'
      cell.c_direction.page = getNodeDir(ring, at)
    }
  }

  private drawRound(slot: UI_ItemTreasureHuntRound, { round, roundPrize }: ActivityLayerDrawTableData): void {
    const state = this.store.stateOf(round)
    const partner = ItemCompanionDropSceneTableData.getData(PARTNER_DROPS)?.cond.at(0)
    const { m_item_prize: prize, m_item_partner: marker } = slot
    slot.name = `round_${round}`
    slot.m_txt_round.text = word('txt_lucky_star_reward_floorNum', round)
    showItem(prize, roundPrize[0], state !== 'can be claimed')
    prize.c_state.page = state === 'not reached' ? 'plain' : state
    prize.m_click.setClick(slot, () => claimRound(this.page.activityID, round))
    marker.visible = !!partner && round % partner.cond === 0 && state !== 'claimed'
    if (!partner) return
    marker.m_loader_icon.url = ItemTableData.getData(partner.companionId)?.icon ?? ''
    marker.setClick(slot, () =>
      VOItemControl.getInstance().showItemTool({ dropType: 1, dropID: partner.companionId, dropNum: 1 }),
    )
  }

  private cellAt({ ring, cell }: Spot): UI_ItemTreasureHuntCell {
    const before = sumOf(RING_CELLS.slice(0, ring))
    return this.view.m_board.getChild<UI_ItemTreasureHuntCell>(`item${before + cell}`)!
  }

  private costOf(draws: number): Drop[] {
    const { price } = this.store
    return price ? [{ ...price, dropNum: price.dropNum * draws }] : []
  }

  private hunt(drawNum: number): void {
    const { store, page } = this
    const from = store.walker
    if (!from) return
    DrawCourse.getInstance().start(page, {
      message: activity.Activity_LayerDraw_LuckDraw,
      request: { activityID: page.activityID, drawNum },
      cost: this.costOf(drawNum),
      shop: this.shop,
      play: (reply, done) => {
        if (reply.position > 0) return this.playDrawAnimation(from, store.stepTo(reply), done)
        // No cell to walk to; what was won is shown all the same.
        LogUtils.error(`抽取奖励位置为:${reply.position}`)
        done()
      },
      stop: this.cues.stop,
    })
  }

  private playDrawAnimation(from: Spot, to: Spot, done: () => void): void {
    if (!this.store.m_drawData?.bSkipAnim)
      return void this.visit(from, [...this.takenOnTheWay(from, to), to], done)
    const goal = this.cellAt(to)
    this.view.m_board.m_itemPlayer.setXY(goal.x, goal.y)
    this.cues.at(Pause.skipped, done)
  }

  /** The reply to several draws names only the last cell. The others are taken in the store, and still on the board. */
  private takenOnTheWay({ cell: start }: Spot, { ring, cell: last }: Spot): Spot[] {
    const prizes = this.layerOn(ring)?.prizes
    return Array.from({ length: RING_CELLS[ring] }, (_, cell) => ({ ring, cell }))
      .filter(spot => spot.cell !== last && prizes?.getObj(spot.cell + 1)?.bReceive)
      .filter(spot => this.cellAt(spot).c_look.page === 'prize')
      .sort((a, b) => gapOn(ring, start, a.cell) - gapOn(ring, start, b.cell))
  }

  /** The walker stops on each of the cells, and digs its prize up. */
  private visit(from: Spot, [to, ...further]: readonly Spot[], done: () => void): void {
    const goal = this.cellAt(to)
    const isSpecial = goal.c_look.page !== 'prize'
    const path = pathOn(to.ring, from.cell, to.cell, further.length ? 0 : LEAST_STEPS)
    this.playMoveAnimation(
      path.map(cell => this.cellAt({ ring: to.ring, cell })),
      () => {
        this.view.m_board.m_itemPlayer.t_cheer.play()
        goal.t_burst.play()
        playDrawSound(isSpecial ? 'grand' : 'win')
        if (!further.length) return void this.cues.at(isSpecial ? Pause.signpost : Pause.usual, done)
        goal.c_look.page = 'pit'
        this.cues.at(Pause.onTheWay, () => this.visit(to, further, done))
      },
    )
  }

  private playMoveAnimation([next, ...rest]: readonly Component[], arrived: () => void): void {
    if (!next) return void arrived()
    const walker = this.view.m_board.m_itemPlayer
    if (next.x !== walker.x) walker.m_itemBone.pivot(0.5).scaleX = next.x > walker.x ? -1 : 1
    walker.t_hop.play()
    playDrawSound('tick')
    this.cues.move(walker, { x: next.x, y: next.y }, STEP_MS, 'linear', () =>
      this.playMoveAnimation(rest, arrived),
    )
  }
}
