import { AbsState } from '../../AbsState'
import type { BOLiveItem } from '../BOLiveItem'

export class StateLiveItemIdle extends AbsState<BOLiveItem> {
  override enter(): void {
    this.voRole.animationId = this.voRole.csvLiveItemData.boneID
  }
}
