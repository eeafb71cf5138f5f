import { SendMatch } from '@/modules/protocol/match'
import { single } from '@/utils/single'
import { matchHooks } from '../matchHooks'

/** Asks for matches. Every result goes to the matching screen's control, whether the screen is open or not. */
export class ServiceMatchControl {
  static readonly getInstance = single(() => new ServiceMatchControl())

  requestMatch_fight(fightType: number, params: number[] = [], banPick = 0, arrayGroup = 0): void {
    SendMatch.__cs__p_match_fight({ fightType, params, banPick, arrayGroup })
    matchHooks.banPick.updateBanPickTableData(fightType, params)
  }

  requestMatch_cancel(): void {
    SendMatch.__cs__p_match_cancel({})
  }
}
