import { word } from '@/globals/word'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

const today = () => MeControl.getInstance().voRole.information
const hasMedals = (): boolean => MeControl.getInstance().ThemeMedalNum > 0

/** The two daily limits of co-op matches: how many may be played, and how many of them are rewarded. */
export class VOMatchLimitControl {
  static readonly getInstance = single(() => new VOMatchLimitControl())

  /** Rewarded matches that the luxury month card adds while it is active. The card puts itself here. */
  cooperationGivePrizeNum = (): number => 0

  readonly m_cooperation_daily_max = setting('match_cooperation_day_max_num')
  readonly m_cooperation_daily_pirze_max = setting('match_cooperation_day_prize_num')

  /** What to say of the limit that is reached, or "". With `playOn`, the limit of rewards is put as a question. */
  checkCooperationDailyMax(showHint = false, playOn?: () => void, text = ''): string {
    if (today().cooperationDayNum >= this.m_cooperation_daily_max) {
      if (showHint) hint('match_cooperation_day_max')
      return word('match_cooperation_day_max')
    }
    if (!this.chekckIsMaxPrize()) return ''
    const said = text || this.whatStillComes
    if (playOn) ask(said, 'playOn', playOn)
    return said
  }

  showCooperationDailyMaxTip(text = ''): boolean {
    return !!this.checkCooperationDailyMax(true, undefined, text)
  }

  /** After all rewards of the day. Theme medals run out too, for a time. */
  get whatStillComes(): string {
    if (today().cooperationDayNum >= this.m_cooperation_daily_max) return word('match_cooperation_day_max')
    return word(hasMedals() ? 'coor_prizeLimit' : 'coop_only_chests')
  }

  /** The same for the event's battles, which drop no chests. A new best wave brings its prize on any day. */
  get whatStillComesInEvent(): string {
    return word(hasMedals() ? 'coop_event_medals_left' : 'coop_event_waves_left')
  }

  /** The next match would bring no reward. */
  chekckIsMaxPrize(): boolean {
    return (
      today().cooperationDayRewardNum >= this.m_cooperation_daily_pirze_max + this.cooperationGivePrizeNum()
    )
  }

  /** The last one has brought none. */
  checkCooperationIsMaxPrize(): boolean {
    const { cooperationDayNum, weekCardAddCooperationExtraNum } = today()
    return cooperationDayNum > this.m_cooperation_daily_pirze_max + weekCardAddCooperationExtraNum
  }
}
