import { expect, test } from 'vitest'
import { glow } from '../../content/art/backgrounds'
import { done, pointer } from '../../content/art/marks'
import { Compiler } from './compile'
import { Findings } from './findings'
import { Pictures } from './pictures'
import { takeIn } from './sources'
import { button, type Children, type ComponentOptions, component, type Elements } from './vocabulary'

const FILE = 'content/ui/game_test/ViewTest.tsx'

/** An element as it stands on a line of the test's source. */
const el = <K extends keyof Elements>(type: K, props: Elements[K], ...children: Children[]) => ({
  type,
  props: { ...props, children },
  at: `${FILE}:7`,
})

function compile(tree: Children, options: ComponentOptions = {}) {
  const findings = new Findings()
  findings.file = FILE
  const source = component({ width: 200, height: 100, ...options }, tree)
  takeIn(FILE, { ViewTest: source })
  const pictures = new Pictures('game_test', { packageName: 'basic_component', ids: new Set() })
  const entry = findings.guard(() => new Compiler(source, pictures, findings, new Set()).compile('ViewTest'))
  return { entry, errors: findings.errors }
}

const text = (props: Elements['text']) => el('text', { width: 100, height: 30, ...props })
const box = { width: 10, height: 10 }
const stranger = component({ width: 10, height: 10 })

test.each<[string, Children, ComponentOptions?]>([
  [
    `${FILE}:7: <text txt_a>: another child has the same name`,
    [text({ name: 'txt_a' }), text({ name: 'txt_a' })],
  ],
  [`${FILE}:7: <text>: no word "nowhere" in content/words.json`, text({ text: 'nowhere' as never })],
  [
    `${FILE}:7: <text>: "a long English text" does not fit 30 x 30`,
    text({ text: ['短', 'a long English text'], width: 30, height: 30 }),
  ],
  [
    `${FILE}:7: <graph>: has no room (200 x 0): give it a size, or let it grow or fill`,
    el('column', {}, el('graph', {})),
  ],
  [`${FILE}:7: <graph>: unknown controller "state"`, el('graph', { ...box, show: { state: 'on' } })],
  [
    `${FILE}:7: <graph>: controller "state" has no page "won", only lost`,
    el('graph', { ...box, on: { state: { won: { alpha: 0 } } } }),
    { controllers: { state: ['lost'] } },
  ],
  [
    `${FILE}:7: <component>: shows a component that no file of its own exports under its name`,
    { ...el('graph', box), type: stranger },
  ],
  [
    `${FILE}: transition "play" has no length: whoever waits for its end needs one`,
    [],
    { transitions: { play: [{ property: 'alpha', ms: 0, to: [1] }] } },
  ],
  [
    `${FILE}: transition "play" moves "gone", which is no child`,
    [],
    { transitions: { play: [{ child: 'gone', property: 'alpha', ms: 9, to: [1] }] } },
  ],
])('%s', (message, tree, options) => {
  expect(compile(tree, options).errors).toEqual([message])
})

test('a button that shows a price in money says that it is for money', () => {
  const seller = { ...el('graph', { ...box }), type: button({ width: 10, height: 10 }) }
  const errors = [{}, { forMoney: true }].map(
    mark => compile({ ...seller, props: { ...seller.props, ...mark, sample: { title: '¥6' } } }).errors,
  )
  expect(errors.map(found => found.filter(error => error.includes('forMoney')).length)).toEqual([1, 0])
})

test('a picture that is not there is told with the place that asked for it', () => {
  const findings = new Findings()
  findings.file = FILE
  const error = (frame: string) =>
    Object.assign(new Error('There is no icon "x".'), { stack: `Error\n    at ${frame}:5:46` })
  findings.failed(error(FILE))
  findings.failed(error('content/ui/theme/Panel.tsx'))
  expect(findings.errors).toEqual([
    `${FILE}:5: There is no icon "x".`,
    `${FILE} (content/ui/theme/Panel.tsx:5): There is no icon "x".`,
  ])
})

test('taps go through a light or a mark to what it lies on', () => {
  const { entry } = compile(
    [
      el('image', { ...box, src: glow(), show: { state: 'on' } }),
      el('image', { ...box, src: done(), show: { state: 'on' } }),
      el('image', { ...box, src: pointer('up'), show: { state: 'on' } }),
    ],
    { controllers: { state: ['on'] } },
  )
  expect(entry?.children?.map(child => child.touchable)).toEqual([false, false, undefined])
})

test('taps go through a box and all that is in it, however deep', () => {
  const picture = el('image', { ...box, src: pointer('up') })
  const { entry } = compile([el('row', { touchable: false }, el('column', {}, picture)), picture])
  expect(entry?.children?.filter(({ kind }) => kind === 'image').map(child => child.touchable)).toEqual([
    false,
    undefined,
  ])
})

test('pages that share a name share their looks', () => {
  const { entry } = compile(
    el('graph', { ...box, show: { type: ['notice', 'question'] }, on: { type: { notice: { alpha: 0.5 } } } }),
    { controllers: { type: ['notice', 'report', 'notice', 'question'] } },
  )
  const [{ show, looks }] = entry!.children
  expect(show).toEqual({ type: [0, 2, 3] })
  expect(looks!.map(one => one.page)).toEqual([0, 2])
})
