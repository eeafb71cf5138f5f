import { afterEach, beforeEach, expect, test } from 'vitest'
import { loader } from '@/engine/Loader'
import { stage } from '@/engine/Stage'
import { root } from '@/uikit/root'
import { UIObject } from '@/uikit/UIObject'
import { DragDropControl } from './DragDropControl'

const drag = DragDropControl.getInstance()
const told: unknown[] = []
const note = (name: string) => (): void => void told.push(name)

beforeEach(() => {
  told.length = 0
  stage.addChild(root.displayObject)
  const taker = root.addChild(new UIObject())
  taker.setXY(200, 200).setSize(100, 100)
  taker.on('fui_drop', undefined, (data: unknown) => told.push(data))
})
afterEach(() => root.removeChildren())

test('an object under the finger goes to who takes it, then the end is told; a second drag meanwhile is not', () => {
  const carried = new UIObject().setXY(7, 7).setSize(40, 20)
  stage.pointer.down(20, 20)
  drag.startDrag3(20, 20, 0.5, 0.5, carried, 'card', -1, note('end'), note('move'))
  drag.startDrag2(0, 0, 0, 0, 'other.png', 'other')
  const { dragAgent } = drag
  expect([dragAgent.x, dragAgent.y, drag.sourceData]).toEqual([0, 10, 'card'])
  stage.pointer.move(250, 250)
  stage.pointer.up(250, 250)
  expect(told).toEqual(['move', 'card', 'end'])
  expect([drag.dragging, drag.sourceData, carried.displayObject.destroyed]).toEqual([false, undefined, true])
})

test('a cancelled drag tells nobody, and the next one starts afresh', () => {
  drag.cancel()
  stage.pointer.down(250, 250)
  drag.startDrag3(250, 250, 0, 0, new UIObject(), 1, -1, note('end'))
  drag.cancel()
  drag.startDrag3(250, 250, 0, 0, new UIObject(), 2)
  stage.pointer.up(250, 250)
  expect(told).toEqual([2])
})

test('a picture that comes during the drag stays where the finger holds it', async () => {
  loader.fetcher = {
    bytes: async () => new ArrayBuffer(1),
    image: async () => ({ width: 60, height: 40 }),
    sound: async () => 0,
  }
  stage.pointer.down(100, 100)
  drag.startDrag2(100, 100, 0.5, 1, 'hero.png', 0)
  stage.pointer.move(110, 120)
  await new Promise(come => setTimeout(come))
  const { x, y, width, height } = drag.dragAgent
  expect([x + width / 2, y + height, width]).toEqual([110, 120, 60])
  stage.pointer.up(110, 120)
})
