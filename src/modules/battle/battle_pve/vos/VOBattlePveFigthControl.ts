import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { later } from '../../base/later'
import { transport } from '../../base/seams/transport'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOPveReportControl } from '../../base/vos/VOPveReportControl'
import { PveTrophyControl } from '../trophy/PveTrophyControl'
import { trialHud } from './trialHud'

/** From a kill until its trophies count, in battle milliseconds. */
export const TROPHY_FLIGHT_MS = 1500

/** The run that is being fought: its clock, and its end. */
export class VOBattlePveFigthControl {
  static readonly getInstance = single(() => new VOBattlePveFigthControl())

  /** How often the pieces on offer can still be drawn anew. */
  refreshTimes = 0
  m_gameSecond = 0
  m_maxGameTime = 0
  private m_gameTimeMillisecond = 0

  reset(): void {
    this.m_gameSecond = this.m_gameTimeMillisecond = 0
    this.m_maxGameTime =
      VOPveControl.getInstance().m_voPveBattleEnterInfo.m_csvRoguelikeBattleData?.maxFightTime ?? 0
    this.resetRefreshData()
  }

  resetRefreshData(): void {
    this.refreshTimes = setting('rouguelike_equip_refresh_times')
  }

  refresh(elapsedMs: number): void {
    this.m_gameTimeMillisecond += elapsedMs
    const second = Math.floor(this.m_gameTimeMillisecond / 1000)
    if (second === Math.floor((this.m_gameTimeMillisecond - elapsedMs) / 1000)) return
    this.m_gameSecond = Math.min(second, this.m_maxGameTime)
    trialHud.showSecond(this.m_gameSecond)
    // Said every second until the server ends the fight: the line may be broken just now.
    if (second >= this.m_maxGameTime) this.requestRoguelikeEnd()
  }

  addSpAddByPosition(x: number, y: number, exp: number): void {
    trialHud.flyTrophies(x, y)
    later.call(TROPHY_FLIGHT_MS, () => PveTrophyControl.getInstance().addExp(exp))
  }

  fightGiveUp(): void {
    VOPveReportControl.getInstance().isGiveUp = true
    transport.requestFight_give_up(0)
  }

  requestRoguelikeEnd(): void {
    transport.requestRoguelikeEnd()
  }
}
