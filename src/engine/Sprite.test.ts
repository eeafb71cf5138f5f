import { describe, expect, it, vi } from 'vitest'
import { Point } from './Point'
import { FIRST_DISPLAYED, Sprite } from './Sprite'
import { stage } from './Stage'

const named = (name: string): Sprite => Object.assign(new Sprite(), { name })
const names = (sprites: readonly Sprite[]): string => sprites.map(({ name }) => name).join('')

function family(): { parent: Sprite; a: Sprite; b: Sprite; c: Sprite } {
  const parent = new Sprite()
  const [a, b, c] = ['a', 'b', 'c'].map(name => parent.addChild(named(name)))
  return { parent, a, b, c }
}

describe('children', () => {
  it('move to the top when added again, leave an earlier parent, and take clamped places', () => {
    const { parent, a, b } = family()
    parent.addChild(a)
    expect(names(parent.children)).toBe('bca')
    parent.addChildAt(named('d'), 1)
    parent.addChildAt(named('e'), 99)
    parent.addChildAt(named('f'), -1)
    expect(names(parent.children)).toBe('bdcaef')
    new Sprite().addChild(b)
    expect(names(parent.children)).toBe('dcaef')
  })

  it('are drawn by zOrder, equal ones in child order, and keep their indexes', () => {
    const { parent, a, b, c } = family()
    a.zOrder = 2
    expect(names(parent.drawOrder)).toBe('bca')
    c.zOrder = 2
    expect(names(parent.drawOrder)).toBe('bac')
    a.zOrder = c.zOrder = 0
    expect(names(parent.drawOrder)).toBe('abc')
    parent.swapChildren(a, b)
    expect([names(parent.children), names(parent.drawOrder)]).toEqual(['bac', 'bac'])
    parent.removeChild(a)
    expect(names(parent.drawOrder)).toBe('bc')
  })

  it('are freed with their parent, which can be told twice', () => {
    const { parent, a, b } = family()
    b.removeSelf().removeSelf()
    parent.destroy()
    parent.destroy()
    expect([a.destroyed, b.destroyed]).toEqual([true, false])
  })
})

describe('places', () => {
  it('go through every parent and back', () => {
    const outer = stage.addChild(new Sprite()).pos(100, 50).scale(2, -2)
    const inner = outer.addChild(new Sprite()).pos(10, 20).pivot(5, 5)
    inner.rotation = 90
    const point = inner.localToGlobal(new Point(15, 5))
    expect([point.x, point.y].map(Math.round)).toEqual([120, -10])
    inner.globalToLocal(point)
    expect([point.x, point.y].map(Math.round)).toEqual([15, 5])
    outer.destroy()
  })

  it('stay centred while sizes change, whatever the pivot and scale', () => {
    const parent = new Sprite().size(200, 100)
    const child = parent.addChild(new Sprite()).size(40, 20)
    child.centerX = 0
    child.centerY = 10
    expect([child.x, child.y]).toEqual([80, 50])
    parent.size(300, 200)
    child.pivot(20, 10).scale(0.5)
    child.size(60, 20)
    expect([child.x, child.y]).toEqual([145, 110])
    child.centerX = undefined
    parent.width = 500
    expect(child.x).toBe(145)
  })
})

it('tells once when it first reaches the stage', () => {
  const heard = vi.fn()
  const parent = new Sprite()
  const child = new Sprite()
  child.on(FIRST_DISPLAYED, undefined, heard)
  parent.addChild(child)
  expect(heard).not.toHaveBeenCalled()
  stage.addChild(parent)
  parent.removeSelf()
  stage.addChild(parent)
  expect(heard).toHaveBeenCalledTimes(1)
  child.on(FIRST_DISPLAYED, 'too late', heard)
  stage.addChild(new Sprite()).destroy()
  expect(heard).toHaveBeenCalledTimes(1)
  parent.destroy()
})
