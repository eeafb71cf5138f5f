import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { PTCL_T_Role_TotalWatchADBox } from '@/modules/protocol/adbox'
import { all } from '@/modules/utils/shapes'
import { TotalWatchADBoxTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'

/** The box that today's videos earn. */
export class VoADBoxControl extends Dispatcher<'adbox_change'> {
  static readonly getInstance = single(() => new VoADBoxControl())

  private readonly role = perRole(() => ({ box: new PTCL_T_Role_TotalWatchADBox() }))

  set adBoxData(box: PTCL_T_Role_TotalWatchADBox) {
    this.role.box = box
    this.event('adbox_change')
  }

  get voADBoxData(): Readonly<PTCL_T_Role_TotalWatchADBox> {
    return this.role.box
  }

  /** The days of the running cycle. */
  getADBoxReward(): TotalWatchADBoxTableData[] {
    return all(TotalWatchADBoxTableData).filter(row => row.index === this.role.box.watchADIndex)
  }

  get progress(): { value: number; max: number } {
    const { watchADDay, watchADNum } = this.role.box
    return { value: watchADNum, max: this.getADBoxReward().find(row => row.day === watchADDay)?.time ?? 0 }
  }

  /** Today's box can be taken. */
  getRedPointState(): boolean {
    const { value, max } = this.progress
    return max > 0 && value >= max && !this.role.box.isReceive
  }
}
