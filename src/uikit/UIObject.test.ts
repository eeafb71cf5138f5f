import { expect, test, vi } from 'vitest'
import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import { Component } from './Component'
import { pageRect } from './pageRect'
import { till } from './till'
import { Relation, UIObject } from './UIObject'
import type { IComponentPlug } from './uikit_extension_core/IComponentPlug'

test('the pivot only centres scale and rotation', () => {
  const object = new UIObject().setXY(100, 50).setSize(40, 20)
  object.pivot(0.5).scale(0.5)
  expect([object.x, object.y]).toEqual([100, 50])
  expect(object.displayObject.localToGlobal(new Point(20, 10))).toMatchObject({ x: 120, y: 60 })
  expect(object.displayObject.localToGlobal(new Point(0, 0))).toMatchObject({ x: 110, y: 55 })
  object.setSize(80, 20)
  expect(object.displayObject.localToGlobal(new Point(40, 10))).toMatchObject({ x: 140, y: 60 })
  object.pivot(0)
  expect(object.displayObject.localToGlobal(new Point(0, 0))).toMatchObject({ x: 100, y: 50 })
})

test('its place on the page counts every scale around it', () => {
  const view = new Component()
  view.setXY(100, 50).scale(0.5)
  const button = view.addChild(new UIObject()).setXY(20, 10).setSize(80, 40)
  stage.addChild(view.displayObject)
  stage.pageScale = 3
  expect(pageRect(button)).toMatchObject({ x: 330, y: 165, width: 120, height: 60 })
  stage.fit()
})

test('what is for money shows only where something is sold, whatever code says', () => {
  const button = new UIObject()
  vi.spyOn(till, 'isOpen').mockReturnValue(false)
  button.setup({ place: [0, 0, 10, 10], forMoney: true })
  button.visible = true
  expect([button.shown, button.displayObject.visible]).toEqual([false, false])
  vi.mocked(till.isOpen).mockRestore()
  button.visible = true
  expect(button.displayObject.visible).toBe(true)
})

test('relations follow the size of their target, once', () => {
  const target = new UIObject().setSize(100, 100)
  const cover = new UIObject()
  const centred = new UIObject().setXY(5, 40)
  for (let time = 0; time < 2; time++) {
    cover.relate(target, Relation.size)
    centred.relate(target, Relation.middle)
  }
  expect(cover.width).toBe(100)
  target.setSize(120, 140)
  expect([cover.width, cover.height, centred.x, centred.y]).toEqual([120, 140, 5, 60])
})

test('an object gives its plugs by their class, and a harmless one for a plug that it lacks', () => {
  class Stepper implements IComponentPlug {
    value = 0
    component: Component | undefined
    resetComponent(component: Component): void {
      this.component = component
    }
    setValue(value: number): void {
      this.value = value
    }
  }
  class Pager extends Stepper {}
  const view = new Component()
  const stepper = view.createComponentPlug(Stepper)
  expect(stepper.component).toBe(view)
  expect(view.getComponentPlug(Stepper)).toBe(stepper)
  const absent = view.getComponentPlug(Pager)
  absent.setValue(5)
  absent.value = 7
  expect([stepper.value, view.getComponentPlug(Stepper)]).toEqual([0, stepper])
})
