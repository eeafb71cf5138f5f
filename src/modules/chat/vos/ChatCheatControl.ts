/*
 * Remembers the texts a player has sent lately and judges whether a new one repeats them too
 * often. The caller first asks `checkIsCheatContent` and then adds the text, or it would count as
 * a repeat of itself. Too many repeats begin a stop, during which further texts are judged as
 * flooding without being compared.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { clock } from '@/engine/clock'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { all } from '@/modules/utils/shapes'
import { ChatCheatTableData, ChatCheatTimeTableData } from '@/staticdata/player'
import { single } from '@/utils/single'

/** So many seconds a line is remembered. */
const TIME_RANGE = 1200
const LIKENESS = 0.75
const NO_LIMIT = 999_999
/** Texts as short as "ok" may be said again and again. */
const SHORT = 2

/** Judges whether the player floods the chat. Such lines are shown to their sender alone, who is not told so. */
export class ChatCheatControl {
  static readonly getInstance = single(() => perRole(() => new ChatCheatControl()))

  private textList: { readonly content: string; readonly timestamp: number }[] = []
  private isStoping = false
  private stopTime = 0
  private stopCount = 0

  checkIsCheatContent(text: string): boolean {
    if (this.isStoping) {
      this.isStoping = serverSeconds() - this.stopTime <= this.getStopTalkTime()
      // The text that ends a stop passes uncompared, and the old ones are dropped so that they
      // can't start the next stop at once.
      if (!this.isStoping) this.textList = []
    } else if (this.repeatTimes(text) > this.maxRepeatTimes) {
      this.isStoping = true
      this.stopTime = serverSeconds()
      this.stopCount++
    }
    return this.isStoping
  }

  addContentToList(content: string): void {
    this.textList.push({ content, timestamp: serverSeconds() })
  }

  /**
   * The length goes by how many stops there have been; a count without a row of its own takes the
   * last row.
   */
  private getStopTalkTime(): number {
    const rows = all(ChatCheatTimeTableData)
    return (rows.find(({ count }) => count === this.stopCount) ?? rows.at(-1))?.time ?? 0
  }

  private get maxRepeatTimes(): number {
    const { level } = MeControl.getInstance().voRole
    const rows = all(ChatCheatTableData)
    // Needs rows in rising order of level: with rows for 1, 10 and 20, a player of level 15 gets
    // that of 10.
    return rows.findLast(row => row.level <= level)?.maxRepeatTimes ?? NO_LIMIT
  }

  /**
   * Each remembered text is compared with one random third of the new one, so the same text may
   * give different counts.
   */
  private repeatTimes(text: string): number {
    this.textList = this.textList.filter(({ timestamp }) => serverSeconds() - timestamp < TIME_RANGE)
    if (text.length <= SHORT) return 0
    const pieces = thirdsOf(text)
    return this.textList.filter(({ content }) => {
      const chance = clock.random()
      const drawn = pieces[chance > 0.66 ? 0 : chance > 0.33 ? 1 : 2]
      return thirdsOf(content).some(piece => isRepeat(drawn, piece))
    }).length
  }
}

function thirdsOf(text: string): string[] {
  // Rounded down, yet no sign is lost: 8 signs are cut at 0, 2, 5 and 8.
  const cut = (thirds: number): number => Math.floor((text.length * thirds) / 3)
  return [0, 1, 2].map(at => text.slice(cut(at), cut(at + 1)))
}

/** They have most of their signs in common, in any order. */
function isRepeat(one: string, other: string): boolean {
  if (!one || !other) return false
  const unused = other.split('')
  for (const sign of one.split('')) if (unused.includes(sign)) unused.splice(unused.indexOf(sign), 1)
  // Each sign counts once. "abcd" and "abce" share 3, which reaches 0.75 * 4; "aab" and "abb"
  // share 2, less than 2.25.
  return other.length - unused.length >= LIKENESS * Math.max(one.length, other.length)
}
