/*
 * Builds the hub's card for the brave trials and leads into their main panel, whose code is
 * imported on demand. The card is put together from the chapter store, the player's stamina, the
 * tasks and the due chapter prizes. `changes` names the events after which the first three may
 * read differently. Entry and the card share one condition, which the store answers.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { word } from '@/globals/word'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { ChapterControl } from '@/modules/chapterui/ChapterControl'
import { perRole } from '@/modules/gamestate/perRole'
import type { Changes } from '@/modules/home/changes'
import { MeControl } from '@/modules/me_data/MeControl'
import { fact } from '@/modules/playassemble/factIcons'
import type { ModeCard, StandingMode } from '@/modules/playassemble/modes'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { secondsToNextPower, usualPowerLimit } from '../power'
import { TRIAL_RULES } from '../trialRules'
import { VORoguelikeControl } from '../vos/VORoguelikeControl'

const openPanel = panelOnDemand(() => import('../RoguelikeMainControl'), 'RoguelikeMainControl')

/** The card of the brave trials in the hub. */
export class RoguelikeEntranceControl implements StandingMode {
  static readonly getInstance = single(() => perRole(() => new RoguelikeEntranceControl()))

  private readonly store = VORoguelikeControl.getInstance()
  /** Home leads back into the mode. */
  isAutoOpen = false

  get changes(): Changes {
    return [
      [this.store, 'TRIALS_CHANGE'],
      [MeControl.getInstance(), 'RESORCE_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
    ]
  }

  isOpen(): boolean {
    return this.store.checkEnterCondition
  }

  /**
   * The clock is there only at zero stamina: 0 of 10 gives a countdown, 3 of 10 just the fact
   * "3/10". `deadline` is handed over as a function, so the seconds are worked out when it is
   * called.
   */
  card(): ModeCard {
    const { current, checkRedPoint, hasTaskPrize } = this.store
    const power = MeControl.getInstance().voRole.roguelikePower
    return {
      title: word('trial_name'),
      picture: `__dynamics/mode_card_trial_${current?.id}.png`,
      hours: current && word(current.tabledata.title),
      dates: word('UI_describe_146'),
      clock: power > 0 ? undefined : { deadline: secondsToNextPower, word: 'roguelike_power_cd_time' },
      facts: [fact('stamina', `${power}/${usualPowerLimit()}`)],
      redPoint: checkRedPoint || hasTaskPrize || ChapterControl.getInstance().duePrizes.length > 0,
    }
  }

  enter(): void {
    this.enterRoguelikePanel()
  }

  help(): void {
    openRules(TRIAL_RULES)
  }

  /**
   * Returns silently while the trials are closed, and then leaves `isAutoOpen` as it was.
   */
  enterRoguelikePanel(): void {
    if (!this.isOpen()) return
    this.isAutoOpen = false
    openPanel()
  }
}
