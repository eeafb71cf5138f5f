import { clock } from '@/engine/clock'
import { LogUtils } from './LogUtils'

/** Chance that no other machine has to repeat. Battles that two machines compute draw from seeds instead. */
export class RandomUtils {
  /** A whole number from min to max, both included. */
  static randomMinMaxInt(min: number, max: number): number {
    return draw(min, max, Math.floor(clock.random() * 10000))
  }

  /** A number from min up to, not including, max + 1. */
  static randomMinMaxNumber(min: number, max: number): number {
    return draw(min, max, clock.random() * 10000)
  }

  /** Whether a chance of so many percent comes true. */
  static getRandomResultHundred(percent: number): boolean {
    return percent >= RandomUtils.randomMinMaxInt(1, 100)
  }
}

function draw(min: number, max: number, random: number): number {
  if (min <= max) return (random % (max + 1 - min)) + min
  LogUtils.error('randomMinMax Error')
  return 0
}
