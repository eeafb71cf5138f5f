import { SoundId } from '@/common/sound/SoundId'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { UI_ViewTowerRangeInteractive } from '@/guicode/viewuicode/game_pve'
import { PlayMode } from '@/modules/bone/BoneBase'
import { BoneSprite } from '@/modules/bone/BoneSprite'
import { type DragData, DragType } from '@/modules/dragdrop/DragData'
import { DragDropControl } from '@/modules/dragdrop/DragDropControl'
import { hint } from '@/modules/hint/hint'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { BattleState, Camp } from '../kinds'
import { PlayerActions } from '../record/PlayerActions'
import { canMove } from '../record/perform'
import { extras } from '../seams/extras'
import { show } from '../seams/show'
import { PveStateControl } from '../state/PveStateControl'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import { MixRefusal } from '../vos/VOTowerMixInfo'
import { BattleFrames } from './BattleFrames'
import { carrying } from './carrying'

/** Where the finger holds the carried figure, in shares of its view: low, so that the face stays in sight. */
const HELD = { x: 0.5, y: 0.62 }
const CARRIED_SCALE = 1.1

/** A piece that is put back on its own square needs no word. */
const REFUSALS = {
  [MixRefusal.otherCamp]: 'pve_mix_error_-1',
  [MixRefusal.otherHero]: 'pve_mix_error_6',
  [MixRefusal.otherLevel]: 'pve_mix_error_7',
  [MixRefusal.highestLevel]: 'pve_mix_error_8',
  [MixRefusal.blocked]: 'pve_mix_error_9',
  [MixRefusal.forbidden]: 'pve_mix_error_-1',
} as const

const isPiece = (dragged: DragData | undefined): dragged is DragData<'swap_hero', VOTower> =>
  dragged?.type === DragType.swap_hero && !!dragged.data

/**
 * The player's finger on the board: it lifts a piece at the press, and turns its drop into an action. Pieces and
 * squares watch `carried`. It holds records, never renders, which a merge hands on to other towers.
 */
export class TowerHand implements ITick {
  static readonly getInstance = single(() => new TowerHand())

  carried: VOTower | undefined

  constructor() {
    // A call or a gesture of the system that takes the finger away is no drop.
    stage.on('mousecancel', this, this.cancel)
  }

  press(tower: VOTower): void {
    if (tower.campId !== Camp.own) {
      carrying.showHeroInfo(tower, true)
      hint('pve_fight_click_other_tower')
      return
    }
    this.cancel()
    if (!PveStateControl.getInstance().isPlay()) return
    carrying.showHeroInfo(tower, false)
    this.beganDrag(tower)
    extras.resetHelper()
  }

  dropOnTower(dragged: DragData | undefined, target: VOTower): void {
    if (!isPiece(dragged)) return
    const source = dragged.data
    const { isCanMix, mixErrorCode } = PveTowerMixUtils.isCanMix(source, target)
    const [from, to] = [source.m_voTowerPosition.index, target.m_voTowerPosition.index]
    if (isCanMix) PlayerActions.getInstance().act({ type: 'merge', camp: source.campId, from, to })
    else refuse(mixErrorCode, PveTowerMixUtils.refusalOfReverse(source, target))
  }

  dropOnSquare(dragged: DragData | undefined, to: number): void {
    if (!isPiece(dragged) || !canMove(dragged.data, to)) return
    const { campId: camp, m_voTowerPosition } = dragged.data
    PlayerActions.getInstance().act({ type: 'move', camp, from: m_voTowerPosition.index, to })
  }

  /** The piece goes back to its square, and nothing comes of it. */
  cancel(): void {
    if (!this.carried) return
    DragDropControl.getInstance().cancel()
    this.letGo(this.carried)
  }

  cancelIfCarried(tower: VORole): void {
    if (tower === this.carried) this.cancel()
  }

  /** A piece stays in the hand from one wave to the next, but not beyond the battle's end. */
  refresh(): void {
    const states = PveStateControl.getInstance()
    if (!states.isPlay() && states.getState() !== BattleState.waveEnd) this.cancel()
  }

  private beganDrag(tower: VOTower): void {
    const data: DragData = { type: DragType.swap_hero, data: tower }
    const { pointerX, pointerY } = stage
    const ended = (event: StageEvent): void => this.dropEndCallBack(event)
    DragDropControl.getInstance().startDrag3(
      pointerX,
      pointerY,
      HELD.x,
      HELD.y,
      imageOf(tower),
      data,
      -1,
      ended,
    )
    this.carried = tower
    BattleFrames.getInstance().add(this)
    carrying.updateRecoverState(1, tower)
    show.sound(SoundId.lift)
  }

  /** Whatever lay under the finger has had the drop already, and may have used the piece up. */
  private dropEndCallBack({ stageY }: StageEvent): void {
    const tower = this.carried
    if (!tower) return
    const isRecycled = tower.canRecover && stageY > carrying.getRecoverY()
    this.letGo(tower)
    show.sound(isRecycled ? SoundId.recycle : SoundId.putDown)
    if (isRecycled)
      PlayerActions.getInstance().act({
        type: 'recycle',
        camp: tower.campId,
        square: tower.m_voTowerPosition.index,
      })
  }

  private letGo(tower: VOTower): void {
    this.carried = undefined
    BattleFrames.getInstance().remove(this)
    BattleFrames.getInstance().hasNews = true
    carrying.updateRecoverState(0, tower)
    carrying.hideHeroInfo()
  }
}

/**
 * `reverse` says why the two can't merge the other way round either. If only the stars keep them from it, as with a joker,
 * the player reads that these must be equal, not the heroes.
 */
function refuse(code: number, reverse: number): void {
  const reason = reverse === MixRefusal.otherLevel ? reverse : code
  if (!(reason in REFUSALS)) return
  const key = reverse === MixRefusal.none ? 'pve_mix_other_way' : REFUSALS[reason as keyof typeof REFUSALS]
  hint(key)
  show.sound(SoundId.refused)
}

/** The figure under the finger. It ends with the drag, and takes its skeleton along. */
function imageOf(tower: VOTower): UI_ViewTowerRangeInteractive {
  const idle = DirectionUtils.getRoleDirectionAnimationId(
    tower.csvHeroAvataTableData.animationIdIdle,
    tower.angle,
  )
  const image = UI_ViewTowerRangeInteractive.createInstance()
  image.m_bonePos.setDisplay(
    new BoneSprite().reset(tower.inSkin(idle), undefined, PlayMode.endless).scale(CARRIED_SCALE),
  )
  image.c_level.selectedIndex = tower.mixData.level - 1
  image.m_mix_level.text = `${tower.mixData.level}`
  return image
}
