import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { Sprite } from '@/engine/Sprite'
import { PlayMode } from '@/modules/bone/BoneBase'
import type { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import type { MapPoint } from '../map/MonsterPath'
import type { IRoleRender } from '../seams/renders'
import type { VORole } from '../vos/VORole'
import { BattleBone } from './BattleBone'
import { BattleFrames, type Moving } from './BattleFrames'
import { BoneEffect } from './BoneEffect'
import { Glide } from './Glide'

/** The figure's own layer: effects on lower ones lie behind it. */
const FIGURE_LAYER = 45
const LAYER_SIZE = 1_000_000

/**
 * Shows a unit as a skeleton, with its feet at the origin. It follows its record after each tick; one that moves is in
 * every frame between the places of the last two. A subclass names its `pool`, and puts itself on a layer of the field.
 */
export abstract class RoleBase<BO extends IBOPveRole = IBOPveRole>
  extends Sprite
  implements IRoleRender, IPoolObject, ITick, Moving
{
  private static readonly shown = new Map<VORole, RoleBase>()

  protected _bo!: BO
  protected _voRole!: BO['voRole']
  protected readonly _boneSprite = this.addChild(new BattleBone())
  protected readonly glide = new Glide()

  /** The one that was asked for, even if it can't be had. */
  private animationId = 0

  /** What shows a record, while its unit is in the battle. */
  static of(role: VORole): RoleBase | undefined {
    return RoleBase.shown.get(role)
  }

  constructor() {
    super()
    this.touchable = false
    this._boneSprite.zOrder = FIGURE_LAYER * LAYER_SIZE
  }

  reset(bo: BO): this {
    this._bo = bo
    this._voRole = bo.voRole
    this.animationId = 0
    this.jump()
    RoleBase.shown.set(bo.voRole, this)
    BattleFrames.getInstance().add(this)
    return this
  }

  refresh(_elapsedMs: number): void {
    this.glide.follow(this.drawnSpot)
    this.followAnimation()
    this.updateRoleZOrder()
  }

  move(_elapsedMs: number): void {
    this.glide.move(this)
  }

  release(): void {
    ;(this.constructor as unknown as { pool: ObjectPoolItemUtils<RoleBase> }).pool.putObj(this)
  }

  resetToPool(): void {
    BattleFrames.getInstance().remove(this)
    BattleFrames.getInstance().removeMoving(this)
    if (RoleBase.shown.get(this._voRole) === this) RoleBase.shown.delete(this._voRole)
    for (let i = this.numChildren - 1; i >= 0; i--) {
      const child = this.getChildAt(i)
      if (child instanceof BoneEffect) child.dismiss()
    }
    this.restoreFigure()
    restoreSprite(this)
    this._bo = this._voRole = undefined!
  }

  /** The effect goes with the unit, and ends with it. Layer 40 lies behind the figure, 50 and 60 before it. */
  addBoneEffectToLayer(effect: BoneEffect, layer: number, zOrder = 0, name = '', x = 0, y = 0): BoneEffect {
    effect.name = name
    effect.zOrder = layer * LAYER_SIZE + zOrder
    return this.addChild(effect.pos(x, y))
  }

  /** As it was at first, for the next unit. */
  protected restoreFigure(): void {
    this._boneSprite.resetToPool()
    this.addChild(this._boneSprite).zOrder = FIGURE_LAYER * LAYER_SIZE
  }

  /** Where its feet are seen. */
  protected get drawnSpot(): MapPoint {
    return this._voRole.spot
  }

  /** The next frame shows the unit where its record is, without the way there. */
  protected jump(): void {
    const { x, y } = this.drawnSpot
    this.glide.jump(x, y)
    this.pos(x, y)
  }

  /** The battle milliseconds in which the animation that begins now plays once; 0: endlessly, as it was made. */
  protected animationTime(): number {
    return 0
  }

  /** What stands lower on the screen covers the rest. */
  protected updateRoleZOrder(): void {
    this.zOrder = Math.round(this.y)
  }

  /** An animation has begun. */
  protected loadBoneComplete(): void {
    const time = this.animationTime()
    this._boneSprite.speed = time ? this._boneSprite.length / time : 1
  }

  protected animationToShow(): number {
    return this._voRole.animationId
  }

  protected followAnimation(): void {
    const role = this._voRole
    const animationId = this.animationToShow()
    if (!animationId || (animationId === this.animationId && !role.isInvalidAnimationId)) return
    this.animationId = animationId
    role.isInvalidAnimationId = false
    this._boneSprite.reset(animationId, this.begun, this.animationTime() ? PlayMode.once : PlayMode.endless)
  }

  private readonly begun = (): void => this.loadBoneComplete()
}
