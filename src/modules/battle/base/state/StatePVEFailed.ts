import { setting } from '@/modules/utils/setting'
import { outside } from '../seams/outside'
import { AbsStatePVE } from './AbsStatePVE'

/** Lost. The tutorial goes on after a while of real time: the battle's own stands still. */
export class StatePVEFailed extends AbsStatePVE {
  override enter(): void {
    outside.startGuideAfter(setting('pve_waittime'))
  }
}
