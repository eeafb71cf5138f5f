import { word } from '@/globals/word'
import {
  type UI_ItemTroupeReward,
  UI_ViewOceanAdventureMain,
} from '@/guicode/viewuicode/activity_ocean_adventure'
import { LuckySatrRechargeControl } from '@/modules/activity_lucky_star/panel_lucky_star_recharge/LuckySatrRechargeControl'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { Cues } from '@/modules/activitys/kit/Cues'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { activity } from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { single } from '@/utils/single'
import { AdventureBigAwardChooseControl } from '../rewardChoose/AdventureBigAwardChooseControl'
import {
  ActivityStageRewardPreviewControl,
  claimStage,
} from '../rewardPreview/ActivityStageRewardPreviewControl'
import { oceanScenes } from '../scenes'
import { flashPath } from './flashPath'
import { VoOceanAdventureControl } from './VoOceanAdventureControl'
import type { VoOceanAdventureData } from './VoOceanAdventureData'

const TOP = 5
const STEP_MS = 100
/** By layer, from the first: the steps of the light before it comes to the prize. */
const STEPS = [15, 13, 11, 9, 5]
const Pause = { usual: 600, special: 1100 }

/** The pyramid of prizes with the player's wish on top. */
export class OceanAdventureMainControl extends EventPage<UI_ViewOceanAdventureMain> {
  static readonly getInstance = single(
    () => new OceanAdventureMainControl(UI_ViewOceanAdventureMain, oceanScenes.main),
  )

  private readonly cues = new Cues()

  private get ocean(): VoOceanAdventureData | undefined {
    return VoOceanAdventureControl.getInstance().oceanAdventureData
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_draw.m_txt_name.text = word('ocean_dive')
    view.m_btn_draw.onClick(this, this.dive)
    view.m_btn_loader_add.onClick(this, this.openShop)
    view.m_btn_wish.onClick(this, this.chooseWish)
    view.m_mask_stage_receive.onClick(this, () => {
      const stage = this.ocean?.voStageReward
      if (stage?.state === 'can be claimed') claimStage(this.activityID, stage)
      else ActivityStageRewardPreviewControl.getInstance().showScene(this.activity)
    })
    this.redPoint(view.m_item_stage, () => this.ocean?.voStageReward?.state === 'can be claimed')
  }

  override updateOnShow(): void {
    keepSkip(this.view.m_btn_choice, ClientSlot.oceanSkips)
  }

  protected override draw(): void {
    const { view, ocean } = this
    if (!ocean) return
    for (const { layer, pos, reward, state, isSpecialReward } of ocean.indexData) {
      const cell = this.cellAt(layer, pos)
      if (!cell) continue
      showItem(cell, reward)
      cell.c_state.page = state
      cell.c_reward_type.pageIf('leads up', isSpecialReward && layer < TOP)
    }
    view.c_layer.selectedIndex = ocean.layer - 1
    view.c_wished.pageIf('chosen', ocean.voBigReward)
    view.m_txt_round.text = word('ocean_round', ocean.currRound)
    showPurse(view.m_loader_coin, view.m_txt_coin_num, ocean.cost.at(0))
    showCost(view.m_btn_draw, ocean.cost.at(0))
    const stage = ocean.voStageReward
    if (!stage) return
    showItem(view.m_item_stage, stage.prize[0], false)
    view.m_item_stage.c_state.page = stage.state === 'not reached' ? 'plain' : stage.state
    view.m_pro_stage.max = stage.totalNum
    view.m_pro_stage.value = Math.min(ocean.costNum, stage.totalNum)
  }

  private cellAt(layer: number, pos: number): UI_ItemTroupeReward | undefined {
    return this.view.getChild<UI_ItemTroupeReward>(`item${100 * layer + pos}`)
  }

  private openShop(): void {
    LuckySatrRechargeControl.getInstance().openLuckyStarRechargeToPup(this.activity, () =>
      gearsOf(EventType.shellPacks),
    )
  }

  private chooseWish(): void {
    AdventureBigAwardChooseControl.getInstance().showScene(this.activity)
  }

  private dive(): void {
    const { ocean } = this
    if (!ocean) return
    if (!ocean.voBigReward) {
      hint('ocean_adventure_choose_wish')
      return void this.chooseWish()
    }
    DrawCourse.getInstance().start(this, {
      message: activity.Activity_LuckyTroupe_DrawPrize,
      request: { activityID: this.activityID, drawIndex: ocean.layer },
      cost: ocean.cost,
      shop: { open: () => this.openShop(), packs: () => gearsOf(EventType.shellPacks) },
      play: ({ posID }, done) =>
        this.view.m_btn_choice.selected ? done() : this.showDrawResult(ocean, posID, done),
      stop: this.cues.stop,
    })
  }

  /** A light runs over the layer, as it was before the draw, and stays on the prize. */
  private showDrawResult({ layer, indexData }: VoOceanAdventureData, won: number, done: () => void): void {
    const cells = indexData.filter(cell => cell.layer === layer)
    const isSpecial = cells.find(({ pos }) => pos === won)?.isSpecialReward
    const path = flashPath(cells.length, STEPS[layer - 1], won)
    const arrival = (path.length - 1) * STEP_MS
    path.slice(0, -1).forEach((pos, step) => {
      this.cues.at(step * STEP_MS, () => {
        // Also on a slow device only one cell is lit.
        this.cellAt(layer, path[step - 1] ?? pos)?.t_flash.stop()
        this.cellAt(layer, pos)?.t_flash.play()
        playDrawSound('tick')
      })
    })
    this.cues.at(arrival, () => {
      this.cellAt(layer, won)?.t_focus.play()
      if (isSpecial) this.cellAt(layer, won)?.t_burst.play()
      playDrawSound(layer === TOP ? 'grand' : 'win')
    })
    this.cues.at(arrival + (isSpecial ? Pause.special : Pause.usual), done)
  }
}
