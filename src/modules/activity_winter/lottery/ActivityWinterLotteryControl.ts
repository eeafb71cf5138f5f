import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ItemLotteryAward, type UI_ViewActivityWinterLottery } from '@/guicode/viewuicode/activity_winter'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { ask } from '@/modules/alert/ask'
import { BoneId } from '@/modules/bone/BoneId'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { showItem } from '@/modules/panels/drops'
import { activity } from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { holds } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { PassPart } from '../PassPart'
import type { VoActivityWinterPrizeItem } from '../vos/VoActivityWinterData'
import { ringPlaces } from './ring'

const STEP_MS = 60
/** The light slows down over its last steps, by so much each. */
const BRAKING = { steps: 5, ms: 50 }
const TURN_MS = 220

/** The ring of prizes, and the light that runs round it to the one that was won. */
export class ActivityWinterLotteryControl extends PassPart<UI_ViewActivityWinterLottery> {
  private readonly m_lottery_items: UI_ItemLotteryAward[] = []

  override initOnceWhenOnShow(): void {
    const { m_btn_play: play, m_btn_reset: reset } = this.view
    play.onClick(this, this.drawPrize)
    reset.onClick(this, () =>
      ask(word('activity_battle_pass_word_confirm_reset'), 'nextRound', () => this.reset()),
    )
    // With all prizes of a round drawn, the tickets wait for the next one.
    this.redPoint(play, () => this.pass.canDraw && !this.pass.receiveAll)
    this.redPoint(reset, () => this.pass.canDraw && this.pass.receiveAll)
  }

  override updateOnShow(): void {
    keepSkip(this.view.m_checkbox_skip, ClientSlot.passLotterySkips)
  }

  protected override draw(): void {
    const { view, pass } = this
    this.refreshDrawPlant(pass.prizePool)
    view.m_txt_round.text = word('winter_round', pass.raffleRound, pass.maxRound)
    view.c_show_reset.pageIf('shown', pass.needReset)
    view.m_btn_play.m_txt_name.text = word('draw_times', 1)
    showCost(view.m_btn_play, pass.raffleCost)
    view.m_btn_play.grayed = pass.receiveAll
    showPurse(view.m_loader_icon, view.m_txt_tickets, pass.raffleCost)
  }

  private refreshDrawPlant(pool: readonly VoActivityWinterPrizeItem[]): void {
    const { m_draw_plant: plant } = this.view
    const cells = this.m_lottery_items
    while (cells.length < pool.length) {
      const cell = UI_ItemLotteryAward.createInstance()
      cell.name = `slot_${cells.push(cell)}`
      plant.addChild(cell)
    }
    const places = ringPlaces(pool.length, Math.round(plant.width / (cells[0]?.width ?? 1)))
    cells.forEach((cell, at) => {
      cell.visible = at < pool.length
      if (!cell.visible) return
      cell.setXY(places[at][0] * cell.width, places[at][1] * cell.height)
      showPrize(cell, pool[at])
    })
  }

  // --- a draw ---

  private drawPrize(): void {
    const { pass } = this
    const { raffleCost: cost, lastPrizeId, activityId: activityID } = pass
    if (pass.raffleRound > pass.maxRound) return void hint('activity_battle_pass_word_max')
    if (pass.receiveAll) return void hint('activity_battle_pass_word_receive_all')
    if (!cost) return
    if (!holds(cost)) return void this.leadToTickets(cost)
    DrawCourse.getInstance().start(this.page, {
      message: activity.Activity_BattlePassRaffle,
      request: { activityID, isSkip: this.view.m_checkbox_skip.selected },
      play: ({ isSkip, prizeID }, done) =>
        isSkip ? done() : this.runLight(Math.max(0, lastPrizeId - 1), prizeID - 1, done),
      stop: () => this.stopShow(),
      seen: () => {
        const { receiveAll, raffleRound, maxRound } = this.pass
        if (receiveAll && raffleRound >= maxRound) hint('activity_battle_pass_word_max')
      },
    })
  }

  private leadToTickets(cost: Drop): void {
    const { pass } = this
    const tab = pass.whereDue(cost.dropID)
    if (tab) {
      tellOfWaiting(cost)
      this.turnTo(tab)
    } else tellLack(cost, pass.hasMoreOf(cost.dropID) ? 'activity_battle_pass_word_lack_ticket' : undefined)
  }

  private runLight(from: number, to: number, done: () => void): void {
    const { length } = this.pass.prizePool
    const least = setting('battle_pass_lottery_random_min')
    const ms = least + clock.random() * (setting('battle_pass_lottery_random_max') - least)
    const laps = Math.floor(ms / STEP_MS / length)
    const last = laps * length + to + (to < from ? length : 0)
    const step = (at: number): void => {
      const cell = this.m_lottery_items[at % length]
      cell.t_shine.play()
      playDrawSound(at === last ? 'win' : 'tick')
      if (at === last)
        return void boneOf(cell).update(BoneId.ringPrize, true, () => this.endLight(cell, done))
      const braking = Math.max(0, BRAKING.steps - (last - at) + 1)
      timer.once(STEP_MS + braking * BRAKING.ms, this, () => step(at + 1))
    }
    step(from)
  }

  private endLight(cell: UI_ItemLotteryAward, done: () => void): void {
    boneOf(cell).recover()
    done()
  }

  // --- the next round ---

  private reset(): void {
    DrawCourse.getInstance().start(this.page, {
      message: activity.Activity_BattlePassRaffleReset,
      request: { activityID: this.pass.activityId, isReset: true },
      play: (_, done) => this.playResetAnimation(done),
      stop: () => this.stopShow(),
    })
  }

  /** Opposite cells turn away in pairs, and then come back with the new round's prizes. */
  private playResetAnimation(done: () => void): void {
    const pool = this.pass.prizePool
    const half = pool.length / 2
    const interval = setting('battle_pass_reset_animation_interval')
    const wave = half * interval + TURN_MS
    pool.forEach((prize, at) => {
      const cell = this.m_lottery_items[at]
      const delay = (at % half) * interval
      timer.once(delay, this, () => cell?.t_back.play(() => showPrize(cell, prize)))
      timer.once(wave + delay, this, () => cell?.t_reset.play())
    })
    timer.once(2 * wave, this, done)
  }

  private stopShow(): void {
    timer.clearAll(this)
    for (const cell of this.m_lottery_items) {
      boneOf(cell).recover()
      cell.t_back.toStart()
    }
  }
}

const boneOf = (cell: UI_ItemLotteryAward) => cell.m_bonebase as ItemBoneBase

function showPrize(cell: UI_ItemLotteryAward, { item, special, isReceive }: VoActivityWinterPrizeItem): void {
  cell.c_special.pageIf('special', special)
  cell.c_state.pageIf('claimed', isReceive)
  showItem(cell, item)
}
