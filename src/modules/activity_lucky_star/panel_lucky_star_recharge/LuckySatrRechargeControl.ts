import { showRedPoint } from '@/common/scene/showRedPoint'
import { UI_ViewActivityLuckyStarRecharge } from '@/guicode/viewuicode/activity_lucky_star'
import { type Gear, hasFree } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear, showGears } from '@/modules/activitys/kit/gearShelf'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { luckyStarScenes } from '../scenes'

/** The packs that sell the coins of a draw board. It closes with that board's event. */
export class LuckySatrRechargeControl extends EventPage<UI_ViewActivityLuckyStarRecharge> {
  static readonly getInstance = single(
    () => new LuckySatrRechargeControl(UI_ViewActivityLuckyStarRecharge, luckyStarScenes.coins),
  )

  declare private gears: () => readonly Gear[]

  openLuckyStarRechargeToPup(board: VOActivityInfo, gears: () => readonly Gear[]): void {
    this.gears = gears
    this.showScene(board)
  }

  protected override draw(): void {
    const gears = this.gears()
    this.view.c_isOver.pageIf('packs', gears.length)
    showGears(this.view.m_list_gear, gears)
  }
}

/** A board's short way to its pack for a video, while that is there. */
export function showFreeGear(button: Component, gears: readonly Gear[]): void {
  const gear = gears.find(({ isFree, leftNum }) => isFree && leftNum)
  button.visible = !!gear
  button.setClick(button, () => gear && buyGear(gear))
  showRedPoint(button, hasFree(gears))
}
