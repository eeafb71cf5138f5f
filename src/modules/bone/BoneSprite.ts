import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { BoneBase } from './BoneBase'
import { BoneType } from './BoneLoadControl'

/** A skeleton animation of the battle, whose skeletons are dropped with it. */
export class BoneSprite extends BoneBase {
  static override readonly pool = new ObjectPoolItemUtils(BoneSprite)

  protected override readonly boneType = BoneType.battle
  /** Small as it is, nobody sees more of its poses; its way over the field is drawn in every frame. */
  protected override readonly posesPerSecond = 30
}
