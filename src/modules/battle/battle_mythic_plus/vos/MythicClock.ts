import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { mayDecide } from '../../base/actions/acting'
import { BattleLoop } from '../../base/BattleLoop'
import { CAMPS, Camp } from '../../base/kinds'
import { PveMythicPlusSkillControl } from '../../base/mythicPlusSkill/PveMythicPlusSkillControl'
import { PveActionControl } from '../../base/PveActionControl'
import { LIVES, TICK_MS } from '../../base/rules'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { mythicHud } from './mythicHud'
import { VOMythicPlusKeyTaskControl } from './VOMythicPlusKeyTaskControl'

/** The time of a mythic-plus battle, and its end. It counts ticks, which a restored battle gets back. */
export class MythicClock {
  static readonly getInstance = single(() => new MythicClock())

  private lastSecond = -1
  private isEnded = false

  get m_timeMax(): number {
    return setting('mythic_plus_time')
  }

  /** Without what monsters have taken off. */
  get m_mythicPlusDuration(): number {
    return Math.floor((BattleLoop.getInstance().ticks * TICK_MS) / 1000)
  }

  get secondsLeft(): number {
    const { mythicDeductTime } = VOPveControl.getInstance().m_playerInfoMe
    return Math.max(0, this.m_timeMax - this.m_mythicPlusDuration - mythicDeductTime)
  }

  reset(): void {
    this.lastSecond = -1
    this.isEnded = false
  }

  refresh(): void {
    if (this.lastSecond === this.m_mythicPlusDuration) return
    this.lastSecond = this.m_mythicPlusDuration
    mythicHud.updateTime()
    this.checkEnd()
    if (this.secondsLeft > 0) PveMythicPlusSkillControl.getInstance().releaseDue(this.lastSecond)
  }

  monsterPassDeductTime(): void {
    const seconds = setting('mythic_plus_monster_time')
    for (const camp of CAMPS) VOPveControl.getInstance().getPlayerInfoByCamp(camp).mythicDeductTime += seconds
    mythicHud.updateTime()
    mythicHud.timeDeducted(seconds)
    this.checkEnd()
  }

  /** Once, when the time is up or the tasks are done. Which of the two it was, the server reads from the report. */
  checkEnd(): void {
    if (this.isEnded || (this.secondsLeft > 0 && !VOMythicPlusKeyTaskControl.getInstance().isAllTasksOver()))
      return
    if (!mayDecide()) return
    this.isEnded = true
    PveActionControl.getInstance().playerBloodChange(Camp.own, LIVES, 0)
  }
}
