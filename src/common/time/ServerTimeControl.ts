import { clock } from '@/engine/clock'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { DAY_SECONDS, dateAt, HOUR_SECONDS, onDay, startOfDay } from '@/utils/localDay'
import { single } from '@/utils/single'

/**
 * The server's clock, by which everything is shown and decided. Its calendar is the server's, so that both begin a day at
 * one moment. The server's messages set it; in between it goes on with the device's clock.
 */
export class ServerTimeControl implements ITween {
  static readonly getInstance = single(() => new ServerTimeControl())

  /** What the server's clock is ahead of the device's. */
  private ahead = 0
  private lastDeviceTime = 0

  /** Sets the server's time, in UTC milliseconds. */
  updateLocalTime(milliseconds: number): void {
    this.lastDeviceTime = clock.date()
    this.ahead = milliseconds - this.lastDeviceTime
  }

  /** UTC milliseconds, exact at every reading. */
  get serverUtcTime(): number {
    return clock.date() + this.ahead
  }

  /** The server's time doesn't go back when the device's clock is set back. */
  refresh(): void {
    const now = clock.date()
    if (now < this.lastDeviceTime) this.ahead += this.lastDeviceTime - now
    this.lastDeviceTime = now
  }

  getYear(): number {
    return this.date.getFullYear()
  }

  /** 1 to 12. */
  getMonth(): number {
    return this.date.getMonth() + 1
  }

  /** The day of the month. */
  getData(): number {
    return this.date.getDate()
  }

  /** The calendar day of a moment in UTC milliseconds, now unless one is given, as one number: 20240229. */
  getDay(time = this.serverUtcTime): number {
    const date = dateAt(time)
    return date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate()
  }

  getHours(): number {
    return this.date.getHours()
  }

  getMinute(): number {
    return this.date.getMinutes()
  }

  getSecond(): number {
    return this.date.getSeconds()
  }

  /** Whole seconds until a time in UTC seconds; 0 only once it has come. */
  getLeftSecondByUTC(seconds: number): number {
    return Math.max(0, Math.ceil(seconds - this.serverUtcTime / 1000))
  }

  /** Seconds until a championship begins, which it does so long after the beginning of Monday. */
  getChampionShipLeftSecond(beginSeconds: number): number {
    const monday = startOfDay(this.serverUtcTime, -((this.date.getDay() + 6) % 7))
    return this.getLeftSecondByUTC(monday / 1000 + beginSeconds)
  }

  /** Seconds until the clock next shows this time of day. */
  getNextTimePassSec(hour: number, minute: number): number {
    const now = this.serverUtcTime
    const today = onDay(now, 0, hour, minute)
    return this.getLeftSecondByUTC((today > now ? today : onDay(now, 1, hour, minute)) / 1000)
  }

  /** Whole hours since a time in UTC seconds. */
  getPassHours(seconds: number): number {
    return Math.max(0, Math.floor((this.serverUtcTime / 1000 - seconds) / HOUR_SECONDS))
  }

  /** Hours until a time in UTC seconds, begun ones counted whole. */
  getEndTimePassHours(seconds: number): number {
    return Math.ceil(this.getLeftSecondByUTC(seconds) / HOUR_SECONDS)
  }

  /** Midnights since a time in UTC seconds. */
  getPassDaysByZero(seconds: number): number {
    const days = (startOfDay(this.serverUtcTime) - startOfDay(seconds * 1000)) / 1000 / DAY_SECONDS
    // A day of 23 or 25 hours counts as one.
    return Math.round(days)
  }

  /** Whether a day written as "20240229" lies before today. */
  compareDayIsAdd(day: string): boolean {
    return Number(day) < this.getDay()
  }

  private get date(): Date {
    return dateAt(this.serverUtcTime)
  }
}
