import { LanguageContorl } from '@/common/language/LanguageContorl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { dateAt, startOfDay } from './localDay'

const SUNDAY = 7
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** Dates and times of day as texts, and the calendar. Times are UTC milliseconds, shown as the server's clock has them. */
export class DateUtils {
  static readonly DATE_FORMAT_1 = 'YYYY年MM月DD日 hh:mm'
  static readonly DATE_FORMAT_2 = 'MM月DD日hh:mm'
  static readonly DATE_FORMAT_3 = 'MM月DD日hh时'
  static readonly DATE_FORMAT_4 = 'hh:mm:ss'
  static readonly DATE_FORMAT_5 = 'hh:mm'
  static readonly DATE_FORMAT_6 = 'YYYY-MM-DD'
  static readonly DATE_FORMAT_7 = 'YYYY年MM月DD日'
  static readonly DATE_FORMAT_8 = 'MM月DD日'
  static readonly DATE_FORMAT_9 = 'MM.DD'

  /** The pattern with the date put in. A letter that stands alone gives its number without a leading 0. */
  static formater(time: number, pattern = 'YYYY-MM-DD hh:mm:ss'): string {
    const date = dateAt(time)
    const parts = [
      ['MM', date.getMonth() + 1],
      ['DD', date.getDate()],
      ['hh', date.getHours()],
      ['mm', date.getMinutes()],
      ['ss', date.getSeconds()],
    ] as const
    let text = pattern.replace('YYYY', String(date.getFullYear()))
    for (const [token, value] of parts)
      text = text.includes(token)
        ? text.replace(token, String(value).padStart(2, '0'))
        : text.replace(token[0], String(value))
    return inLanguage(text)
  }

  static getDateByMilSecondStyle(time: number): string {
    return DateUtils.formater(time)
  }

  static getDateByMilSecondStyleByFormat(time: number, pattern: string): string {
    return DateUtils.formater(time, pattern)
  }

  static formaterAmOrPmByhours(time: number): 'AM' | 'PM' {
    return dateAt(time).getHours() < 13 ? 'AM' : 'PM'
  }

  /** A time of day, its hour without a leading 0. */
  static getHMSByUtc(time: number, pattern = 'hh:mm:ss'): string {
    return DateUtils.formater(time, pattern.replace('hh', 'h'))
  }

  /** Seconds until the midnight so many days after a time in UTC seconds; 0 once it has come. */
  static getEndDayUTC(seconds: number, days: number): number {
    return ServerTimeControl.getInstance().getLeftSecondByUTC(startOfDay(seconds * 1000, days) / 1000)
  }

  /** The midnight that begins the next such weekday, or today. 0 and 7 are Sunday, 1 is Monday. */
  static getFutureDayUtc(weekday: number): number {
    const now = ServerTimeControl.getInstance().serverUtcTime
    return startOfDay(now, (weekday - dateAt(now).getDay() + 7) % 7)
  }

  /** Days from one weekday to the next such other one. */
  static getXingqiDeltaDay(today: number, target: number): number {
    const [from, to] = [today || SUNDAY, target || SUNDAY]
    return to >= from ? to - from : 7 - from + to
  }

  /** `month` is 1 to 12. */
  static getMaxDayNumByMonthAndYear(year: number, month: number): number {
    if (month === 2) return year % 4 ? 28 : 29
    return [4, 6, 9, 11].includes(month) ? 30 : 31
  }
}

/** Patterns are written in Chinese. English names the month, so that nobody takes it for the day: "5 Mar 2024 09:07". */
function inLanguage(text: string): string {
  if (LanguageContorl.getInstance().getLanguageWordKey() === 'ch') return text
  return text
    .replace(/^(\d+)\.(\d+)$/, '$1月$2日')
    .replace(/(\d+年)?(\d+)月(\d+)日\s*/, (_, year = '', month, day) =>
      [Number(day), MONTHS[month - 1], year.replace('年', ' ')].join(' '),
    )
    .replace('时', ':00')
    .trimEnd()
}
