import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { setting } from '@/modules/utils/setting'
import type { GraphHolder } from '@/uikit/GraphHolder'

export const emblemOf = (won: boolean): number => setting(won ? 'pve_end_win_boneID' : 'pve_end_lost_boneID')

/** The animations of victory and defeat that a screen shows. They are borrowed: `clear` when it closes. */
export class ResultEmblems {
  private readonly bones: BoneBase[] = []

  show(holder: GraphHolder, won: boolean): void {
    this.play(holder, emblemOf(won))
  }

  play(holder: GraphHolder, skeleton: number, playMode: number = PlayMode.asHeard): void {
    const bone = BoneBase.pool.getObj().reset(skeleton, null, playMode)
    this.bones.push(bone)
    holder.setDisplay(bone)
  }

  clear(): void {
    for (const bone of this.bones.splice(0)) BoneBase.removeBone(bone)
  }
}
