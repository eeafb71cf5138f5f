import { AbsState } from '../../AbsState'
import { LiveItemState } from '../../kinds'
import { PveHitEffectControl } from '../../PveHitEffectControl'
import { DURATION } from '../../rules'
import { VOPveControl } from '../../vos/VOPveControl'
import type { BOLiveItem } from '../BOLiveItem'

/** It has been tapped: once a wave it gives what its row lists. It takes no other tap until it rests again. */
export class StateLiveItemTouched extends AbsState<BOLiveItem> {
  private left = 0

  override enter(): void {
    const item = this.voRole
    const { touchBoneID, boneID, hitEffectVec } = item.csvLiveItemData
    this.left = DURATION.liveItemTouched
    item.animationId = touchBoneID || boneID
    if (hitEffectVec.length && VOPveControl.getInstance().m_playerInfoMe.takeGift())
      PveHitEffectControl.hitEffect(hitEffectVec, item.x, item.y)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.switchState(LiveItemState.idle)
  }
}
