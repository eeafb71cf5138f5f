import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import {
  type PTCL_T_FightRecord_Battle,
  type PTCL_T_FightRecord_Cooperation,
  SendFightLog,
} from '@/modules/protocol/fightlog'
import { single } from '@/utils/single'

/** The player's last battles, as the server last told them; nothing until then. */
export class VOFightLogControl extends Dispatcher<'LOG_CHANGE'> {
  static readonly getInstance = single(() => new VOFightLogControl())

  private readonly role = perRole(() => ({
    fights: undefined as readonly PTCL_T_FightRecord_Battle[] | undefined,
    cooperations: undefined as readonly PTCL_T_FightRecord_Cooperation[] | undefined,
  }))

  get m_dataListFight() {
    return this.role.fights
  }

  get m_dataListCooperation() {
    return this.role.cooperations
  }

  requestLogFight(): void {
    SendFightLog.__cs__p_role_get_fight_record_battle({})
  }

  requestLogCooperation(): void {
    SendFightLog.__cs__p_role_get_fight_record_cooperation({})
  }

  receiveLogFight({ record }: { record: PTCL_T_FightRecord_Battle[] }): void {
    this.role.fights = record
    this.event('LOG_CHANGE')
  }

  receiveLogCooperation({ record }: { record: PTCL_T_FightRecord_Cooperation[] }): void {
    this.role.cooperations = record
    this.event('LOG_CHANGE')
  }
}
