import { BoneSprite } from '@/modules/bone/BoneSprite'
import { BattleFrames } from './BattleFrames'

/** A skeleton that plays in the battle's time. */
export class BattleBone extends BoneSprite {
  override advance(delta: number): void {
    super.advance(delta * BattleFrames.getInstance().speed)
  }
}
