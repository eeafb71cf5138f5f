import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { Sprite } from '@/engine/Sprite'
import { PlayMode } from '@/modules/bone/BoneBase'
import { setting } from '@/modules/utils/setting'
import { CSVBoneTableData } from '@/staticdata/looks'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { ITick } from '../ITick'
import { VOPveControl } from '../vos/VOPveControl'
import { BattleBone } from './BattleBone'
import { BattleFrames } from './BattleFrames'

export const areEffectsWeakened = (): boolean => VOPveControl.getInstance().weakenTypeEffect === 1

/** There is no skeleton, or it is one that the player has chosen to do without. */
export const isLeftOut = (boneId: number): boolean =>
  !boneId || (areEffectsWeakened() && !!CSVBoneTableData.getData(boneId)?.isNotShow)

/**
 * A skeleton effect in the battle's time. One that plays once ends by itself, a looping one when its owner removes
 * it. Either then goes back to the pool: whoever keeps one forgets it in its end handler.
 */
export class BoneEffect extends Sprite implements ITick, IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(BoneEffect)
  private static readonly playing = new Set<BoneEffect>()

  boneId = 0

  private readonly _boneSprite = new BattleBone()
  private duration = 0
  private loop = false
  private m_Endhandler: ((effect: BoneEffect) => void) | undefined

  /** The battle is over: none stays for the next. */
  static dismissAll(): void {
    for (const effect of BoneEffect.playing) effect.dismiss()
  }

  resetEffect(boneId: number, loop = false, endHandler?: (effect: BoneEffect) => void): this {
    this.touchable = false
    this.loop = loop
    this.m_Endhandler = endHandler
    this.duration = setting('battle_bone_effect_max_time')
    this.addChild(this._boneSprite).on('stopped', this, this.remove)
    this.resetID(boneId)
    BoneEffect.playing.add(this)
    if (!loop) BattleFrames.getInstance().add(this)
    return this
  }

  /** Begins anew with another skeleton. */
  resetID(boneId: number): void {
    this.boneId = boneId
    this._boneSprite.reset(boneId, undefined, this.loop ? PlayMode.endless : PlayMode.once)
  }

  /** One that plays once has its turns, in case that its skeleton never ends. */
  refresh(elapsedMs: number): void {
    this.duration -= elapsedMs
    if (this.duration <= 0) this.remove()
  }

  /** Ends it, and tells its end handler. */
  remove(): void {
    const handler = this.m_Endhandler
    this.m_Endhandler = undefined
    handler?.(this)
    this.dismiss()
  }

  /** Ends it without a word. */
  dismiss(): void {
    if (BoneEffect.playing.delete(this)) BoneEffect.pool.putObj(this)
  }

  resetToPool(): void {
    BattleFrames.getInstance().remove(this)
    this._boneSprite.resetToPool()
    restoreSprite(this)
    this.m_Endhandler = undefined
  }
}
