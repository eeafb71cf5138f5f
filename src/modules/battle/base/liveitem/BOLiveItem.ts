import type { ForEach } from '@/utils/ForEach'
import { AbsBORole, type State } from '../AbsBORole'
import { LiveItemState } from '../kinds'
import type { VORoleLiveItem } from '../vos/VORoleLiveItem'
import { StateLiveItemIdle } from './state/StateLiveItemIdle'
import { StateLiveItemTouched } from './state/StateLiveItemTouched'

/** The `type` of rows whose items ignore taps. */
const DEAF = 1

/** A decoration that rests or answers a tap. It takes neither damage nor buffs. */
export class BOLiveItem extends AbsBORole<VORoleLiveItem> {
  protected readonly states: ForEach<typeof LiveItemState, State> = {
    [LiveItemState.idle]: new StateLiveItemIdle(this),
    [LiveItemState.touched]: new StateLiveItemTouched(this),
  }

  get canBeTouched(): boolean {
    return this.voRole.csvLiveItemData.type !== DEAF && this.stateType !== LiveItemState.touched
  }
}
