import { SceneControl } from '@/common/scene/SceneControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemHomeBoxes, UI_ItemTimeLockBox } from '@/guicode/viewuicode/game_homepage'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BoneId } from '@/modules/bone/BoneId'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Role_TimeLockBox } from '@/modules/protocol/timelockbox'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { ItemBoxTableData, ItemTableData } from '@/staticdata/items'
import { HOUR_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'
import { HomePageControl } from '../panel_homepage/HomePageControl'
import { OpenMode } from '../vos/timeLockRules'
import { BoxState, VOTimeLockBoxControl } from '../vos/VOTimeLockBoxControl'

export const POSITIONS = [1, 2, 3, 4] as const
const Drop = { fallMs: 640, effectMs: 520, scale: 0.26 } as const
/** Of chests that victories bring. */
const QUALITIES = [1, 2, 3]
const store = VOTimeLockBoxControl.getInstance

/** The slots on the home page. */
export class BoxSlots {
  private readonly m_boxBone = new BoneBase()
  private readonly m_boxBoneEffect = new BoneBase()
  /** The slot into which a chest is falling. */
  private falling = 0

  constructor(private readonly view: UI_ItemHomeBoxes) {
    this.m_boxBone.scale(Drop.scale, Drop.scale)
  }

  update(): void {
    if (!HomePageControl.getInstance().isOnStage) return
    this.dropTimeLockBoxAction()
    for (const position of POSITIONS) this.showSlot(this.view[`m_slot_${position}`], position)
    // The queue opens with a card that costs money. Where none is taken, it only shows if it is open or in use.
    const hasLine = store().line.length || store().isLineOpen || game.mayRecharge()
    this.view.c_line.pageIf('hidden', !hasLine)
    this.showLine(this.view.m_slot_5)
    if (store().role.boxes.some(box => box.endTime && store().secondsLeft(box)))
      timer.once(1000, this, this.update)
  }

  private showSlot(slot: UI_ItemTimeLockBox, position: number): void {
    const box = position === this.falling ? undefined : store().boxAt(position)
    slot.c_have_box.page = box ? 'box' : 'empty'
    if (!box) {
      slot.c_box_state.page = 'locked'
      return
    }
    const { lifeTimeCard } = MeControl.getInstance().voRole
    const state = lifeTimeCard ? BoxState.lifetime : store().changeOpneBoxState(box)
    const left = store().secondsLeft(box)
    const cost = store().getCostDropItem(OpenMode.diamonds, left)
    slot.c_box_state.selectedIndex = state
    const isPointedAt = box === store().quickBox
    slot.c_guide.pageIf('hand', isPointedAt)
    const canSkip = !lifeTimeCard && store().hasFreeSkip(box) && VideoAdControl.getInstance().isReady
    // The pointing hand and the sign of the video have the same place.
    slot.c_video.pageIf('video', !isPointedAt && canSkip)
    slot.m_loader_icon.url = ItemTableData.getData(box.boxID)?.icon ?? ''
    slot.m_txt_time.text = TimeUtils.formater3(left)
    slot.m_txt_unlock.text = wholeTime(left)
    slot.m_loader_cost.url = cost.getIcon(true)
    slot.m_txt_cost.text = cost.count
  }

  private showLine(slot: UI_ItemTimeLockBox): void {
    const most = setting('time_lock_box_luxury_month_card_waiting_queue')
    slot.c_have_box.page = store().line.length || store().roomInLine ? 'box' : 'no line'
    slot.c_box_state.page = 'line'
    const count = Math.min(most, store().line.length)
    slot.m_txt_wait_total.text = store().isLineOpen ? `${count}/${most}` : count
    slot.m_img_card.visible = !store().line.length
    slot.m_list_wait.fill(byQuality(store().line), (cell, chests) => {
      cell.m_loader_icon.url = chests[0].icon
      cell.m_txt_num.text = chests.length
    })
  }

  private dropTimeLockBoxAction(): void {
    const { role } = store()
    const position = POSITIONS.find(one => one === role.dropBoxPositionID)
    const row = position && ItemBoxTableData.getData(store().boxAt(position)?.boxID ?? 0)
    if (this.falling || !position || !row) return
    const slot = this.view[`m_slot_${position}`]
    role.dropBoxPositionID = -1
    this.falling = position
    slot.m_item_drop.setDisplay(this.m_boxBone.reset(row.dropBoneID, null, PlayMode.once))
    timer.once(Drop.fallMs, this, () =>
      slot.m_item_drop_effect.setDisplay(
        this.m_boxBoneEffect.reset(BoneId.chestLanding, null, PlayMode.once),
      ),
    )
    timer.once(Drop.fallMs + Drop.effectMs, this, () => {
      for (const holder of [slot.m_item_drop, slot.m_item_drop_effect]) holder.setDisplay(undefined)
      this.falling = 0
      this.update()
      // Not while one is being opened, for then the player can do no more; nor over another page.
      const isSeen = SceneControl.getInstance().isCheckNoSceneOpened()
      if (isSeen && !store().freeSlots && store().hasChestToOpen) hint('time_lock_full')
    })
  }
}

function byQuality(boxes: readonly PTCL_T_Role_TimeLockBox[]): ItemTableData[][] {
  const chests = boxes.flatMap(({ boxID }) => ItemTableData.getData(boxID) ?? [])
  return QUALITIES.map(one => chests.filter(({ quality }) => quality === one)).filter(group => group.length)
}

function wholeTime(seconds: number): string {
  if (seconds >= HOUR_SECONDS) return word('time_lock_hours', seconds / HOUR_SECONDS)
  return seconds > 60
    ? word('time_lock_minutes', Math.ceil(seconds / 60))
    : word('time_lock_seconds', seconds)
}
