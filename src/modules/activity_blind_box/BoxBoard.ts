import { word } from '@/globals/word'
import {
  type BoardView,
  type Cell,
  FloorBoard,
  type GrandPrize,
} from '@/modules/activity_lucky_star/FloorBoard'
import type { VoLuckyStarData } from '@/modules/activity_lucky_star/vos/VoLuckyStarData'
import type { Gear } from '@/modules/activitys/gears'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { ActivityLayerPosLuckTableDataUtils } from '@/modules/utils/draws'
import { FigureGetPageControl } from './panel_blind_box/FigureGetPageControl'
import { VoBlindBoxControl } from './vos/VoBlindBoxControl'

/** A shelf of closed boxes under the figures of its series. */
export abstract class BoxBoard<View extends BoardView> extends FloorBoard<View> {
  protected readonly boxes = VoBlindBoxControl.getInstance()
  protected override readonly shop = {
    open: () => this.openShop(),
    packs: () => this.gears(),
    question: 'txt_blind_box_coin_not_enough',
  } as const

  protected gears(): Gear[] {
    return this.boxes.rechargeGreaIDData()
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.redPoint(this.view.m_btn_loader_add, () => this.boxes.hasFreeCoins)
  }

  /** Of all floors. Those of earlier ones are found, since a floor ends only when all its boxes are open. */
  protected override grandPrizes(floor: VoLuckyStarData): GrandPrize[] {
    const floors = ActivityLayerPosLuckTableDataUtils.getActivityLayerPosLuckByID(this.activityID)
    return floors.flatMap(({ layer, obtainDropItem }) => {
      if (layer === floor.excuLayer) return super.grandPrizes(floor)
      const state = layer < floor.excuLayer ? 'found' : 'on a later floor'
      return obtainDropItem.map(prize => ({ ...prize, state }) as const)
    })
  }

  /** A box rattles before it opens. */
  protected override approach({ t_shake }: Cell): number {
    t_shake.play()
    playDrawSound('tick')
    return t_shake.duration
  }

  protected override afterDraw(before: VoLuckyStarData): void {
    const goOn = (): void => super.afterDraw(before)
    if (this.isOnStage && this.boxes.hasUnseen) FigureGetPageControl.getInstance().openPageByType('new', goOn)
    else goOn()
  }

  protected announce(): void {
    AlertControl.getInstance().alertOnlyText(word('blindbox_draw_tips'), AlertButtons.confirm)
  }
}
