import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { expectGains } from '@/modules/item_datas/gains'
import { ItemId } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_T_Role_TimeLockBox,
  type PTCL_T_Role_TimeLockBoxData,
  SendTimeLockBox,
} from '@/modules/protocol/timelockbox'
import { setting } from '@/modules/utils/setting'
import { ItemBoxTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { OpenMode, phaseOf, SLOTS, skipCost } from './timeLockRules'

export const BoxState = {
  locked: 0,
  unlocking: 1,
  canQueue: 2,
  queueFull: 3,
  waiting: 4,
  ready: 5,
  line: 6,
  lifetime: 7,
} as const

function phaseOfBox({ boxID, endTime }: PTCL_T_Role_TimeLockBox) {
  const now = Math.floor(serverSeconds())
  return phaseOf(endTime, ItemBoxTableData.getData(boxID)?.unlockTime ?? 0, now)
}

/** A chest that opens as soon as this is pointed at. */
const QUICK_SECONDS = 60

/** The chests that victories put into the slots of the home page. Their states follow from their end times. */
export class VOTimeLockBoxControl extends Dispatcher<'TIME_LOCK_CHANGE'> {
  static readonly getInstance = single(() => new VOTimeLockBoxControl())

  readonly role = perRole(() => ({
    boxes: [] as readonly PTCL_T_Role_TimeLockBox[],
    dayFreeFastReceiveNum: 0,
    /** The slot of a chest whose fall the player has not seen yet; -1 for none. */
    dropBoxPositionID: -1,
    /** The chest whose opening was asked for last. */
    opening: 0,
  }))

  receive({ boxs, dayFreeFastReceiveNum }: PTCL_T_Role_TimeLockBoxData, isLogin = false): void {
    const dropped = boxs.values.find(
      ({ positionID }) => positionID <= SLOTS && !isLogin && !this.boxAt(positionID),
    )
    Object.assign(this.role, { boxes: [...boxs.values], dayFreeFastReceiveNum })
    if (dropped) this.role.dropBoxPositionID = dropped.positionID
    this.event('TIME_LOCK_CHANGE')
  }

  boxAt(position: number): PTCL_T_Role_TimeLockBox | undefined {
    return this.role.boxes.find(({ positionID }) => positionID === position)
  }

  /** Those that wait for a slot. */
  get line(): PTCL_T_Role_TimeLockBox[] {
    return this.role.boxes.filter(({ positionID }) => positionID > SLOTS)
  }

  /** The luxury card's line takes more chests. Those in it stay when the card is over, but no more come. */
  get isLineOpen(): boolean {
    return MeControl.getInstance().voRole.luxuryMonthCardTime > 0
  }

  get roomInLine(): number {
    const most = setting('time_lock_box_luxury_month_card_waiting_queue')
    return this.isLineOpen ? Math.max(0, most - this.line.length) : 0
  }

  /**
   * Room for chests, also in the line. One that has just fallen still counts as room: the end of its battle must not say
   * that it was missed.
   */
  get freeSlots(): number {
    const { boxes, dropBoxPositionID } = this.role
    return SLOTS - boxes.length + this.line.length + Number(dropBoxPositionID > 0) + this.roomInLine
  }

  secondsLeft(box: PTCL_T_Role_TimeLockBox): number {
    return phaseOfBox(box).left
  }

  /** A `BoxState`. */
  changeOpneBoxState(box: PTCL_T_Role_TimeLockBox): number {
    const { phase } = phaseOfBox(box)
    if (phase !== 'locked') return BoxState[phase]
    const running = this.role.boxes.filter(other => other.endTime && phaseOfBox(other).left).length
    return running > 1 ? BoxState.queueFull : running ? BoxState.canQueue : BoxState.locked
  }

  /** One is ready, or could begin to unlock. */
  get hasChestToOpen(): boolean {
    const { lifeTimeCard } = MeControl.getInstance().voRole
    const doable: readonly number[] = [BoxState.ready, BoxState.locked]
    return this.role.boxes.some(
      box => box.positionID <= SLOTS && (lifeTimeCard || doable.includes(this.changeOpneBoxState(box))),
    )
  }

  /** The chest at which home's hand points. */
  get quickBox(): PTCL_T_Role_TimeLockBox | undefined {
    if (MeControl.getInstance().voRole.lifeTimeCard) return undefined
    return this.role.boxes.find(
      box =>
        box.positionID <= SLOTS &&
        this.secondsLeft(box) <= QUICK_SECONDS &&
        this.changeOpneBoxState(box) === BoxState.locked,
    )
  }

  hasFreeSkip(box: PTCL_T_Role_TimeLockBox): boolean {
    const seconds = this.secondsLeft(box)
    return seconds > 0 && seconds <= setting('time_lock_box_free_fast_limit_time') && this.freeSkips.left > 0
  }

  /** How often a day a video opens a chest that is nearly done. */
  get freeSkips() {
    const most = setting('time_lock_box_free_fast_day_num')
    return { left: most - this.role.dayFreeFastReceiveNum, most }
  }

  /** What skips so many seconds: keys or diamonds, by the `OpenMode`. */
  getCostDropItem(mode: number, seconds: number): VOItemBase {
    const isKey = mode === OpenMode.key
    const each = setting(isKey ? 'time_lock_box_key_seconds' : 'time_lock_box_diamond_seconds')
    const id = isKey ? setting('time_lock_box_key_id') : ItemId.diamond
    return VOItemFactory.createItemDataBy(id, false, skipCost(seconds, each))!
  }

  SendTimeLockBoxRecieve(positionID: number, receiveCost: number): void {
    this.role.opening = this.boxAt(positionID)?.boxID ?? 0
    expectGains()
    SendTimeLockBox.__cs__p_role_timelockboxreceive({ positionID, receiveCost })
  }
}
