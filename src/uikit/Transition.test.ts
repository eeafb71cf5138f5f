import { expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { stage } from '@/engine/Stage'
import { child, fixture } from './fixture'
import type { StepEntry } from './format'

const time = new TestTime()

const withSteps = (steps: StepEntry[], more = {}) =>
  fixture({ children: [child('graph', 'a')], transitions: [{ name: 'show', steps, ...more }] })

const SLIDE: StepEntry = { child: 0, property: 'move', at: 0, ms: 100, from: [-50, 0], to: [0, 0] }
const FADE: StepEntry = { child: 0, property: 'alpha', at: 100, ms: 100, from: [0], to: [1] }

test('plays off stage from the first frame to the exact last one, then tells; a new play drops the old word', () => {
  const view = withSteps([SLIDE, FADE])
  const { m_a: a, t_show: show } = view
  const told: string[] = []
  show.play(() => told.push('first'))
  expect([a.displayObject.x, a.x, a.alpha]).toEqual([-50, 0, 0])
  time.pass(50)
  expect([a.displayObject.x, a.alpha]).toEqual([-25, 0])
  show.play(() => told.push('second'))
  time.pass(199, 7)
  expect([told, show.playing]).toEqual([[], true])
  time.pass(1)
  expect([told, show.playing, a.displayObject.x, a.alpha]).toEqual([['second'], false, 0, 1])
})

test('delay in seconds, several rounds, endless ones that wait while nobody can see them, stop and rewind', () => {
  const view = withSteps([SLIDE])
  const { m_a: a, t_show: show } = view
  let done = 0
  show.play(() => done++, 2, 0.1)
  time.pass(299)
  expect(done).toBe(0)
  time.pass(1)
  expect(done).toBe(1)
  show.play(() => done++, -1)
  time.pass(1050)
  expect(a.displayObject.x).toBe(-50)
  stage.addChild(view.displayObject)
  time.pass(1050)
  expect(done).toBe(1)
  expect(a.displayObject.x).toBeGreaterThan(-50)
  for (const visible of [false, true]) {
    view.visible = visible
    time.pass(300)
    const { x } = a.displayObject
    time.pass(30)
    expect(a.displayObject.x !== x).toBe(visible)
  }
  show.stop()
  time.pass(200)
  expect([done, show.playing, a.displayObject.x]).toEqual([1, false, 0])
  show.toStart()
  expect(a.displayObject.x).toBe(-50)
})

test('a movement that starts where the child stands has the same first frame every time', () => {
  const { m_a: a, t_show: show } = withSteps([{ child: 0, property: 'alpha', at: 0, ms: 100, to: [0] }])
  a.alpha = 0.8
  for (const leave of [50, 200]) {
    show.play()
    expect(a.alpha).toBe(0.8)
    time.pass(leave)
  }
  expect(a.alpha).toBe(0)
  show.toStart()
  expect(a.alpha).toBe(0.8)
  a.alpha = 0.4
  show.play()
  expect(a.alpha).toBe(0.4)
})

test('labels: new values from the next play on, handlers run on time and may pause, also in long frames', () => {
  const { m_a: a, t_show: show } = withSteps([{ ...SLIDE, label: 'start', endLabel: 'end' }, FADE])
  show.play()
  show.setLabel('end', 40, 8)
  time.pass(100)
  expect(a.displayObject.x).toBe(0)
  const heard: unknown[] = []
  show.hook('end', () => {
    heard.push([a.displayObject.x, a.displayObject.y])
    show.pause()
  })
  show.play()
  time.pass(1000, 1000)
  expect([heard, show.playing, a.alpha]).toEqual([[[40, 8]], true, 0])
  show.resume()
  time.pass(50)
  expect(a.alpha).toBe(0.5)
  show.hook('end', null)
  show.play()
  time.pass(200)
  expect([heard.length, show.playing]).toEqual([1, false])
})

test('a stopped shake rests, what appears does so at the end, and a view may begin by itself', () => {
  const view = withSteps(
    [
      { child: 0, property: 'shake', at: 0, ms: 100, to: [10] },
      { child: 0, property: 'visible', at: 0, ms: 100, from: [0], to: [1] },
      { property: 'rotation', at: 0, ms: 100, from: [0], to: [360] },
    ],
    { auto: 1 },
  )
  const { m_a: a, t_show: show } = view
  time.pass(50)
  expect(a.displayObject.x).not.toBe(0)
  expect([a.visible, view.rotation, view.pivotX]).toEqual([false, 180, 0.5])
  show.stop()
  expect([a.displayObject.x, a.displayObject.y, a.visible]).toEqual([0, 0, true])
})

test('a movement bound to a page begins anew whenever the page opens; a disposed view moves no more', () => {
  const view = fixture({
    children: [child('graph', 'a')],
    controllers: [{ name: 'state', pages: ['idle', 'hit'] }],
    transitions: [{ name: 'hit', steps: [SLIDE], auto: 1, page: { controller: 'state', page: 1 } }],
  })
  const { m_a: a, c_state: state, t_hit: hit } = view
  expect(hit.playing).toBe(false)
  state.selectedIndex = 1
  time.pass(50)
  state.selectedIndex = 0
  expect([hit.playing, a.displayObject.x]).toEqual([false, 0])
  state.selectedIndex = 1
  expect([hit.playing, a.displayObject.x]).toEqual([true, -50])
  view.dispose()
  time.pass(50)
  expect([hit.playing, a.displayObject.x]).toEqual([false, -50])
})
