import { AbsBORole } from '../AbsBORole'
import { LiveItemState } from '../kinds'
import { PveWaveControl } from '../PveWaveControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORoleLiveItem } from '../vos/VORoleLiveItem'
import { StateLiveItemIdle } from './state/StateLiveItemIdle'
import { StateLiveItemTouched } from './state/StateLiveItemTouched'

/** The `type` of rows whose items ignore taps. */
const DEAF = 1

/** A decoration that rests or answers a tap. It takes neither damage nor buffs. */
export class BOLiveItem extends AbsBORole<VORoleLiveItem> {
  protected readonly states = {
    [LiveItemState.idle]: new StateLiveItemIdle(this),
    [LiveItemState.touched]: new StateLiveItemTouched(this),
  }

  /** The wave in which it gave last. Whether it has given before a reload nobody knows, so that wave is over. */
  private givenIn: number | undefined = VOPveControl.getInstance().setup.isReconnect ? undefined : -1

  /** Once a wave. */
  takeGift(): boolean {
    const wave = PveWaveControl.getInstance().getWave()
    const isDue = this.givenIn !== undefined && wave > this.givenIn
    this.givenIn = wave
    return isDue
  }

  get canBeTouched(): boolean {
    return this.voRole.csvLiveItemData.type !== DEAF && this.stateType !== LiveItemState.touched
  }
}
