import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { DateUtils } from './DateUtils'
import { DAY_SECONDS, dateAt, HOUR_SECONDS, onDay, startOfDay } from './localDay'

const MINUTE = 60
const UNITS = [
  { name: 'days', token: 'dd', seconds: DAY_SECONDS },
  { name: 'hours', token: 'hh', seconds: HOUR_SECONDS },
  { name: 'minutes', token: 'mm', seconds: MINUTE },
  { name: 'seconds', token: 'ss', seconds: 1 },
] as const
const HOURS = 1
const MINUTES = 2
const SECONDS = 3

/** Whether a unit is shown, by its place in `UNITS`, that of the largest unit there is, and its count. */
type Shown = (at: number, largest: number, count: number) => boolean

const downToSeconds: Shown = (at, largest) => at >= largest
const withoutSecondsOfDays: Shown = (at, largest) => at >= largest && (at < SECONDS || largest > 0)
const withCount = (text: string, token: string, count: number): string =>
  text.replace(token, String(count).padStart(token === 'dd' ? 1 : 2, '0'))
const server = (): ServerTimeControl => ServerTimeControl.getInstance()

/** Durations, in seconds, as texts; and the moments of the game's calendar. */
export class TimeUtils {
  /** When the player's role was created, in UTC seconds. The role's store puts its answer here. */
  static roleCreatTime = (): number => 0

  // --- in words: "1天2小时" ---

  /** Without units of which there is none; seconds only below an hour. */
  static formater3(seconds: number): string {
    return inWords(seconds, (at, largest, count) => (at < SECONDS ? count > 0 : largest >= MINUTES))
  }

  static formater4(seconds: number): string {
    return inWords(seconds, downToSeconds)
  }

  /** Without seconds from a day on. */
  static formater11(seconds: number): string {
    return inWords(seconds, withoutSecondsOfDays, isOverseas() ? () => ' ' : undefined)
  }

  /** Always hours, minutes and seconds. */
  static formater15(seconds: number): string {
    return inWords(seconds, (at, largest) => at >= Math.min(largest, HOURS))
  }

  /** The largest unit and the next one, as countdowns show it. */
  static formaterTwoUnit(seconds: number, isTextField = false): string {
    const twoUnits: Shown = (at, largest, count) =>
      at === largest || (at === largest + 1 && (count > 0 || at === SECONDS))
    if (isOverseas()) return inWords(seconds, twoUnits, at => (at >= HOURS ? ' ' : ''))
    return inWords(seconds, twoUnits, undefined, isTextField ? '_textfield' : '')
  }

  static formater6(seconds: number): string {
    return TimeUtils.formaterTwoUnit(seconds)
  }

  /** How long ago something was. */
  static formater9(seconds: number): string {
    const [days, hours, minutes] = split(seconds)
    if (days) return word('timeUtils_daysAgo', days)
    if (hours) return word('timeUtils_hoursAgo', hours)
    if (minutes) return word('timeUtils_minutesAgo', minutes)
    return word('timeUtils_just')
  }

  /** The same; after more than so many days just that it was long ago. */
  static formater13(seconds: number, maxDays: number): string {
    const isLong = split(seconds)[0] > maxDays
    return isLong ? word('outLine_Seven') : TimeUtils.formater9(seconds)
  }

  // --- as a clock: "01:02:05"; what is above the pattern's largest unit is counted in that one ---

  static formater(seconds: number, pattern: string): string {
    let text = pattern
    let left = Math.max(0, Math.floor(seconds))
    for (const { token, seconds: size } of UNITS) {
      if (!text.includes(token)) continue
      text = withCount(text, token, Math.floor(left / size))
      left %= size
    }
    return text
  }

  static formater2(seconds: number, pattern = 'hh:mm:ss'): string {
    return TimeUtils.formater(seconds, pattern)
  }

  /** In words without a pattern. */
  static formater8(seconds: number, pattern?: string): string {
    return pattern ? TimeUtils.formater(seconds, pattern) : TimeUtils.formaterTwoUnit(seconds)
  }

  /** Short enough for buttons and bars. */
  static formater10(seconds: number): string {
    return TimeUtils.formater(seconds, seconds < HOUR_SECONDS ? 'mm:ss' : 'hh:mm:ss')
  }

  /** As a clock and then in words. Here each unit stays below the next one, also where the pattern lacks that. */
  static formater12(seconds: number, pattern = 'dd::hh:mm:ss'): string {
    const counts = split(seconds)
    const asClock = UNITS.reduce((text, { token }, at) => withCount(text, token, counts[at]), pattern)
    return asClock + inWords(seconds, withoutSecondsOfDays)
  }

  /** The number alone, counted in one unit. */
  static formaterOneUnit(seconds: number, unit: 'dd' | 'hh' | 'mm' | 'ss'): string {
    return String(Math.floor(seconds / UNITS.find(({ token }) => token === unit)!.seconds))
  }

  // --- moments, in UTC seconds ---

  static formater14(time: number): string {
    return DateUtils.formater(time * 1000, DateUtils.DATE_FORMAT_8)
  }

  static getUTCDateText(time: number): string {
    return TimeUtils.formater14(time)
  }

  static formaterYYDDHHMM(time: number): string {
    return DateUtils.formater(time * 1000, DateUtils.DATE_FORMAT_2)
  }

  static getSecond(hour: number, minute: number, second: number): number {
    return hour * HOUR_SECONDS + minute * MINUTE + second
  }

  // --- daily hours, such as 10 to 22 or 20 to 2 ---

  /** Whether the server's clock is outside these hours. */
  static getStatusIsClosed(openHour: number, closeHour: number): boolean {
    const hour = server().getHours()
    return openHour <= closeHour ? hour < openHour || hour >= closeHour : hour < openHour && hour >= closeHour
  }

  /** Seconds until the hours next begin. */
  static getDistanceOpenTime(openHour: number, _closeHour?: number): number {
    return server().getNextTimePassSec(openHour, 0)
  }

  static getDistanceClosedTime(closeHour: number): number {
    return server().getNextTimePassSec(closeHour, 0)
  }

  /** Whether an event that ends at `end` has come to its last days, on which the hours no longer begin. */
  static getIsLastEnd(lastDays: number, end: number): boolean {
    return server().getLeftSecondByUTC(end) <= lastDays * DAY_SECONDS
  }

  /** The next moment, in UTC milliseconds, of a time of the week: "7 20:30" is Sunday, half past eight in the evening. */
  static getTimeByStrangeTime(time: string): number {
    const [weekday, hour, minute] = time.split(/\D+/).map(Number)
    const now = server().serverUtcTime
    const days = (weekday + 7 - dateAt(now).getDay()) % 7
    const next = onDay(now, days, hour, minute)
    return next > now ? next : onDay(now, days + 7, hour, minute)
  }

  // --- days of the role, of which the first is the day of its creation ---

  /** Seconds until so many days are over; negative after that. */
  static getSurplusTimeByDay(days: number): number {
    return (startOfDay(TimeUtils.roleCreatTime() * 1000, days) - server().serverUtcTime) / 1000
  }

  /** When this day begins, in UTC seconds. */
  static getUTCCountByCreatTime(day: number): number {
    return startOfDay(TimeUtils.roleCreatTime() * 1000, day - 1) / 1000
  }

  static getIsShowByOpenServerDay(days: number): boolean {
    const now = server().serverUtcTime
    return !days || startOfDay(now, days) <= now
  }

  /** `time` is in UTC seconds. */
  static isZeroCreatRoleActivity(time = 0): boolean {
    const now = server().serverUtcTime / 1000 + 1
    if (time > now) return false
    const [nowDate, date] = [dateAt(now * 1000), dateAt(time * 1000)]
    return nowDate.getHours() < 23 || date.getHours() < 1 || nowDate.getMinutes() >= 58
  }
}

function split(seconds: number): number[] {
  const whole = Math.max(0, Math.floor(seconds))
  return UNITS.map((unit, at) => Math.floor((at ? whole % UNITS[at - 1].seconds : whole) / unit.seconds))
}

function inWords(
  seconds: number,
  isShown: Shown,
  gap?: (at: number) => string,
  kind: '' | '_textfield' = '',
): string {
  const counts = split(seconds)
  const first = counts.findIndex(count => count > 0)
  const largest = first < 0 ? SECONDS : first
  const text = counts
    .map((count, at) =>
      isShown(at, largest, count)
        ? word(`timeUtils_${UNITS[at].name}${kind}`, count) + (gap?.(at) ?? '')
        : '',
    )
    .join('')
  // Words of a language that writes its units apart end with a space, which may meet the gap.
  return gap ? text.replaceAll('  ', ' ') : text.trimEnd()
}
