import { AnimationSprite } from '@/common/render/AnimationSprite'
import { CSVAnimationData } from '@/staticdata/looks'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { BOBullet } from '../bullet/BOBullet'
import { BulletState, Camp } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import { TICK_MS } from '../rules'
import { isTower } from '../vos/roleKinds'
import { Spot } from '../vos/VORole'
import { BattleFrames } from './BattleFrames'
import { BattleScreen } from './BattleScreen'
import { RoleBase } from './RoleBase'

/** A piece's shots grow with its merge level. */
const SIZE = { first: 0.92, step: 0.05 }
/** The rival's are smaller and paler, so that the own board draws the eye. */
const OTHER = { scale: 0.85, alpha: 0.8 }
/** A shot whose target is gone flies on for so long, fading. */
const SPENT_MS = 180
const DEGREES = 180 / Math.PI

/** A shot in its flight, and its impact. Its animation is a film where that table has the id, else a skeleton. */
export class RoleBullet extends RoleBase<BOBullet> {
  static readonly pool = new ObjectPoolItemUtils(RoleBullet)

  private static readonly spent = new Set<RoleBullet>()

  private readonly film = this.addChild(new AnimationSprite())
  private shownId = 0
  private isFilm = false
  private readonly drawn = new Spot()
  /** How far from its target's place that is drawn. */
  private readonly aside = new Spot()
  private longestWay = 0
  /** The share of its way that lies behind it. */
  private arrived = 0
  /** Above 0: its bullet has left the battle, and so many milliseconds remain. */
  private spentLeft = 0

  /** The battle is over. */
  static dismissSpent(): void {
    for (const shot of RoleBullet.spent) RoleBullet.pool.putObj(shot)
  }

  override reset(bo: BOBullet): this {
    this.aside.x = this.aside.y = this.longestWay = this.arrived = 0
    super.reset(bo)
    const { attackTarget: attacker, campId } = bo.voRole
    const piece = isTower(attacker) ? attacker : undefined
    const isOwn = campId === Camp.own
    this.shownId = 0
    // Bullets of one hero lie on one level, next to each other in the order of drawing.
    if (!bo.voRole.zOrderFix) this.zOrder = piece?.heroID ?? 0
    this.visible = false
    this.alpha = isOwn ? 1 : OTHER.alpha
    this.scale((piece ? SIZE.first + SIZE.step * (piece.mixData.level - 1) : 1) * (isOwn ? 1 : OTHER.scale))
    BattleFrames.getInstance().addMoving(this)
    return BattleScreen.getInstance().m_viewPveContainer.addToSkillLayer(this)
  }

  override refresh(): void {
    if (this.spentLeft > 0) return
    const { animationId, rotation } = this._voRole
    if (animationId !== this.shownId) this.begin(animationId)
    this.glide.follow(this.drawnSpot)
    if (!this.isFilm) this.followAnimation()
    this.rotation = this._bo.stateType === BulletState.fly ? rotation * DEGREES : 0
  }

  override move(elapsedMs: number): void {
    if (this.isFilm) this.film.refresh(elapsedMs)
    if (this.spentLeft > 0) this.flyOn(elapsedMs)
    else super.move(elapsedMs)
  }

  /** Most shots are still under way when their target falls: they would vanish in mid-air. */
  override release(): void {
    const { wayX, wayY } = this.glide
    if (this._bo.stateType === BulletState.lost && this.isFilm && (wayX || wayY)) {
      this.spentLeft = SPENT_MS
      RoleBullet.spent.add(this)
    } else super.release()
  }

  override resetToPool(): void {
    this.spentLeft = 0
    RoleBullet.spent.delete(this)
    super.resetToPool()
  }

  /** It goes to its target's figure, which may be drawn beside its place, and bursts there, even if that falls meanwhile. */
  protected override get drawnSpot(): MapPoint {
    const { aside, drawn } = this
    const { hurtTarget: target, spot } = this._voRole
    const figure = target && RoleBase.of(target)
    if (figure) {
      aside.x = figure.x - target.x
      aside.y = figure.y - target.y
    }
    const { stateType: state } = this._bo
    if (state === BulletState.impact || state === BulletState.boom) this.arrived = 1
    else if (target && state === BulletState.fly) {
      const left = Math.hypot(target.x - spot.x, target.y - spot.y)
      this.longestWay = Math.max(this.longestWay, left, 1)
      this.arrived = 1 - left / this.longestWay
    }
    drawn.x = spot.x + aside.x * this.arrived
    drawn.y = spot.y + aside.y * this.arrived
    return drawn
  }

  /** Most are films, and never play theirs. */
  protected override restoreFigure(): void {
    if (this._boneSprite.animationId) super.restoreFigure()
  }

  private flyOn(elapsedMs: number): void {
    const { wayX, wayY } = this.glide
    const ticks = elapsedMs / TICK_MS
    this.spentLeft -= elapsedMs
    this.pos(this.x + wayX * ticks, this.y + wayY * ticks)
    this.alpha = Math.min(this.alpha, this.spentLeft / SPENT_MS)
    if (this.spentLeft <= 0) RoleBullet.pool.putObj(this)
  }

  private begin(animationId: number): void {
    this.shownId = animationId
    this.visible = animationId !== 0
    this.isFilm = !!CSVAnimationData.getData(animationId)
    this.film.visible = this.isFilm
    this._boneSprite.visible = !this.isFilm
    if (this.isFilm) this.film.reset(animationId)
    this.jump()
  }
}
