/*
 * Shows the eliminate game and takes its touches, while Board keeps pieces, points and steps.
 * Press, move and release end in a swap, after which detectionCheckerboardData and eliminate take
 * turns until no run is left. Then the player may move again or, with no steps left, fight shows
 * who has more points and ends the level. m_maskState shuts the board in between. The stages
 * follow one another by timers, which endGame clears together with the tweens and the stage's
 * listeners.
 */
import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { tweens } from '@/engine/Tweens'
import {
  type UI_card_group_hero,
  type UI_card_group_item,
  UI_item_leiminate_hero,
  UI_ViewMiniGameEliminate,
} from '@/guicode/viewuicode/miniGame_main'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { MiniGameEliminateLevelDataUils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { showHero } from '../figures'
import { MiniGamePanel } from '../MiniGamePanel'
import { miniGameScenes } from '../scenes'
import { Board, COLUMNS, heroesOf, runsIn } from './Board'

const SWAP_MS = 500
/** A piece that was let go returns to its place. */
const RETURN_MS = 260
const VANISH_MS = 240
const FALL_MS = 300
/** Time to compare the points before the stronger side attacks. */
const COMPARE_MS = 1500
const ATTACK_MS = 1200
/** From the attack's start until it strikes. */
const STRIKE_MS = 700

/** A finger that rolls no further, in points, taps the piece that it pressed, also at the edge of another one. */
const TAP_REACH = 24

/**
 * Slots count from 0, so a row has showItem0 to showItem4.
 */
const slotOf = (row: UI_card_group_hero, at: number) => row.getChild<UI_card_group_item>(`showItem${at}`)!

/** The eliminate game. Two taps swap two pieces, and so does a drag from one to the other. */
export class MiniGameEliminateControl extends MiniGamePanel<UI_ViewMiniGameEliminate> {
  static readonly getInstance = single(
    () => new MiniGameEliminateControl(UI_ViewMiniGameEliminate, miniGameScenes.eliminate),
  )

  private board!: Board
  /** By their places. */
  private readonly pieces: UI_item_leiminate_hero[] = []
  /**
   * The place picked by a first tap, which waits for a second place to swap with.
   */
  private selected: number | undefined
  /** The piece under the finger. */
  private held: number | undefined
  /** Where the finger came down; none once it drags the piece. */
  private pressed: StageEvent | undefined
  /** The board takes no touches while something moves on it. */
  private m_maskState = false

  protected setUp(): void {
    const { view } = this
    const [level] = MiniGameEliminateLevelDataUils.getGameLevelArray(this.m_levelData.gameLeve)!
    this.board = new Board(level)
    this.m_maskState = false
    view.m_txt_other_integral.text = level.other_integral
    view.m_txt_add_integral.text = ''
    view.m_txt_guide.visible = level.level_id === 1
    for (const row of [view.m_own_card_group, view.m_other_card_group]) row.t_fall.toStart()
    for (const at of this.board.pieces.keys()) this.showPiece(at)
    view.c_isShowStep.page = 'shown'
    this.select(undefined)
    this.showScore()
    this.showRivals('Idle')
  }

  protected override endGame(): void {
    super.endGame()
    // The listeners sit on the stage, not on this screen, and would outlive the level if they
    // weren't taken off here.
    this.letGo()
    for (const piece of this.pieces) tweens.clearAll(piece)
  }

  /** Not in the middle of a move, which may be the one that wins. */
  protected override startAnew(): void {
    if (!this.m_maskState) super.startAnew()
  }

  /** Not after the last move, while it still scores: it may have won. */
  protected override leave(): void {
    if (!this.m_maskState || this.board.m_step) super.leave()
  }

  // --- the finger ---

  private onPress(place: number, event: StageEvent): void {
    // The check of the steps keeps the board shut after the last move, even once fight has lifted
    // the mask.
    if (this.m_maskState || !this.board.m_step) return
    this.held = place
    this.pressed = event
    // The finger may leave the page, and is lifted anywhere.
    stage
      .on('mousemove', this, this.onMove)
      .on('mouseup', this, this.onRelease)
      .on('mousecancel', this, this.onCancel)
    // Adding it again puts the piece last among the children, and so above those it is dragged
    // across.
    this.view.m_board.addChild(this.pieces[place])
  }

  private onMove(event: StageEvent): void {
    if (this.held === undefined || !this.isDrag(event)) return
    const { x, y } = this.pointOf(event)
    const piece = this.pieces[this.held]
    piece.setXY(x - piece.width / 2, y - piece.height / 2)
  }

  /**
   * Forgets the press as soon as the finger is more than 24 points away, so a drag stays a drag
   * even if the finger comes back. Moving by 10 and 20 is about 22 and still a tap; 20 and 20 is
   * about 28 and a drag.
   */
  private isDrag({ stageX, stageY }: StageEvent): boolean {
    const { pressed } = this
    if (pressed && Math.hypot(stageX - pressed.stageX, stageY - pressed.stageY) > TAP_REACH)
      this.pressed = undefined
    return !this.pressed
  }

  private onRelease(event: StageEvent): void {
    const { held, selected } = this
    if (held === undefined) return
    // Clears held, hence the copies above. It leaves pressed alone, which isDrag still needs.
    this.letGo()
    const under = this.isDrag(event) ? this.placeAt(this.pointOf(event)) : held
    // Let go on its own place, the piece pairs with the one selected before, if there is one. Let
    // go on another place, it pairs with that, neighbour or not. Off the board there is no
    // partner.
    const other = under === held ? selected : under
    if (other !== undefined && other !== held) this.swap(held, other)
    else {
      this.glide(held, RETURN_MS)
      // A first tap selects, and a second tap on the same piece unselects. A drop off the board
      // clears the selection too.
      this.select(under === held && selected !== held ? held : undefined)
    }
  }

  private onCancel(): void {
    // Has to come before letGo, which forgets the place. The selection stays as it was.
    if (this.held !== undefined) this.glide(this.held, RETURN_MS)
    this.letGo()
  }

  private letGo(): void {
    this.held = undefined
    stage
      .off('mousemove', this, this.onMove)
      .off('mouseup', this, this.onRelease)
      .off('mousecancel', this, this.onCancel)
  }

  private pointOf({ stageX, stageY }: StageEvent): Point {
    return this.view.m_board.displayObject.globalToLocal(new Point(stageX, stageY))
  }

  private get size(): number {
    return this.view.m_board.width / COLUMNS
  }

  private placeAt({ x, y }: Point): number | undefined {
    // With pieces 100 wide, the point 250, 120 is in row 1, column 2, which is place 7. Above or
    // below the board the number is no index of pieces. Beside it, x has to be checked, or 530, 50
    // would pass for place 5 in the next row.
    const place = Math.floor(y / this.size) * COLUMNS + Math.floor(x / this.size)
    return x >= 0 && x < this.view.m_board.width && place in this.board.pieces ? place : undefined
  }

  private select(place: number | undefined): void {
    this.selected = place
    for (const [at, piece] of this.pieces.entries()) piece.c_selectState.pageIf('selected', at === place)
    if (place !== undefined) this.sound('lift')
  }

  // --- a move ---

  private swap(one: number, other: number): void {
    this.m_maskState = true
    this.select(undefined)
    // The step is spent here, whether or not a run comes of it. The runs that follow from falling
    // pieces cost none.
    this.board.swap(one, other)
    this.showScore()
    for (const [from, to] of [
      [one, other],
      [other, one],
    ])
      tweens.to(this.pieces[from], this.cornerOf(to), SWAP_MS, 'cubicInOut')
    this.after(SWAP_MS, () => {
      // Each piece on screen belongs to one place for good, as its press handler is bound to that
      // number. So both jump back to their own corners and take on the hero that the board now has
      // there, which looks just like the end of the glide.
      for (const place of [one, other]) this.showPiece(place)
      this.detectionCheckerboardData()
    })
  }

  private detectionCheckerboardData(): void {
    const runs = runsIn(this.board.pieces)
    if (runs.length) {
      // A further round of falling may make new runs, so this is called again after each fall and
      // only goes on to the next move or the fight when there are none.
      this.sound('match')
      for (const place of runs.flat()) tweens.to(this.pieces[place], { alpha: 0 }, VANISH_MS)
      this.after(VANISH_MS, () => this.eliminate(runs))
    } else if (this.board.m_step > 0) this.m_maskState = false
    else {
      this.view.c_isShowStep.page = 'hidden'
      this.after(COMPARE_MS, () => this.fight())
    }
  }

  private eliminate(runs: number[][]): void {
    const { board, view } = this
    const before = board.m_RoleAttack
    for (const [place, rows] of board.eliminate(runs).entries()) {
      // With 0 nothing vanished at this place or below it in the column, so the piece stays as it
      // is.
      if (!rows) continue
      // showPiece puts the new hero on its place, visible again, and the piece is then raised to
      // fall from above. With pieces 100 high, place 7 lies at 100, and after a fall of 2 rows it
      // starts from -100.
      this.showPiece(place).y -= rows * this.size
      this.glide(place, FALL_MS)
    }
    view.m_txt_add_integral.text = `+${board.m_RoleAttack - before}`
    view.t_points.play()
    this.showScore()
    this.after(FALL_MS, () => this.detectionCheckerboardData())
  }

  private fight(): void {
    const { view } = this
    const { isWon } = this.board
    if (isWon) this.showTeam('Attack')
    else this.showRivals('Attack')
    this.sound('blow')
    // Lets the close and restart buttons work again. For a win still to be claimed, gameOver puts
    // a mask over the whole layer instead.
    this.m_maskState = false
    const losers = view[isWon ? 'm_other_card_group' : 'm_own_card_group']
    losers.t_fall.play()
    // The strike at 700 ms falls within the 1200 ms before the end. Both waits are cleared if the
    // level is begun anew.
    this.after(STRIKE_MS, () => this.showFail(losers))
    this.gameOver(isWon, ATTACK_MS)
  }

  // --- what is seen ---

  private cornerOf(place: number): { x: number; y: number } {
    return { x: (place % COLUMNS) * this.size, y: Math.floor(place / COLUMNS) * this.size }
  }

  private glide(place: number, ms: number): void {
    tweens.to(this.pieces[place], this.cornerOf(place), ms, 'cubicOut')
  }

  private showPiece(place: number): UI_item_leiminate_hero {
    const { pieces, kinds } = this.board
    this.pieces[place] ??= this.makePiece(place)
    const piece = this.pieces[place]
    // A glide or fade still running would otherwise go on changing the place and alpha set next.
    tweens.clearAll(piece)
    Object.assign(piece, this.cornerOf(place), { alpha: 1 })
    piece.c_kind.selectedIndex = kinds.indexOf(pieces[place])
    showHero(piece.m_item_bone, pieces[place])
    return piece
  }

  private makePiece(place: number): UI_item_leiminate_hero {
    const piece = UI_item_leiminate_hero.createInstance()
    piece.name = `item${place}`
    piece.on('mousedown', this, this.onPress, [place])
    this.view.m_board.addChild(piece)
    return piece
  }

  private showScore(): void {
    this.view.m_txt_step.text = this.board.m_step
    this.view.m_txt_role_integral.text = this.board.m_RoleAttack
    this.showTeam('Idle')
  }

  private showTeam(move: 'Idle' | 'Attack'): void {
    // The map keeps the order in which heroes first scored, so each one stays in its slot. Slots
    // without a hero yet get 0.
    const team = [...this.board.team]
    for (let at = 0; at < COLUMNS; at++) {
      const [hero = 0, growth = 0] = team[at] ?? []
      const slot = slotOf(this.view.m_own_card_group, at)
      showHero(slot.m_item_bone, hero, 'right', move)
      tweens.to(
        slot,
        { uniformScale: 1 + (this.board.level.role_Increment * growth) / 100 },
        FALL_MS,
        'backOut',
      )
    }
  }

  private showFail(losers: UI_card_group_hero): void {
    for (let at = 0; at < COLUMNS; at++) {
      const { m_item_bone: hero, m_item_blow } = slotOf(losers, at)
      const blow = m_item_blow as ItemBoneBase
      // Slots whose hero isn't visible take no blow.
      if (hero.visible) blow.update(setting('miniGame_eliminate_fail_id'), true, () => blow.recover())
    }
  }

  private showRivals(move: 'Idle' | 'Attack'): void {
    // The rivals come straight from the level and don't change during play, so unlike the team
    // they are redrawn only at the start and for their attack.
    for (const [at, hero] of heroesOf(this.board.level.other_card_group_heroId[0]).entries())
      showHero(slotOf(this.view.m_other_card_group, at).m_item_bone, hero, 'left', move)
  }
}
