import { beforeAll, expect, test, vi } from 'vitest'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { TestTime } from '@/engine/node/TestTime'
import { ConfigIntTableData } from '@/staticdata/player'
import { WordTableData } from '@/staticdata/words'
import { rows } from '../../content/rows'
import { words } from '../../content/words'
import { useTables } from '../../tools/tables/fixture'
import { DateUtils } from './DateUtils'
import { NumberUtils } from './NumberUtils'
import { TimeUtils } from './TimeUtils'

process.env.TZ = 'Europe/Berlin'
const at = (text: string): number => new Date(text).getTime()
const serverTime = (text: string): void => ServerTimeControl.getInstance().updateLocalTime(at(text))
const page = globalThis as Record<string, unknown>

beforeAll(() => {
  new TestTime()
  const timeWords = Object.entries(words).filter(([wordKey]) => /^(timeUtils|outLine)_/.test(wordKey))
  useTables(
    rows(
      WordTableData,
      timeWords.map(([wordKey, { ch, en }]) => ({ wordKey, ch, en })),
    ),
    rows(ConfigIntTableData, [{ name: 'portal_pay_base', value: '17' }]),
  )
})

const DAY = 86400

test.each([
  ['formater3', 0, '0秒'],
  ['formater3', DAY + 300, '1天5分'],
  ['formater3', 3605, '1小时'],
  ['formater4', 3605, '1小时0分5秒'],
  ['formater4', DAY, '1天0小时0分0秒'],
  ['formater11', DAY + 3661, '1天1小时1分'],
  ['formater11', 59, '59秒'],
  ['formater15', 5, '0小时0分5秒'],
  ['formaterTwoUnit', 90000, '1天1小时'],
  ['formaterTwoUnit', DAY, '1天'],
  ['formaterTwoUnit', DAY + 300, '1天'],
  ['formaterTwoUnit', 3600, '1小时'],
  ['formaterTwoUnit', 60, '1分0秒'],
  ['formaterTwoUnit', 0, '0秒'],
  ['formaterTwoUnit', -5, '0秒'],
  ['formater9', 59, '刚刚'],
  ['formater9', 3600, '1小时前'],
  ['formater12', 3725, '0::01:02:051小时2分5秒'],
  ['formater10', 65, '01:05'],
  ['formater10', 90061, '25:01:01'],
  ['formater2', 3725.9, '01:02:05'],
] as const)('%s of %d is %s', (name, seconds, text) => {
  expect(TimeUtils[name](seconds)).toBe(text)
})

test('what is above the largest unit of a clock is counted in that one', () => {
  expect(TimeUtils.formater(3725, 'mm:ss')).toBe('62:05')
  expect(TimeUtils.formaterOneUnit(75, 'ss')).toBe('75')
  expect([TimeUtils.formater13(8 * DAY, 7), TimeUtils.formater13(7 * DAY, 7)]).toEqual(['很久以前', '7天前'])
})

test('abroad the units stand apart', () => {
  page.__isForeignGame = true
  expect([TimeUtils.formaterTwoUnit(90000), TimeUtils.formater11(90061)]).toEqual([
    '1天1小时 ',
    '1天 1小时 1分 ',
  ])
})

test('dates follow their patterns', () => {
  const time = at('2024-03-05T09:07:03')
  const texts = ['YYYY-MM-DD', 'hh:mm', 'M/D h:m:s', 'YYYY年MM月DD日 hh:mm'].map(pattern =>
    DateUtils.formater(time, pattern),
  )
  expect(texts).toEqual(['2024-03-05', '09:07', '3/5 9:7:3', '2024年03月05日 09:07'])
  expect(DateUtils.getHMSByUtc(time)).toBe('9:07:03')
  vi.spyOn(LanguageContorl.getInstance(), 'getLanguageWordKey').mockReturnValue('en')
  expect(
    [1, 2, 3, 7, 8, 9].map(n => DateUtils.formater(time, (DateUtils as any)[`DATE_FORMAT_${n}`])),
  ).toEqual(['5 Mar 2024 09:07', '5 Mar 09:07', '5 Mar 09:00', '5 Mar 2024', '5 Mar', '5 Mar'])
  vi.restoreAllMocks()
})

test('the calendar', () => {
  serverTime('2024-03-29T12:00:00')
  expect([0, 5, 6, 7].map(weekday => DateUtils.getFutureDayUtc(weekday))).toEqual(
    ['2024-03-31T00:00', '2024-03-29T00:00', '2024-03-30T00:00', '2024-03-31T00:00'].map(at),
  )
  // The clocks go forward in between.
  expect(DateUtils.getEndDayUTC(at('2024-03-29T23:00') / 1000, 3)).toBe(2.5 * DAY - 3600)
  expect(DateUtils.getEndDayUTC(at('2024-03-20T23:00') / 1000, 3)).toBe(0)
  expect([DateUtils.getXingqiDeltaDay(3, 0), DateUtils.getXingqiDeltaDay(0, 3)]).toEqual([4, 3])
  expect(
    [
      [1900, 2],
      [2023, 2],
      [2024, 4],
      [2024, 12],
    ].map(([y, m]) => DateUtils.getMaxDayNumByMonthAndYear(y, m)),
  ).toEqual([29, 28, 30, 31])
  expect(TimeUtils.getTimeByStrangeTime('5 11:30')).toBe(at('2024-04-05T11:30'))
  expect(TimeUtils.getTimeByStrangeTime('7 20:30')).toBe(at('2024-03-31T20:30'))
})

test('daily hours, also over midnight', () => {
  const closed = (hour: string): boolean[] => {
    serverTime(`2024-05-01T${hour}`)
    return [TimeUtils.getStatusIsClosed(10, 22), TimeUtils.getStatusIsClosed(20, 2)]
  }
  expect(['01:59', '02:00', '10:00', '20:00', '22:00'].map(closed)).toEqual([
    [true, false],
    [true, true],
    [false, true],
    [false, false],
    [true, false],
  ])
  expect([TimeUtils.getDistanceOpenTime(10), TimeUtils.getDistanceClosedTime(24)]).toEqual([
    12 * 3600,
    2 * 3600,
  ])
  const end = at('2024-05-03T00:00') / 1000
  expect([TimeUtils.getIsLastEnd(1, end), TimeUtils.getIsLastEnd(2, end)]).toEqual([false, true])
})

test('a clock before words leaves the days to the words', () => {
  expect(TimeUtils.formater12(90061, 'hh:mm:ss')).toBe('01:01:011天1小时1分')
})

test('days of the role count from the day of its creation', () => {
  TimeUtils.roleCreatTime = () => at('2024-05-01T18:00') / 1000
  serverTime('2024-05-02T12:00')
  expect(TimeUtils.getUTCCountByCreatTime(2)).toBe(at('2024-05-02T00:00') / 1000)
  expect([TimeUtils.getSurplusTimeByDay(1), TimeUtils.getSurplusTimeByDay(2)]).toEqual([-DAY / 2, DAY / 2])
})

test.each([
  [0.1, 0.2, 'add', 0.3],
  [0.01, 0.14, 'add', 0.15],
  [4.35, 4.34, 'subtract', 0.01],
  [0.2, 0.3, 'multiply', 0.06],
  [0.3, 0.1, 'divide', 3],
  [1e-7, 2, 'add', 2.0000001],
  [1, 2, 'power', 0],
] as const)('%d and %d, %s: %d', (a, b, operation, result) => {
  expect(NumberUtils.caculate(a, b, operation as 'add')).toBe(result)
})

test('numbers lose the zeros at the end of their fraction only', () => {
  expect(['1.500', '2.000', 10, 7, '2.50'].map(NumberUtils.removeZeroReg)).toEqual([
    '1.5',
    '2',
    '10',
    '7',
    '2.5',
  ])
  expect(NumberUtils.parseSecretMoney(6)).toBe(102)
})
