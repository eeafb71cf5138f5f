import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { tweens } from '@/engine/Tweens'
import {
  type UI_ItemHeroCultivateArray,
  UI_ItemHeroCultivateListHero,
  type UI_ItemHeroCultivateSlot,
} from '@/guicode/viewuicode/game_hero_cultivate'
import { DragDropControl } from '@/modules/dragdrop/DragDropControl'
import { chooseArray, placeHero, swapHeroes } from '@/modules/item_datas/lineUps'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { PartControl } from '@/modules/panels/PartControl'
import { EventUI } from '@/uikit/EventUI'
import type { UIObject } from '@/uikit/UIObject'
import { FightValueTipControl } from './FightValueTipControl'
import { showCard } from './heroCard'
import { HeroCultivateMainPopupWindowControl } from './popupwindow/HeroCultivateMainPopupWindowControl'
import { slotsOf, teamOf, VOHeroFightValueControl } from './vos/VOHeroFightValueControl'

const FIVE = [1, 2, 3, 4, 5] as const
/** Points that a finger travels before it carries the card that it pressed. */
const TRAVEL = 10
const FLIGHT_MS = 260

/** What the player is doing with the line-up. */
type Mode =
  | { readonly is: 'browsing' }
  /** A hero waits for its slot, or for the server to confirm the one that it was given. */
  | { readonly is: 'placing'; readonly hero: VOItemHero; readonly slot?: number }

const BROWSING: Mode = { is: 'browsing' }

/** The five tabs and five slots of the hero page. A tab makes its array the default; heroes are placed by tap or drag. */
export class LineUpBar extends PartControl<UI_ItemHeroCultivateArray> {
  private mode = BROWSING
  private carried: VOItemHero | undefined
  /** Where each hero's card stood at the last drawing: it flies from there to a new slot. */
  private places = new Map<VOItemHero | undefined, UIObject>()
  private drawn: (VOItemHero | undefined)[] = []
  private drawnArray = 0
  /** The finger has brought this one to its slot already. */
  private dropped: VOItemHero | undefined

  private get arrayID(): number {
    return VOItemControl.getInstance().voHeroBattleArrayIDData.m_defineID
  }

  get isPlacing(): boolean {
    return this.mode.is === 'placing'
  }

  private get held(): VOItemHero | undefined {
    return this.mode.is === 'placing' ? this.mode.hero : undefined
  }

  hold(hero: VOItemHero): void {
    this.enterMode({ is: 'placing', hero })
    this.view.t_use.play()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const at of FIVE) {
      const slot = view[`m_slot_${at}`]
      view[`m_btn_index${at}`].onClick(this, this.chooseArray, [at])
      slot.onClick(this, this.tapSlot, [at, slot])
      // On top, because cards fly from the list into the slot.
      slot.sortingOrder = 1
      slot.on(EventUI.DROP, this, (hero: VOItemHero) => this.place(hero, at, true))
      this.letCarry(slot, () => slotsOf(this.arrayID)[at - 1])
    }
    this.letCarry(view.m_coordinates, () => this.held)
    // A call or a gesture of the system that takes the finger away puts the hero nowhere.
    stage.on('mousecancel', this, this.dropNothing)
    view.m_away.onClick(this, () => this.enterMode(BROWSING))
    view.m_itemFightValue.onClick(this, () =>
      FightValueTipControl.getInstance().openScene(teamOf(this.arrayID), view.m_itemFightValue),
    )
  }

  override updateOnHide(): void {
    DragDropControl.getInstance().cancel()
    this.letGo()
    this.mode = BROWSING
    this.carried = undefined
    this.drawn = []
  }

  protected override draw(): void {
    const { view, arrayID, drawn } = this
    const heroes = slotsOf(arrayID)
    if (this.mode.is === 'placing' && this.mode.slot && heroes[this.mode.slot - 1] === this.mode.hero)
      this.mode = BROWSING
    const { held, carried } = this
    view.c_mode.page = this.mode.is
    view.m_coordinates.visible = held !== carried
    if (held) showCard(view.m_coordinates, held)
    view.m_itemFightValue.m_txt_fighting.text = VOHeroFightValueControl.getInstance().getTeamFightValue(
      teamOf(arrayID),
    ).total
    for (const at of FIVE) {
      const [slot, hero] = [view[`m_slot_${at}`], heroes[at - 1]]
      view[`m_btn_index${at}`].selected = at === arrayID
      slot.c_state.pageIf('card shown', hero && hero !== carried)
      slot.c_button.pageIf('can be chosen', held)
      if (hero) showCard(slot.m_item_card, hero)
      if (drawn.length && hero !== drawn[at - 1]) this.arrive(slot, hero)
    }
    this.drawn = heroes
    this.drawnArray = arrayID
    this.places = new Map(FIVE.map(at => [heroes[at - 1], view[`m_slot_${at}`]]))
    if (held) this.places.set(held, view.m_coordinates)
  }

  private arrive(slot: UI_ItemHeroCultivateSlot, hero: VOItemHero | undefined): void {
    const from = this.drawnArray === this.arrayID && hero !== this.dropped && this.places.get(hero)
    if (!from) {
      slot.t_end.play()
      return
    }
    fly(slot, from.displayObject.localToGlobal(new Point()))
  }

  private enterMode(mode: Mode): void {
    this.mode = mode
    this.redraw()
  }

  private chooseArray(arrayID: number): void {
    chooseArray(arrayID)
    this.redraw()
  }

  private tapSlot(at: number, slot: UIObject): void {
    const hero = slotsOf(this.arrayID)[at - 1]
    if (this.held) this.place(this.held, at)
    else if (hero)
      HeroCultivateMainPopupWindowControl.getInstance().openPopUpWindow(hero, slot, () => this.hold(hero))
  }

  /** A hero of the line-up swaps with the one in the slot; any other replaces it. */
  private place(hero: VOItemHero, arrayIndex: number, isDropped = false): void {
    const { arrayID } = this
    this.dropped = isDropped ? hero : undefined
    const from = slotsOf(arrayID).indexOf(hero) + 1
    if (hero === this.held) this.enterMode({ is: 'placing', hero, slot: arrayIndex })
    if (!from) placeHero(arrayID, arrayIndex, hero.serverData.uuid)
    else if (from !== arrayIndex) swapHeroes(arrayID, from, arrayIndex)
  }

  private letCarry(source: UIObject, heroThere: () => VOItemHero | undefined): void {
    source.on('mousedown', this, (press: StageEvent) => {
      const hero = heroThere()
      if (hero) stage.on('mousemove', this, this.move, [hero, press]).on('mouseup', this, this.letGo)
    })
  }

  private move(hero: VOItemHero, press: StageEvent, { stageX, stageY, touchId }: StageEvent): void {
    if (Math.hypot(stageX - press.stageX, stageY - press.stageY) < TRAVEL) return
    this.letGo()
    const card = UI_ItemHeroCultivateListHero.createInstance()
    showCard(card, hero)
    this.carried = hero
    this.dropped = undefined
    DragDropControl.getInstance().startDrag3(
      stageX,
      stageY,
      0.5,
      0.5,
      card,
      hero,
      touchId,
      (end: StageEvent) => this.putDown(hero, end),
    )
    this.redraw()
  }

  private dropNothing(): void {
    if (!this.carried) return
    DragDropControl.getInstance().cancel()
    this.carried = undefined
    this.redraw()
  }

  private letGo(): void {
    stage.off('mousemove', this, this.move).off('mouseup', this, this.letGo)
  }

  /** Let go away from all slots, a hero of the line-up flies back to its own; the waiting one ends the mode. */
  private putDown(hero: VOItemHero, { stageX, stageY }: StageEvent): void {
    const { mode, view } = this
    const home = FIVE.find(at => slotsOf(this.arrayID)[at - 1] === hero)
    if (home && hero !== this.held && hero !== this.dropped)
      fly(view[`m_slot_${home}`], new Point(stageX, stageY), 0.5)
    this.carried = undefined
    this.enterMode(mode.is === 'placing' && mode.hero === hero && !mode.slot ? BROWSING : mode)
  }
}

/** The slot's card comes from a point of the stage, which is its corner or, with 0.5, its middle. */
function fly({ m_item_card: card, displayObject }: UI_ItemHeroCultivateSlot, from: Point, pivot = 0): void {
  const { x, y } = displayObject.globalToLocal(from)
  tweens.clearAll(card)
  card.setXY(x - card.width * pivot, y - card.height * pivot)
  tweens.to(card, { x: 0, y: 0 }, FLIGHT_MS, 'cubicOut')
}
