import { settingText } from '@/modules/utils/setting'

const whole = (name: string): number => Number.parseInt(settingText(name), 10)
const real = (name: string): number => Number(settingText(name))

/** What tunes a battle. */
export class ConfigIntTableDataUtils {
  static readonly getBattleInitSPNum = () => whole('battle_sp_init')
  static readonly getBattleInitCritValue = () => real('battle_crit_init')
  /** Milliseconds between two monsters of a summon queue. */
  static readonly getBattleInitSummonInterval = () => whole('battle_summon_interval_init')
  static readonly getBattleNumberMonsterLimit = () => real('battle_monster_speed_limit')
  /** Milliseconds that the helper idles. */
  static readonly getBattleHelperInterval = () => real('battle_helper_interval_init')
  /** Seconds that the loading screen waits for the other side. */
  static readonly getBattleLoadingWaitTime = () => real('battle_loading_wait_init')
  static readonly getMonkeyKingKillValue = () => whole('monteyKing_kill_value')
}
