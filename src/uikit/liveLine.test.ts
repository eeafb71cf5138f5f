import { expect, test } from 'vitest'
import type { LineEntry } from './format'
import { layLine, roomBeside } from './liveLine'

const child = (width: number, kind: string, more = {}) => ({
  x: 0,
  width,
  shown: true,
  scaleX: 1,
  entry: { kind },
  pivot() {},
  set uniformScale(value: number) {
    this.scaleX = value
  },
  ...more,
})
const line: LineEntry = { direction: 'row', children: [0, 1], gap: 10, align: 'center', span: [0, 200] }
const lay = (...children: object[]) => layLine(line, children as any, 0)

test('empty pictures and texts take no room in a line', () => {
  const text = child(100, 'text')
  lay(child(40, 'loader', { url: '' }), text)
  expect(text.x).toBe(50)
  lay(child(40, 'loader', { url: 'ui://x' }), text)
  expect(text.x).toBe(75)
})

test('texts shrink when their row is longer than its room, and grow back', () => {
  const text = child(200, 'text')
  const icon = child(40, 'loader', { url: 'ui://x' })
  lay(icon, text)
  expect([icon.x, text.x, text.scaleX]).toEqual([0, 50, 0.75])
  text.width = 100
  lay(icon, text)
  expect([icon.x, text.scaleX]).toEqual([25, 1])
})

test('a child has the room that the others leave, when they show', () => {
  const children = [child(40, 'component'), child(10, 'list')] as any
  const room = () => roomBeside(children[1], { ...line, follow: [0, 1] }, children, 50)
  expect(room()).toBe(200)
  children[0].shown = false
  expect(room()).toBe(250)
})
