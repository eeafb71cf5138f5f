import { clock } from '@/engine/clock'

const BOUNDS_MS = [1, 999] as const

/** How long the way to the fight server takes: half the time until an echo comes. */
export class NetDelay {
  private readonly averageNetDelayVec: number[] = []
  private readonly curFrameNetDelayObj = new Map<number, number>()

  sent(frameKey: number): void {
    this.curFrameNetDelayObj.set(frameKey, clock.now())
  }

  echoed(frameKey: number): void {
    const sentAt = this.curFrameNetDelayObj.get(frameKey)
    this.curFrameNetDelayObj.delete(frameKey)
    if (sentAt !== undefined) this.averageNetDelayVec.push((clock.now() - sentAt) / 2)
  }

  /** Of all samples, which are then forgotten. Nothing without one. */
  takeAverage(): number | undefined {
    const samples = this.averageNetDelayVec.splice(0)
    this.curFrameNetDelayObj.clear()
    if (!samples.length) return undefined
    const mean = samples.reduce((sum, sample) => sum + sample) / samples.length
    return Math.min(Math.max(mean, BOUNDS_MS[0]), BOUNDS_MS[1])
  }
}
