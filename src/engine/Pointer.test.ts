import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { clock } from './clock'
import { frameLoop } from './FrameLoop'
import { Circle, HitArea } from './HitArea'
import { Rectangle } from './Rectangle'
import { Sprite } from './Sprite'
import { stage } from './Stage'
import type { StageEvent } from './StageEvent'

const { pointer } = stage

function box(
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  parent: Sprite = stage,
): Sprite {
  const sprite = parent.addChild(new Sprite()).pos(x, y).size(width, height)
  sprite.name = name
  return sprite
}

/** Notes what each of the sprites hears, as "type:name of the target@name of the hearer". */
function listen(type: string, ...sprites: Sprite[]): string[] {
  const heard: string[] = []
  for (const sprite of sprites)
    sprite.on(type, heard, (event: StageEvent) => {
      heard.push(`${event.target.name}@${event.currentTarget.name}`)
    })
  return heard
}

function tap(x: number, y: number): void {
  pointer.down(x, y)
  pointer.up(x, y)
}

const hitAt = (x: number, y: number): string => {
  pointer.move(x, y)
  return pointer.target.name
}

beforeEach(() => {
  stage.removeChildren()
  stage.offAll()
  pointer.cancel()
  pointer.leave()
  pointer.forgetTap()
})

describe('a hit', () => {
  it('goes to the topmost visible sprite, by zOrder too, even one that nobody sees', () => {
    const below = box('below', 0, 0, 100, 100)
    const above = box('above', 0, 0, 100, 100)
    above.alpha = 0
    expect(hitAt(10, 10)).toBe('above')
    below.zOrder = 1
    expect(hitAt(10, 10)).toBe('below')
    below.visible = false
    expect(hitAt(10, 10)).toBe('above')
    above.touchable = false
    expect(hitAt(10, 10)).toBe('stage')
  })

  it('finds children outside their parent, and passes through empty parts that let it', () => {
    box('below', 0, 0, 300, 300)
    const layer = box('layer', 0, 0, 200, 200)
    layer.passThrough = true
    box('child', 150, 150, 100, 100, layer)
    expect([hitAt(10, 10), hitAt(160, 160), hitAt(240, 240)]).toEqual(['below', 'child', 'child'])
    layer.clip = true
    expect(hitAt(240, 240)).toBe('below')
    layer.touchable = false
    expect(hitAt(160, 160)).toBe('below')
  })

  it('follows turned and mirrored sprites', () => {
    const turned = box('turned', 100, 100, 50, 10)
    turned.rotation = 90
    expect([hitAt(95, 140), hitAt(140, 105)]).toEqual(['turned', 'stage'])
    turned.rotation = 0
    turned.scale(-1, 1)
    expect([hitAt(60, 105), hitAt(110, 105)]).toEqual(['turned', 'stage'])
  })

  it('falls through the holes of a hit area, children and all', () => {
    box('below', 0, 0, 300, 300)
    const mask = box('mask', 0, 0, 0, 0)
    box('shade', 0, 0, 300, 300, mask)
    const holes = [new Circle(100, 100, 20)]
    mask.hitArea = new HitArea([new Rectangle(0, 0, 300, 300)], holes)
    expect([hitAt(50, 50), hitAt(110, 110)]).toEqual(['shade', 'below'])
    holes.length = 0
    expect(hitAt(110, 110)).toBe('shade')
  })

  it('names the sprite that an inner one belongs to', () => {
    const button = box('button', 0, 0, 100, 100)
    button.passThrough = true
    const holder = box('', 0, 0, 50, 50, button)
    const picture = box('', 0, 0, 50, 50, holder)
    holder.inner = picture.inner = true
    expect(hitAt(10, 10)).toBe('button')
  })
})

describe('an event', () => {
  it('runs up to the stage unless it is stopped', () => {
    const outer = box('outer', 0, 0, 100, 100)
    const inner = box('inner', 0, 0, 50, 50, outer)
    const heard = listen('mousedown', inner, outer, stage)
    tap(10, 10)
    expect(heard).toEqual(['inner@inner', 'inner@outer', 'inner@stage'])
    heard.length = 0
    outer.on('mousedown', undefined, (event: StageEvent) => event.stopPropagation())
    tap(10, 10)
    expect(heard).toEqual(['inner@inner', 'inner@outer'])
  })

  it('keeps its way and its listeners as they were when it started', () => {
    const outer = box('outer', 0, 0, 100, 100)
    const inner = box('inner', 0, 0, 50, 50, outer)
    const late: string[] = []
    inner.on('click', undefined, () => {
      inner.removeSelf()
      stage.on('click', late, () => late.push('new'))
    })
    const heard = listen('click', outer)
    tap(10, 10)
    expect([heard, late]).toEqual([['inner@outer'], []])
    pointer.forgetTap()
    tap(10, 10)
    expect(late).toEqual(['new'])
  })
})

describe('a click', () => {
  it('needs press and release within one sprite', () => {
    const outer = box('outer', 0, 0, 100, 100)
    const left = box('left', 0, 0, 50, 100, outer)
    const right = box('right', 50, 0, 50, 100, outer)
    const heard = listen('click', left, right, outer)
    pointer.down(10, 10)
    pointer.up(40, 10)
    pointer.down(10, 10)
    pointer.up(60, 10)
    expect(heard).toEqual(['left@left', 'left@outer', 'outer@outer'])
  })

  it('does not come after a drag, nor when the finger was taken away', () => {
    const heard = listen('click', stage)
    pointer.down(10, 10)
    pointer.cancelClick()
    pointer.up(10, 10)
    pointer.down(10, 10)
    pointer.cancel()
    expect(heard).toEqual([])
    tap(10, 10)
    expect(heard).toHaveLength(1)
  })

  it('comes from each of two thumbs that overlap', () => {
    const heard = listen('click', box('left', 0, 0, 50, 50), box('right', 50, 0, 50, 50))
    pointer.down(10, 10, 1)
    pointer.down(60, 10, 2)
    pointer.up(10, 10, 1)
    pointer.down(20, 10, 3)
    pointer.up(60, 10, 2)
    pointer.up(20, 10, 3)
    expect(heard).toEqual(['left@left', 'right@right', 'left@left'])
  })

  describe('that comes soon after another one', () => {
    const { now } = clock
    let time = now()
    beforeEach(() => {
      clock.now = () => time
      time += 10_000
    })
    afterEach(() => void Object.assign(clock, { now }))

    const tapAfter = (ms: number, x = 310) => {
      time += ms
      tap(x, 310)
    }

    it('is heard on the same thing, and told as the second half of a double tap', () => {
      const heard: boolean[] = []
      box('button', 300, 300, 100, 100).on('click', heard, () => heard.push(pointer.isDoubleTap))
      for (const ms of [0, 100, 100, 100, 400]) tapAfter(ms)
      // By the other thumb, at the other end.
      tapAfter(100, 390)
      expect(heard).toEqual([false, true, false, true, false, true])
    })

    it('is not heard when the first one has asked the server for something, and the one after it is', () => {
      const heard: number[] = []
      box('button', 300, 300, 100, 100).on('click', heard, () => {
        heard.push(time)
        pointer.waitBegan()
      })
      const began = time
      for (const ms of [0, 100, 100, 100, 400]) tapAfter(ms)
      expect(heard.map(at => at - began)).toEqual([0, 200, 700])
    })

    it('pays for nothing as long as nobody can have seen that the wait for the first is over', () => {
      const heard: boolean[] = []
      box('button', 300, 300, 100, 100).on('click', heard, () => heard.push(pointer.isDoubleTap))
      tapAfter(0)
      time += 600
      pointer.waitEnded()
      tapAfter(20)
      for (const _frame of [1, 2]) frameLoop.step()
      for (const ms of [50, 100, 400]) tapAfter(ms)
      expect(heard).toEqual([false, true, true, true, false])
    })

    it('is heard on a neighbour, but on nothing that has taken the place of the first thing', () => {
      const left = box('left', 300, 300, 20, 100)
      const heard = listen('click', left, box('right', 320, 300, 20, 100))
      tapAfter(0)
      tapAfter(100, 330)
      tapAfter(100)
      expect(heard.splice(0)).toEqual(['left@left', 'right@right', 'left@left'])

      const question = box('question', 300, 300, 100, 100)
      const answers = listen('click', question)
      tapAfter(200, 330)
      tapAfter(500, 330)
      expect([heard, answers]).toEqual([[], ['question@question']])
      question.removeSelf()
      tapAfter(200)
      expect(heard).toEqual([])
    })

    it.each([
      ['rests', [400, 400, 500]],
      ['insists', [400, 400, 400, 400]],
    ])('is heard on what came up under a finger that goes on tapping once that %s', (_, pauses) => {
      const heard = listen('click', box('offer', 300, 300, 100, 100))
      const button = box('button', 300, 300, 100, 100)
      button.on('click', button, () => {})
      tapAfter(0)
      const wait = box('wait', 300, 300, 100, 100)
      tapAfter(400)
      for (const gone of [wait, button]) gone.removeSelf()
      for (const pause of pauses) {
        expect(heard).toEqual([])
        tapAfter(pause)
      }
      expect(heard).toEqual(['offer@offer'])
    })

    it.each([
      ['a wait', 0],
      ['a slow click', 2000],
    ])('is heard on what came up after %s once that could be seen', (_, ms) => {
      const button = box('button', 300, 300, 100, 100)
      button.on('click', button, () => {
        time += ms
      })
      tapAfter(0)
      const heard = listen('click', box('offer', 300, 300, 100, 100))
      time += 2000 - ms
      if (!ms) pointer.waitEnded()
      // The phone is still busy with it.
      tapAfter(600)
      time += 700
      for (const _frame of [1, 2]) frameLoop.step()
      tapAfter(400)
      expect(heard).toEqual([])
      tapAfter(500)
      expect(heard).toEqual(['offer@offer'])
    })

    it.each([
      ['gone', (page: Sprite) => pointer.forgetThing(page)],
      ['become the row of another thing', (row: Sprite) => Object.assign(row, { name: 'good_2' })],
    ])('is not heard on the same thing when that had %s meanwhile', (_, change) => {
      const page = box('good_1', 300, 300, 100, 100)
      const heard = listen('click', box('button', 0, 0, 100, 100, page))
      tapAfter(0)
      change(page)
      tapAfter(400)
      expect(heard).toHaveLength(1)
      tapAfter(500)
      expect(heard).toHaveLength(2)
    })

    it('closes one page after another', () => {
      const pages = ['lower', 'upper'].map(name => box(name, 300, 300, 100, 100))
      for (const page of pages) page.on('click', page, page.removeSelf).closes = true
      const heard = listen('click', box('home', 300, 300, 100, 100))
      stage.addChildAt(stage.getChildByName('home')!, 0)
      for (const ms of [0, 200, 200]) tapAfter(ms)
      expect([pages.map(({ parent }) => parent), heard]).toEqual([[undefined, undefined], []])
    })
  })

  it('comes from no second finger while the first one moves something', () => {
    const heard = listen('mousedown', stage)
    pointer.down(10, 10, 1)
    pointer.cancelClick()
    pointer.down(20, 20, 2)
    pointer.up(20, 20, 2)
    expect([heard.length, pointer.touchId]).toEqual([1, 1])
    pointer.up(10, 10, 1)
  })
})

it('tells a sprite when the pointer leaves it, held or not, but not on the way to its children', () => {
  const outer = box('outer', 0, 0, 100, 100)
  box('inner', 0, 0, 50, 50, outer)
  const over = listen('mouseover', outer)
  const out = listen('mouseout', outer)
  pointer.down(10, 10)
  pointer.move(70, 70)
  expect([over.length, out.length]).toEqual([1, 0])
  pointer.move(150, 70)
  expect(out).toEqual(['outer@outer'])
  pointer.up(10, 10, 0, true)
  expect([over.length, out.length]).toEqual([2, 2])
})
