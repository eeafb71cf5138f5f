import { deflateSync } from 'fflate'
import { beforeAll, expect, test } from 'vitest'
import { packFiles } from '@/common/configs/packFiles'
import { XMLControl } from '@/common/configs/XMLControl'
import { packEntries } from '../../../tools/tables/pack'
import { VibrateControl } from './VibrateControl'

const shakes = VibrateControl.getInstance()

beforeAll(() => {
  // Half as far after 40 ms.
  const entry = { 3: { interval: 10, scales: 0.5, xMove: 8, yMove: 4 } }
  packFiles.get = () => deflateSync(packEntries({ 'vibrate.xml': entry }))
  XMLControl.getInstance().parse()
})

const rounded = (value: number): number => Math.round(value * 1000) / 1000
const board = () => ({ vibrateX: 5, vibrateY: 6 })
/** Where the board stands after each of some ticks, from its home. */
const ticks = (target: ReturnType<typeof board>, ...deltas: number[]) =>
  deltas.map(delta => {
    shakes.refresh(delta)
    return [target.vibrateX - 5, target.vibrateY - 6].map(rounded)
  })

test('a shake swings right, up, down and left, ever less, and ends at home', () => {
  const target = board()
  shakes.addVibrate(target, 1)
  expect(target.vibrateX - 5).toBeCloseTo(8 * 0.5 ** (33 / 40))
  expect(ticks(target, 7, 40, 0, 19, 1, 50)).toEqual([
    [0, -2],
    [0, 1],
    [-2, 0],
    [rounded(8 * 0.5 ** (99 / 40)), 0],
    [0, 0],
    [0, 0],
  ])
})

test('every cycle waits first, where the one before has left the target', () => {
  const target = board()
  shakes.addVibrate(target, 2, 50)
  expect(ticks(target, 7, 10, 100, 40, 10, 100)).toEqual([
    [0, 0],
    [8, 0],
    [0, rounded(-4 * 0.5 ** 2.5)],
    [0, rounded(-4 * 0.5 ** 2.5)],
    [0, 4],
    [0, 0],
  ])
})

test('a new shake begins at home; one without a configuration changes nothing', () => {
  const target = board()
  shakes.addVibrate(target, 5)
  shakes.addVibrate(target, 5)
  ticks(target, 7)
  shakes.addVibrate(target, 5, 0, 0)
  shakes.addVibrate(target, 5, 0, 99)
  expect(ticks(target, 0)).toEqual([[0, 2]])
  shakes.removeVibrate(target)
  expect(ticks(target, 1000)).toEqual([[0, 2]])
})
