import { DAY_SECONDS } from '../../src/utils/localDay'
import { MEDALS_PER_DEED } from '../guild'
import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  medals: MEDALS_PER_DEED,
  leaveMinutes: settings.sociaty_active_leave_time.value / 60,
  renameDays: settings.sociaty_modify_cd_time.value / DAY_SECONDS,
} satisfies Numbers
