/*
 * Collects the finished matches of the automatic fight in memory and writes them to the log, one
 * line each, under a line with the total.
 */
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

/** One match of the automatic fight. */
export class VOAutoFight {
  name = ''
  scoreBefore = 0
  scoreMatchBefore = 0
  isWin = false
  isRobot = false
  otherName = ''
  robotHeros: string[] = []
  scoreAfter = 0
  scoreMatchAfter = 0
}

/** What the automatic fight has played since it was started. */
export class VOAutoFightControl {
  static readonly getInstance = single(() => new VOAutoFightControl())

  /**
   * Counted when a match is begun, while the list grows only at its balance. After three begun and
   * two finished matches it says 3 above two lines.
   */
  m_battleTimes = 0
  m_vectorAutoFightData: VOAutoFight[] = []

  reset(): void {
    this.m_battleTimes = 0
    this.m_vectorAutoFightData = []
  }

  addAutoFightItem(entry: VOAutoFight): void {
    this.m_vectorAutoFightData.push(entry)
  }

  printData(): void {
    LogUtils.info(`机器人 自动战斗次数：${this.m_battleTimes}`)
    for (const [index, entry] of this.m_vectorAutoFightData.entries()) this.printOneData(entry, index)
  }

  printOneData(entry: VOAutoFight, index: number): void {
    const fields = {
      id: entry.name,
      机器人: entry.isRobot ? '是' : '否',
      匹配前杯数: entry.scoreBefore,
      匹配前隐藏分: entry.scoreMatchBefore,
      对手id: entry.otherName,
      战斗结果: entry.isWin ? '胜' : '败',
      战斗后杯数: entry.scoreAfter,
      战斗后隐藏分: entry.scoreMatchAfter,
      机器人阵容: entry.robotHeros.join('-'),
    }
    // Gives the index, then each label and value joined by a colon, with spaces between: a first
    // entry begins `0 id:` and the name. Without robot heroes the last label has nothing after its
    // colon.
    LogUtils.info([index, ...Object.entries(fields).map(field => field.join(':'))].join(' '))
  }
}
