/*
 * Checks on real display objects how they are found by name, how places convert between spaces,
 * and how centring and stacking behave.
 */
import { expect, test } from 'vitest'
import { Rectangle } from '@/engine/Rectangle'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { DisplayUtils } from './DisplayUtils'
import { PveTransformUtils } from './PveTransformUtils'

const named = <T extends { name: string }>(object: T, name: string): T => Object.assign(object, { name })

test('a path of names leads to the first fitting object, by its tooltips too', () => {
  const top = new Component()
  // Both branches get a "button", and the wrong one comes first, so a search that ignored the
  // "view" step would return it.
  const [early, view] = ['other', 'view'].map(name => top.addChild(named(new Component(), name)))
  early.addChild(named(new Component(), 'button'))
  // The button sits in an unnamed component, so a step of the path may skip levels.
  const button = view.addChild(new Component()).addChild(named(new Component(), 'button'))
  button.tooltips = 'guide'
  const find = DisplayUtils.getChildByNamesFromDisplaylist
  expect(find('view-button', top)).toBe(button)
  // The third argument goes before the path of names, and there a tooltip matches. In the loop
  // below, the same "view-guide" as a path of names finds nothing.
  expect(find('other', top, 'view-guide')).toBe(button)
  for (const path of ['', 'view-missing', 'missing-button', 'view-guide'])
    expect(find(path, top)).toBeUndefined()
  expect(DisplayUtils.getSpriteChildByNamesFromDisplaylist('view-button', top.displayObject)).toBe(
    button.displayObject,
  )
})

test('places of scaled objects are found in the space of the layers, and points go there and back', () => {
  stage.addChild(root.displayObject)
  // The offset of 30 shows which space a result is in: layer coordinates leave it out, stage
  // coordinates include it.
  root.displayObject.pos(30, 0)
  const view = root.addChild(new Component())
  view.setXY(100, 50).scale(2)
  const part = view.addChild(new Component())
  part.setXY(10, 10).setSize(20, 5)
  // 100 + 2 * 10 = 120 and 50 + 2 * 10 = 70; the size doubles to 40 by 10.
  expect(DisplayUtils.localToGlobalRectFromGObject(part, new Rectangle())).toEqual(
    new Rectangle(120, 70, 40, 10),
  )
  // Only the position is converted, 120 + 2 * 1 and 70 + 2 * 2; width and height stay 3 and 4.
  expect(DisplayUtils.getGlobalsRectangle(part.displayObject, new Rectangle(1, 2, 3, 4))).toEqual(
    new Rectangle(122, 74, 3, 4),
  )
  const battle = stage.addChild(new Sprite()).pos(5, 5)
  // The battle's 155, 69 is 160, 74 on the stage. The part begins at 150, 70 there at double
  // scale, which gives 5, 2.
  const there = PveTransformUtils.TransformStageToUI(part.displayObject, battle, 155, 69)
  expect([there.x, there.y]).toEqual([5, 2])
  const back = PveTransformUtils.TransformUIToStage(part.displayObject, battle, 5, 2)
  expect([back.x, back.y]).toEqual([155, 69])
  // The tests share `root`, so its children and offset are put back for the next one.
  root.removeChildren()
  root.displayObject.pos(0, 0)
})

test('a centred object stays in the middle when the root grows', () => {
  const view = root.addChild(new Component())
  view.setSize(100, 100)
  DisplayUtils.centerGObjectByStage(view)
  // Growing after the call shows that the centring follows the root and isn't done just once.
  root.setSize(root.width, root.height + 60)
  expect([view.x, view.y]).toEqual([(root.width - 100) / 2, (root.height - 100) / 2])
})

test('the first of two siblings comes to stand above the second', () => {
  const parent = new Sprite()
  const [a, b] = ['a', 'b'].map(name => parent.addChild(named(new Sprite(), name)))
  DisplayUtils.setTopIndex(a, b)
  // The second call must change nothing, as `a` already stands above `b`; later children are drawn
  // on top.
  DisplayUtils.setTopIndex(a, b)
  expect(parent.children).toEqual([b, a])
})
