import { SoundControl } from '@/common/sound/SoundControl'
import { tweens } from '@/engine/Tweens'
import { outOf, withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemPvpEndRank } from '@/guicode/viewuicode/game_pve'
import { RoleScoreGradeTableDataUtils, RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { EndSound } from './endScreen'

/** The banner has had its moment by then; before a rise the fanfare, too. */
const BEGINS_MS = { usual: 900, rise: 1600 }
const COUNTS_MS = 1100
const TICKS = 10
const LEAST_STREAK = 2

const stepOf = (score: number) => RoleScoreTableDataUtils.getRoleScoreDataByScore(score)

/** Counts the trophies from what they were to what they are; badge and bar follow. Only a rise is celebrated. */
export class RankCounter {
  private from = 0
  private to = 0
  private done = 0

  constructor(private readonly view: UI_ItemPvpEndRank) {}

  start(from: number, to: number, streak: number): void {
    const { view } = this
    this.stop()
    Object.assign(this, { from, to, done: 0 })
    view.c_change.page = to === from ? 'none' : to > from ? 'gain' : 'loss'
    view.m_txt_change.text = to > from ? `+${to - from}` : String(to - from)
    view.c_streak.pageIf('streak', streak >= LEAST_STREAK)
    view.m_txt_streak.text = word('pvpend_streak', streak)
    view.c_step.page = 'as before'
    this.show(from)
    const isRise = to > from && stepOf(to) !== stepOf(from)
    tweens.to(this, { share: 1 }, COUNTS_MS, 'quadOut', null, BEGINS_MS[isRise ? 'rise' : 'usual'])
  }

  stop(): void {
    tweens.clearAll(this)
  }

  /** How much of the change has been counted, 0 to 1. */
  get share(): number {
    return this.done
  }
  set share(share: number) {
    const [before, now] = [this.done, share].map(each => Math.round(this.from + (this.to - this.from) * each))
    const ticks = Math.floor(share * TICKS) > Math.floor(this.done * TICKS)
    this.done = share
    if (now !== before) this.show(now)
    if (now <= before) return
    const sounds = SoundControl.getInstance()
    if (stepOf(now) !== stepOf(before)) {
      this.view.c_step.page = 'risen'
      sounds.playSoundById(EndSound.rankUp)
    } else if (ticks) sounds.playSoundById(EndSound.count)
  }

  private show(score: number): void {
    const { view } = this
    const step = stepOf(score)
    const begins = step?.id ?? 0
    const next = RoleScoreTableDataUtils.getAllData().find(({ id }) => id > score)
    const grade = RoleScoreGradeTableDataUtils.getGradeTableDateByScore(score)
    view.m_txt_score.text = score
    view.m_loader_badge.url = step?.icon ?? ''
    view.m_txt_grade.text = word(grade?.name_word)
    const bar = view.m_progress_step
    // The highest step has no end, and its bar is full.
    bar.max = next ? next.id - begins : 1
    bar.value = next ? score - begins : 1
    bar.title = next ? outOf(score, next.id) : withCommas(score)
  }
}
