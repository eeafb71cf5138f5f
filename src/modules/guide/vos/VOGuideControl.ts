import { CSVGuideTableDataUtils } from '@/modules/utils/CSVGuideTableDataUtils'
import type { GuideLine } from '@/modules/utils/game'
import { VOGuide } from './VOGuide'

/** One line of guides, and the steps that are left of its current one. */
export class VOGuideControl implements GuideLine {
  private ids: readonly number[] = []
  private finishedIds = new Set<number>()
  private steps: VOGuide[] = []

  /** 1: the forced line, 0: the one of hints. */
  constructor(readonly m_type: number) {}

  getIds(ids: readonly number[]): void {
    this.ids = ids
  }

  getIsContain(id: number): boolean {
    return this.ids.includes(id)
  }

  getFirstGuideId(): number {
    return this.ids[0] ?? 0
  }

  /** The first unfinished one behind it; 0 at the end of the line. */
  getNextGuideId(id: number): number {
    if (!this.getIsContain(id)) return 0
    return this.ids.slice(this.ids.indexOf(id) + 1).find(next => !this.finishedIds.has(next)) ?? 0
  }

  /** The server stores one value, which names the guide that is under way: all before it are finished. */
  resetFinishedIds(record: number): void {
    this.finishedIds = new Set(this.ids.slice(0, Math.max(0, this.ids.indexOf(Math.floor(record / 100)))))
  }

  addToFinishedIds(id: number): void {
    this.finishedIds.add(id)
  }

  beginGuide(id: number): void {
    const rows = CSVGuideTableDataUtils.getGuideTableDatas(id) ?? []
    this.steps = rows.map(row => new VOGuide(row, row === rows.at(-1)))
  }

  /** The current step comes first. */
  getVOGuides(): readonly VOGuide[] {
    return this.steps
  }

  nextGuide(): void {
    this.steps.shift()
  }
}
