import { PanelControl } from '@/common/scene/PanelControl'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemEquip, UI_ViewHeroEquipStrong } from '@/guicode/viewuicode/game_hero_equip'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { hint } from '@/modules/hint/hint'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { ItemEquipTableDataUtils } from '@/modules/utils/equipment'
import { game } from '@/modules/utils/game'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { showProgress, showTopLevel } from '../../cardProgress'
import { showAttribute } from '../../showAttribute'
import { nextStarOf } from '../equip_forge/stars'
import { showListed, showSummary } from '../equipCells'
import { gainLines, numberLine } from '../gainLines'
import { equipScenes } from '../scenes'
import { VoItemHeroEquipBagControl } from '../vos/VoItemHeroEquipBagControl'
import { attributesOfPiece } from '../vos/VoItemHeroEquipControl'
import { VoItemHeroEquipServer } from '../vos/VoItemHeroEquipServer'
import { expOfLevels, Meal } from './Meal'

const STEP_MS = 300
const TAP_MS = 100
const COOL_DOWN_MS = 1000
const Warning = { wasted: '1', precious: '2' } as const

const server = () => VoItemHeroEquipServer.getInstance()
const bag = () => VoItemHeroEquipBagControl.getInstance()

/** Raises the level of a piece by feeding it. */
export class HeroEquipStrongControl extends PanelControl<UI_ViewHeroEquipStrong> {
  static readonly getInstance = single(
    () => new HeroEquipStrongControl(UI_ViewHeroEquipStrong, equipScenes.strengthen),
  )

  declare private meal: Meal
  private m_equipListData: readonly RealItem[] = []
  private m_delayOver = true
  /** The experience under the finger, and whether letting go adds one more. */
  private held: { readonly food: RealItem; addsAtEnd: boolean } | undefined
  /** Until the finger is lifted: what it pressed, and how much of that was chosen before. */
  private pressed: readonly [food: RealItem, before: number] | undefined

  openItemHeroEquipStrongPage(piece: VOHeroEquip): void {
    this.startMeal(piece)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    game.usesUpPrecious = () => this.meal.isPrecious
    this.view.m_btn_auto.onClick(this, this.autoFill)
    this.view.m_btn_strong.onClick(this, this.strengthen)
    this.view.m_equip_list.on(EventUI.SCROLL, this, this.takeBack)
  }

  override updateOnShow(): void {
    this.hear(server(), 'STRENGTHENED', this.celebrate)
  }

  override updateOnHide(): void {
    this.stopHolding()
    timer.clear(this, this.getReady)
    this.getReady()
  }

  protected override draw(): void {
    const { view, meal } = this
    const { piece, outcome, isFull } = meal
    const needed = expOfLevels(piece)(outcome.level)
    const row = ItemEquipTableDataUtils.getItemHeroEquipLevelTableData(piece.id, outcome.level)
    const level = numberLine(word('common_txt_level'), piece.serverData.level, outcome.level)
    showSummary(view.m_item_summary, piece)
    view.m_txt_level_num.text = word('common_level', outcome.level)
    if (isFull) showTopLevel(view.m_bar_green, word('common_max'))
    else showProgress(view.m_bar_green, outcome.exp, needed)
    view.m_txt_add.text = meal.exp ? `+${withCommas(meal.exp)}` : ''
    view.m_attr_list.fill(
      [level, ...gainLines(attributesOfPiece(piece), attributesOfPiece(piece, row))],
      showAttribute,
    )
    view.m_forge_level_limit.text =
      isFull && nextStarOf(piece) ? word('hero_item_equip_forge_level_limit_tips') : ''
    view.c_is_have.pageIf('food', this.m_equipListData.length)
    view.m_btn_auto.grayed = isFull || !this.m_equipListData.length
    view.m_btn_strong.grayed = view.m_btn_auto.grayed && !meal.exp
    view.m_equip_list.fill(this.m_equipListData, (cell, food) => this.drawFood(cell, food))
  }

  private drawFood(cell: UI_ItemEquip, food: RealItem): void {
    const amount = this.meal.amountOf(food)
    for (const type of ['mousedown', 'mouseup', 'mouseout', 'mousecancel']) cell.m_click.offAll(type)
    if (food instanceof VOHeroEquip) {
      showListed(cell, food, () => this.change(amount ? 'remove' : 'add', food))
      cell.c_choice.page = amount ? 'chosen' : 'plain'
      return
    }
    showListed(cell, food)
    cell.m_txt_num.text = `${amount}/${food.count}`
    cell.m_btn_choose.visible = amount > 0
    cell.m_btn_choose.setClick(this, () => this.change('remove', food))
    cell.m_click.on('mousedown', this, () => this.hold(food))
    cell.m_click.on('mouseup', this, this.letGo).on('mouseout', this, this.letGo)
    cell.m_click.on('mousecancel', this, this.stopHolding)
  }

  /** Experience first, then the poorest pieces. */
  private startMeal(piece: VOHeroEquip): void {
    this.meal = new Meal(piece)
    this.m_equipListData = [
      ...bag().getItemEquipPieceVecData(),
      ...bag().getBagAllEquipDataLimitHasHero(piece, 'unlocked').reverse(),
    ]
  }

  private change(how: 'add' | 'remove', food: RealItem): void {
    if (how === 'add' && this.meal.isFull) hint('common_equip_is_max_level')
    this.meal[how](food)
    this.redraw()
  }

  // --- holding a kind of experience ---

  private hold(food: RealItem): void {
    const before = this.meal.amountOf(food)
    const isChosen = before > 0
    this.pressed = [food, before]
    stage.once('mouseup', this, this.forgetPress)
    this.held = { food, addsAtEnd: isChosen }
    timer.loop(STEP_MS, this, this.addHeld)
    if (isChosen) return
    timer.once(TAP_MS, this, this.countRelease)
    this.change('add', food)
  }

  private countRelease(): void {
    if (this.held) this.held.addsAtEnd = true
  }

  private addHeld(): void {
    if (this.held) this.meal.add(this.held.food)
    this.redraw()
  }

  private letGo(): void {
    if (this.held?.addsAtEnd) this.addHeld()
    this.stopHolding()
  }

  /** A finger that scrolls the list has chosen nothing. */
  private takeBack(): void {
    if (!this.pressed) return
    const [food, before] = this.pressed
    this.forgetPress()
    this.stopHolding()
    this.meal.remove(food)
    if (before) this.meal.add(food, before)
    this.redraw()
  }

  private forgetPress(): void {
    this.pressed = undefined
  }

  private stopHolding(): void {
    this.held = undefined
    timer.clear(this, this.addHeld)
    timer.clear(this, this.countRelease)
  }

  // --- buttons ---

  private autoFill(): void {
    const { meal, m_equipListData: foods } = this
    const before = foods.map(food => meal.amountOf(food))
    meal.fillLevel(foods)
    const dearest = foods.findLastIndex((food, at) => meal.amountOf(food) > before[at])
    this.redraw()
    if (dearest >= 0) this.view.m_equip_list.scrollToView(dearest)
    else this.refuse('common_equip_is_max_level', 'equip_no_auto_food')
  }

  private strengthen(): void {
    const { meal } = this
    if (!this.m_delayOver) return
    this.m_delayOver = false
    timer.once(COOL_DOWN_MS, this, this.getReady)
    const send = () => server().requestEquipLevelUp(meal.piece, meal.cost)
    if (!meal.exp) this.refuse('common_equip_has_max_level', 'equip_choose_food')
    else if (!meal.isWasteful && !meal.isPrecious) send()
    else {
      const warning = meal.isWasteful ? Warning.wasted : Warning.precious
      CommonTipsControl.getInstance().openCommonTipsView(
        TypeCommonTips.Common_Tips_type_9,
        warning,
        send,
        0,
        true,
      )
    }
  }

  /** Where there is nothing to choose from, nobody is asked to choose. */
  private refuse(atLimit: WordKey, otherwise: WordKey): void {
    const hasFood = this.m_equipListData.length > 0
    hint(this.meal.isFull ? atLimit : hasFood ? otherwise : 'equip_no_food')
  }

  private getReady(): void {
    this.m_delayOver = true
  }

  private celebrate(): void {
    this.startMeal(this.meal.piece)
    this.view.t_play.play()
    this.redraw()
  }
}
