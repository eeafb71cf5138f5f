import { RecieveFightLog } from '@/modules/protocol/fightlog'
import { VOFightLogControl } from './vos/VOFightLogControl'

export function plugIn(): void {
  const store = VOFightLogControl.getInstance()
  RecieveFightLog.handle({
    __sc__p_role_get_fight_record_battle: reply => store.receiveLogFight(reply),
    __sc__p_role_get_fight_record_cooperation: reply => store.receiveLogCooperation(reply),
  })
}
