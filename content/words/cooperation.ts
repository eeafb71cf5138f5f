import { BOSS_EVERY } from '../coopWaves'
import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  waves: BOSS_EVERY,
  minutes: settings.createRoom_auto_close_time.value / 60,
  helperWait: settings.room_helper_wait_time.value,
  sweepWave: settings.cooperation_today_max_round.value,
} satisfies Numbers
