/*
 * Shows the tower game and takes its taps, while Climb settles the fights. setUp builds a new
 * Climb for the level and lays out floors and hero from it. A tap runs leapTo, which has Climb
 * decide at once and then plays the result in timed steps: leap, blow, outcome. m_isAttack bars
 * further taps meanwhile, and gameOver of the base class leads on to the reward or the end screen.
 */
import { Point } from '@/engine/Point'
import { tweens } from '@/engine/Tweens'
import { type UI_ItemCTTFloor, UI_ViewClimbTheTowerMain } from '@/guicode/viewuicode/miniGame_main'
import { single } from '@/utils/single'
import { showBone } from '../figures'
import { MiniGamePanel } from '../MiniGamePanel'
import { MiniGameLevelControl } from '../panel_level/MiniGameLevelControl'
import { miniGameScenes } from '../scenes'
import { Climb, type Floor } from './Climb'
import { FloorType } from './FloorType'

const LEAP_MS = 320
const FIGHT_MS = 600
const MOST_STOREYS = 5

/** Climb the tower: a tap sends the hero against a floor. */
export class ClimbTheTowerMainControl extends MiniGamePanel<UI_ViewClimbTheTowerMain> {
  static readonly getInstance = single(
    () => new ClimbTheTowerMainControl(UI_ViewClimbTheTowerMain, miniGameScenes.tower),
  )

  private climb!: Climb
  private m_isAttack = false

  protected setUp(): void {
    const { view } = this
    const climb = new Climb(this.m_levelData.towerLevelID)
    this.climb = climb
    this.m_isAttack = false
    for (const tower of ['left', 'right'] as const) {
      const storeys = climb.floors.filter(floor => floor.tower === tower).length
      // The index is one less than the number of storeys: 3 storeys select 2, and 5 or more select
      // 4.
      view[`m_item_tower_${tower}`].c_layer.selectedIndex = Math.min(storeys, MOST_STOREYS) - 1
    }
    for (const floor of climb.floors) this.buildFloor(floor)
    const hero = view.m_item_hero
    hero.t_dead.toStart()
    hero.m_txt_hp.text = climb.hp
    showBone(hero.m_item_bone, climb.at.row.boneID_idle)
    Object.assign(hero, this.placeOn(climb.at))
    view.m_txt_guide.visible = this.m_levelData.gameLeve === 1
  }

  protected override endGame(): void {
    super.endGame()
    // The base class clears only timers. Without this, a leap under way would carry the hero on
    // after a restart.
    tweens.clearAll(this.view.m_item_hero)
  }

  protected override leave(): void {
    super.leave()
    MiniGameLevelControl.getInstance().openScene(this.m_levelData.gameID)
  }

  private viewOf({ tower, storey }: Floor): UI_ItemCTTFloor {
    return this.view[`m_item_tower_${tower}`].getChild<UI_ItemCTTFloor>(`floor${storey + 1}`)!
  }

  private buildFloor(floor: Floor): void {
    const view = this.viewOf(floor)
    const { m_item_role: figure } = view
    view.c_hold.pageIf('held', floor.m_hold)
    // The handler holds a floor of the current Climb, so it has to be set again whenever setUp
    // makes a new one.
    view.setClick(this, () => this.leapTo(floor))
    figure.t_dead.toStart()
    figure.c_side.page = floor.row.type === FloorType.optional ? 'sleeper' : 'enemy'
    figure.m_txt_hp.text = floor.row.hp
    figure.visible = !floor.m_hold
    if (!floor.m_hold) showBone(figure.m_item_bone, floor.row.boneID_idle)
  }

  private placeOn(floor: Floor): { x: number; y: number } {
    // The mark lies inside a tower and the hero directly in the view, so the point is converted by
    // way of stage coordinates.
    const corner = this.viewOf(floor).m_hero_place.displayObject.localToGlobal(new Point(0, 0))
    const { x, y } = this.view.displayObject.globalToLocal(corner)
    return { x, y }
  }

  private leapTo(floor: Floor): void {
    if (this.m_isAttack || floor.m_hold) return
    this.m_isAttack = true
    // Changes points and floor before anything is seen. A hero with 10 points beats a floor of 7
    // and has 17, but loses to one of 10.
    const isTaken = this.climb.attack(floor)
    const isOver = !isTaken || this.climb.isWon
    // From the start of the last blow, so that no tap can throw the win away.
    if (isOver) this.gameOver(isTaken, LEAP_MS + 2 * FIGHT_MS)
    this.sound('lift')
    tweens.to(this.view.m_item_hero, this.placeOn(floor), LEAP_MS, 'cubicOut')
    this.after(LEAP_MS, () => {
      showBone(this.view.m_item_hero.m_item_bone, this.heroRow.bone_attack)
      this.sound('blow')
      this.after(FIGHT_MS, () => {
        this.showOutcome(floor, isTaken)
        // Stays set once the level is over, so that no floor can be attacked until setUp clears
        // it.
        this.m_isAttack = isOver
      })
    })
  }

  private get heroRow(): Floor['row'] {
    // The hero keeps the looks of the starting row; the row of climb.at would be that of the last
    // floor beaten.
    return this.climb.floors.find(({ row }) => row.type === FloorType.hero)!.row
  }

  private showOutcome(floor: Floor, isTaken: boolean): void {
    const hero = this.view.m_item_hero
    const loser = isTaken ? this.viewOf(floor).m_item_role : hero
    loser.t_dead.play()
    this.sound(isTaken ? 'grow' : 'falls')
    showBone(hero.m_item_bone, this.heroRow.boneID_idle)
    hero.m_txt_hp.text = this.climb.hp
    this.viewOf(floor).c_hold.pageIf('held', isTaken)
  }
}
