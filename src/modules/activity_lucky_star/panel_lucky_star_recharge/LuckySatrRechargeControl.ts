import { showRedPoint } from '@/common/scene/showRedPoint'
import { UI_ViewActivityLuckyStarRecharge } from '@/guicode/viewuicode/activity_lucky_star'
import type { Gear } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear, showGears } from '@/modules/activitys/kit/gearShelf'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { luckyStarScenes } from '../scenes'

const COIN_ADVERT = 41

/** The packs that sell the coins of a draw board. It closes with that board's event. */
export class LuckySatrRechargeControl extends EventPage<UI_ViewActivityLuckyStarRecharge> {
  static readonly getInstance = single(
    () => new LuckySatrRechargeControl(UI_ViewActivityLuckyStarRecharge, luckyStarScenes.coins),
  )

  declare private gears: () => readonly Gear[]
  private advert = COIN_ADVERT

  openLuckyStarRechargeToPup(
    board: VOActivityInfo,
    gears: () => readonly Gear[],
    advert = COIN_ADVERT,
  ): void {
    this.gears = gears
    this.advert = advert
    this.showScene(board)
  }

  protected override draw(): void {
    const gears = this.gears()
    this.view.c_isOver.pageIf('packs', gears.length)
    showGears(this.view.m_list_gear, gears, { advert: this.advert })
  }
}

/** A board's short way to its pack for a video, while that is there. */
export function showFreeGear(button: Component, gears: readonly Gear[]): void {
  const gear = gears.find(({ isFree, leftNum }) => isFree && leftNum)
  button.visible = !!gear
  button.setClick(button, () => gear && buyGear(gear, { advert: COIN_ADVERT }))
  showRedPoint(button, gear)
}
