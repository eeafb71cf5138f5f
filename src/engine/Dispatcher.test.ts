/*
 * Checks the rules that `Dispatcher` keeps for its listeners: one entry for each pair of caller
 * and function, a fixed audience for an event under way, and exceptions that stop nobody else.
 * Listeners report through `say` into `heard`, which starts empty in each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { takeErrors } from '../../tests/errors'
import { Dispatcher } from './Dispatcher'

let source: Dispatcher
let heard: unknown[][]
const say = (...values: unknown[]): void => void heard.push(values)

beforeEach(() => {
  source = new Dispatcher()
  heard = []
})

test('a pair that listens again gets new arguments and keeps its place', () => {
  const [row, other] = [{}, {}]
  source.on('tap', row, say, ['row', 1])
  source.on('tap', other, say, ['other'])
  source.on('tap', row, say, ['row', 2])
  expect(source.event('tap', 'x')).toBe(true)
  expect(heard).toEqual([
    ['row', 2, 'x'],
    ['other', 'x'],
  ])
  source.off('tap', row, say)
  source.offAllCaller(other)
  expect(source.event('tap')).toBe(false)
})

test('who leaves during an event hears it no more, who joins hears the next one', () => {
  const caller = {}
  const leaving = (): void => say('leaving')
  source.once('tap', caller, () => {
    say('first')
    source.off('tap', caller, leaving)
    source.on('tap', caller, say, ['joined'])
    // The inner event goes to the new list: "stays", then "joined". Back in the outer one, the old
    // list still holds `leaving`, marked as off and passed over, and then "stays" hears it a
    // second time.
    source.event('tap')
  })
  source.on('tap', caller, leaving)
  source.on('tap', caller, () => say('stays'))
  source.event('tap')
  expect(heard.flat()).toEqual(['first', 'stays', 'joined', 'stays'])
})

test('an exception stays with its own listener', () => {
  source.on('tap', null, () => {
    throw new Error('broken')
  })
  source.on('tap', null, say, ['next'])
  source.event('tap')
  expect(heard).toEqual([['next']])
  expect(takeErrors()).toEqual([expect.stringContaining('broken')])
})
