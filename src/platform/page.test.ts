/*
 * Checks the page's defaults, its int function, the refusal of foreign scripts and the tracking of
 * events. The tests share one global page, declared once below, so values set by one remain for
 * the next.
 */
import { expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { declarePage, loadLib } from './page'

// Has to come before declarePage, which fills in only names that are absent; isSound therefore
// stays false although the default is true.
tellPage({ __isSound: false, m_log_on_off: false })
declarePage('1.2.3')

test('what a host has said stays, and what nobody says is nothing', () => {
  const { isSound, getIsReleaseMode, getServerPlatformId, getServerJsonUrl, getRoomID } = PageGlobals
  expect([isSound(), getIsReleaseMode(), getServerPlatformId(), getServerJsonUrl(), getRoomID()]).toEqual([
    false,
    true,
    200,
    '',
    0,
  ])
})

test.each([
  ['12abc', 12],
  [' -7', -7],
  ['0x1f', 31],
  [2.9, 2],
  ['abc', Number.NaN],
])('int(%j) is %d', (value, whole) => {
  expect((globalThis as unknown as { int(value: unknown): number }).int(value)).toBe(whole)
})

// An undefined url means refusal. The address starting with "//" takes over https and fails only
// because it lies outside the content's folder, as "../uploads/a.js" does; plain http passes on
// the own machine alone.
test.each([
  ['https://game.example/play/index.html', '', 'lib/a.js', 'https://game.example/play/lib/a.js'],
  ['https://game.example/', 'https://cdn.example/v2/', 'a.js', 'https://cdn.example/v2/a.js'],
  ['http://localhost:8080/', '', 'a.js', 'http://localhost:8080/a.js'],
  ['http://game.example/', '', 'a.js', undefined],
  ['https://game.example/play/', '', '../uploads/a.js', undefined],
  ['https://game.example/', '', '//evil.example/a.js', undefined],
  ['https://game.example/', '', 'https://game.example.evil.example/a.js', undefined],
  ['https://game.example/', '', 'data:text/javascript,1', undefined],
])('on %s with the content at "%s", the script %s runs from %s', async (address, __cdn, path, url) => {
  // The spy outlives a row, so without mockClear calls[0] could belong to an earlier script.
  const run = vi.spyOn(browser, 'runScript').mockClear().mockResolvedValue(true)
  browser.address = address
  tellPage({ __cdn })
  expect(await loadLib(path)).toBe(!!url)
  expect(run.mock.calls[0]?.[0]).toBe(url)
})

test('attribution is tracked only when it is switched on, and only with tokens that the host has set', () => {
  const trackEvent = vi.fn()
  tellPage({ Adjust: { trackEvent }, __adjust: { events: { 1: 'first' } } })
  // Tracking is still off here, so this call must leave no event.
  callPage('__AdjustTrackWithoutPara', 1)
  tellPage({ __isAdjustEnable: 1 })
  // Number 3 has no token, which leaves one event, for number 1.
  for (const n of [1, 3]) callPage('__AdjustTrackWithoutPara', n)
  expect(trackEvent.mock.calls).toEqual([[{ eventToken: 'first' }]])
})
