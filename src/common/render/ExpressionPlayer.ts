import { SoundControl } from '@/common/sound/SoundControl'
import type { ItemExpressionTableData } from '@/staticdata/fashion'
import type { UIObject } from '@/uikit/UIObject'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { AnimationSprite } from './AnimationSprite'
import type { IOnAnimationComplete } from './IOnAnimationComplete'

/** Plays expressions over cells, each once and one at a time. */
export class ExpressionPlayer implements IOnAnimationComplete {
  static readonly getInstance = single(() => new ExpressionPlayer())

  private readonly playing = new Map<AnimationSprite, number>()

  isPlaying(expressionId: number): boolean {
    return [...this.playing.values()].includes(expressionId)
  }

  /** Plays an expression in the middle of a cell, with its sound. While it plays anywhere, nothing happens. */
  playAnimationSprite(cell: UIObject, { id, animationId, soundId }: Readonly<ItemExpressionTableData>): void {
    if (this.isPlaying(id)) return
    const animation = AnimationSprite.pool.getObj().reset(animationId).loop(1)
    animation.addOnAnimationComplete(this)
    this.playing.set(animation, id)
    cell.displayObject.addChild(animation).pos(cell.width / 2, cell.height / 2)
    TweenControl.getInstance().addTween(animation)
    SoundControl.getInstance().playSoundById(soundId)
  }

  onAnimationComplete(animation: AnimationSprite): void {
    this.playing.delete(animation)
    TweenControl.getInstance().removeTween(animation)
    AnimationSprite.pool.putObj(animation)
  }
}
