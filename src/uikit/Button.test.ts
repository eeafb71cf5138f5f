/*
 * Buttons are built from small fixture packages, put on the shared stage and worked through its
 * pointer, so hit testing, the button's own tap handling and the listeners run together. A view
 * has to be on the stage before it is tapped, and the x of a tap chooses the button.
 */
import { beforeEach, expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { assets } from './assets'
import type { Button } from './Button'
import { EventUI } from './EventUI'
import { child, fixture, fixturePackage } from './fixture'
import type { ButtonEntry } from './format'

/**
 * Button finds this controller by its name; page 0 is the released look and page 1 the pressed or
 * selected one.
 */
const LOOK = [{ name: 'button', pages: ['up', 'down'] }]
const id = fixturePackage(
  Object.fromEntries(
    (['common', 'check', 'radio'] as ButtonEntry['mode'][]).map(mode => [
      mode,
      {
        type: 'button',
        size: [50, 50],
        button: { mode, sound: `${mode}.mp3` },
        controllers: LOOK,
        children: [child('text', 'title', { style: { size: 20, color: '#000000' }, place: [0, 0, 50, 50] })],
      },
    ]),
  ),
)

/**
 * The name ends in x, so placed('radio', 50) is reached as view.m_radio50.
 */
const placed = (mode: string, x = 0, more = {}) =>
  child('component', `${mode}${x}`, { of: `ui://${id}${mode}`, place: [x, 0, 50, 50], ...more })

function tap(x: number): void {
  stage.pointer.forgetTap()
  stage.pointer.down(x, 5)
  stage.pointer.up(x, 5, 0, true)
}

// The stage outlives a test, and a view left on it would lie under the same coordinates as the
// next one.
beforeEach(() => stage.removeChildren())

test('a tap selects, then tells of the change, then clicks; code selects in silence', () => {
  const view = fixture({ children: [placed('check'), placed('radio', 50)] })
  stage.addChild(view.displayObject)
  const log: unknown[] = []
  for (const button of [view.m_check0, view.m_radio50] as Button[]) {
    button.on(EventUI.STATE_CHANGED, log, () => log.push(`${button.mode} ${button.selected}`))
    // Logging the page at click time shows that the selection and the look were already updated
    // when the click arrived.
    button.onClick(log, () => log.push(button.getController('button')!.selectedIndex))
    button.selected = true
    button.selected = false
  }
  // The second tap on the radio button leaves it selected, so no change is told and just the click
  // adds its 1.
  for (const x of [5, 5, 55, 55]) tap(x)
  expect(log).toEqual(['check true', 1, 'check false', 0, 'radio true', 1, 1])
})

test('the look and the selection follow each other; a plain button only looks pressed', () => {
  const view = fixture({ children: [placed('common'), placed('check', 50)] })
  stage.addChild(view.displayObject)
  const { m_common0: plain, m_check50: check } = view
  // A page set from outside reaches pageChanged and selects the button; a page the button sets
  // itself is ignored there, which keeps a pressed plain button unselected below.
  check.getController('button').selectedIndex = 1
  expect(check.selected).toBe(true)
  check.selected = false
  expect(check.getController('button').selectedIndex).toBe(0)
  stage.pointer.down(5, 5)
  expect([plain.getController('button').selectedIndex, plain.selected]).toEqual([1, false])
  stage.pointer.move(300, 300)
  expect(plain.getController('button').selectedIndex).toBe(0)
  // Releases the shared pointer, so that the next test does not start with it held down.
  stage.pointer.up(300, 300)
})

test('a button that is scaled while it is pressed has that scale afterwards', () => {
  const time = new TestTime()
  const press = fixturePackage({ Press: { type: 'button', button: { mode: 'common', press: 0.9 } } })
  const view = fixture({ children: [child('component', 'button', { of: `ui://${press}Press` })] })
  stage.addChild(view.displayObject)
  const { m_button: button } = view
  stage.pointer.down(5, 5)
  // The press tween lasts 60 ms, so after 40 the scale is set in the middle of it. The button
  // keeps its own scale apart from the squeeze: scaleX stays 2 while the display ends at 2 * 0.9 =
  // 1.8, and release brings it back to 2 with no shift.
  time.pass(40)
  button.scale(2)
  time.pass(100)
  expect([button.scaleX, button.displayObject.scaleX]).toEqual([2, 1.8])
  stage.pointer.up(5, 5)
  time.pass(100)
  expect([button.displayObject.scaleX, button.displayObject.x]).toEqual([2, 0])
})

test('tabs and pages drive each other', () => {
  const tabs = [0, 1].map(page => placed('radio', page * 50, { tab: { controller: 'tab', page } }))
  const view = fixture({ children: tabs, controllers: [{ name: 'tab', pages: ['a', 'b'] }] })
  stage.addChild(view.displayObject)
  const selected = (): boolean[] => [view.m_radio0.selected, view.m_radio50.selected]
  expect(selected()).toEqual([true, false])
  // The tap selects the second button, which opens its page 1; that page change in turn switches
  // the first button off.
  tap(55)
  expect([view.c_tab.selectedIndex, ...selected()]).toEqual([1, false, true])
  view.c_tab.selectedIndex = 0
  expect(selected()).toEqual([true, false])
})

test('the button is what events name, its inner workings survive dropped listeners, and it sounds once', () => {
  const sounds: string[] = []
  assets.provider = { ...assets.provider, playOneShotSound: url => sounds.push(url) }
  const row = fixturePackage({
    Row: { type: 'button', button: { mode: 'common', sound: 'row.mp3' }, children: [placed('check')] },
  })
  const view = fixture({
    children: [child('component', 'row', { of: `ui://${row}Row`, place: [0, 0, 100, 50] })],
  })
  stage.addChild(view.displayObject)
  const targets: string[] = []
  // The check button must still change afterwards, so its own tap handling cannot hang on
  // listeners that offAll removes.
  view.m_row.m_check0.offAll()
  view.onClick(null, (event: { target: { name: string } }) => targets.push(event.target.name))
  // x 5 lies on the check button inside the row, x 70 on the row alone. The first tap sounds just
  // once, as the row skips an event that has already sounded.
  tap(5)
  tap(70)
  expect(targets).toEqual(['check0', 'row'])
  expect(view.m_row.m_check0.selected).toBe(true)
  expect(sounds).toEqual(['resource/check.mp3', 'resource/row.mp3'])
})

test('a text over a button lets taps through until somebody listens to it', () => {
  const style = { size: 20, color: '#000000' }
  const view = fixture({
    children: [placed('common'), child('text', 'price', { style, place: [0, 0, 50, 50], text: ['1', '1'] })],
  })
  stage.addChild(view.displayObject)
  const targets: string[] = []
  view.onClick(null, (event: { target: { name: string } }) => targets.push(event.target.name))
  tap(5)
  // The handler does nothing; being registered is enough to make the text take the tap from the
  // button beneath.
  view.m_price.onClick(null, () => {})
  tap(5)
  expect(targets).toEqual(['common0', 'price'])
})

test('a rebound click has one handler, with its arguments first', () => {
  const view = fixture({ children: [placed('common')] })
  stage.addChild(view.displayObject)
  const heard: unknown[] = []
  const hear = (...values: unknown[]): void => void heard.push(values[0])
  view.m_common0.setClick(view, hear, ['old'])
  view.m_common0.onClick(view, hear, ['same pair'])
  // Another receiver with the same function still replaces both earlier handlers, so 'new' is
  // heard alone.
  view.m_common0.setClick(heard, hear, ['new'])
  tap(5)
  expect(heard).toEqual(['new'])
})
