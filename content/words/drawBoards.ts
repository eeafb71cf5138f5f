import { elfShop } from '../elfShop'
import { LUCKY_STAR, STARS_PER_BOX } from '../events/luckyStar'
import ocean from '../events/oceanAdventure'
import train from '../events/train'
import turntable from '../events/turntable'
import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  wins: elfShop.perWin!.times,
  boxStars: STARS_PER_BOX[LUCKY_STAR],
  trainWins: train[0].perWin!.times,
  oceanWins: ocean[0].perWin.times,
  wheelWins: turntable[0].perWin.times,
  mailDays: settings.role_mail_max_day.value,
} satisfies Numbers
