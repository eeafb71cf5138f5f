import { settingHooks } from '@/modules/game_setting/settingHooks'
import { RecieveFightLog } from '@/modules/protocol/fightlog'
import { openFightLog } from './fightLogWays'
import { VOFightLogControl } from './vos/VOFightLogControl'

export function plugIn(): void {
  const store = VOFightLogControl.getInstance()
  settingHooks.openFightLog = openFightLog
  RecieveFightLog.handle({
    __sc__p_role_get_fight_record_battle: reply => store.receiveLogFight(reply),
    __sc__p_role_get_fight_record_cooperation: reply => store.receiveLogCooperation(reply),
  })
}
