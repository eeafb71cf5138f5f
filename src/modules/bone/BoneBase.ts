import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { type Done, tell } from '@/engine/Callback'
import type { Skeleton } from '@/engine/Skeleton'
import { SkeletonPlayer } from '@/engine/SkeletonPlayer'
import { timer } from '@/engine/Timer'
import { CSVBoneTableData } from '@/staticdata/looks'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { BoneLoadControl, BoneType } from './BoneLoadControl'
import { boneAddress } from './boneAddress'

/** How long an animation goes on. */
export const PlayMode = {
  endless: -1,
  /** Once if somebody listens to "stopped", otherwise endlessly. */
  asHeard: 0,
  once: 1,
} as const

/**
 * Shows a skeleton animation by its id. Fires "stopped" when a play ends, also one that could not begin, so that
 * nobody waits for an animation that isn't there.
 */
export class BoneBase extends SkeletonPlayer implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(BoneBase)

  /** The animation that was last asked for; 0 if there is none, or it couldn't be had. */
  animationId = 0

  protected readonly boneType: number = BoneType.ui
  /** Counts what was asked for: an answer that comes after another wish is ignored. */
  private wishes = 0

  /** Takes a bone off the screen and gives it back to its pool. */
  static removeBone(bone: BoneBase | undefined | null): void {
    if (bone) (bone.constructor as typeof BoneBase).pool.putObj(bone)
  }

  /** Starts an animation. `ready` runs when it has begun, unless something else was asked for meanwhile. */
  reset(animationId: number, ready?: Done | null, playMode: number = PlayMode.asHeard): this {
    const wish = this.forget()
    this.animationId = animationId
    const address = CSVBoneTableData.getData(animationId)?.skUrl
    const skeletons = BoneLoadControl.getInstance()
    const templet = address && skeletons.getTempletByUrl(address)
    if (!address || templet) {
      this.begin(address, templet || undefined, ready, playMode)
      return this
    }
    this.pause()
    const begin = (): void => {
      if (wish === this.wishes) this.begin(address, skeletons.getTempletByUrl(address), ready, playMode)
    }
    skeletons.loadBone(address, begin, this.boneType)
    return this
  }

  paused(): void {
    this.pause()
  }

  resetToPool(): void {
    this.forget()
    restoreSprite(this)
    this.templet = undefined
    this.animationId = 0
    this.speed = 1
  }

  override destroy(withChildren = true): void {
    this.forget()
    super.destroy(withChildren)
  }

  private begin(
    address: string | undefined,
    templet: Skeleton | undefined,
    ready: Done | undefined | null,
    playMode: number,
  ): void {
    if (!templet) {
      this.pause()
      LogUtils.error(`没有骨骼动画：${this.animationId}`)
      this.animationId = 0
      if (playMode !== PlayMode.endless) timer.once(0, this, this.event, ['stopped'])
      return
    }
    if (templet !== this.templet) this.templet = templet
    const { animation, left } = boneAddress(address!)
    this.mirrored = left
    this.play(animation, playMode === PlayMode.asHeard ? undefined : playMode === PlayMode.endless)
    tell('skeleton', ready)
  }

  /** Drops what is under way. */
  private forget(): number {
    timer.clear(this, this.event)
    return ++this.wishes
  }
}
