import { afterAll, beforeAll, expect, it } from 'vitest'
import { type OpenPage, openPage } from '../../tools/page/open'
import { differenceOf, pixelAt } from './pixelAt'

/** What `sprites.ts` offers. */
declare const window: any

let open: OpenPage
const pixels = (x: number, y: number): Promise<string> => pixelAt(open.page, x, y)

beforeAll(async () => {
  open = await openPage('tests/browser/sprites.ts')
  await open.page.waitForFunction('window.ready')
})

afterAll(() => open?.close())

const PAGE = '#e8eefb'

/** Of the letters of a text. */
const textPixels = async (): Promise<string[]> => {
  const row: string[] = []
  for (const x of [30, 36, 42, 48]) row.push(await pixels(x, 308))
  return row
}

const DRAWN = [
  ['a stretched picture', 150, 50, '#ffe07a'],
  ['the border of a nine-sliced one is as wide as ever', 225, 50, '#46b53a'],
  ['side by side, the second one', 440, 50, '#ffe07a'],
  ['side by side ends with the box', 440, 98, PAGE],
  ['nothing of a neighbour on the atlas', 610, 125, PAGE],
  ['a shape', 180, 140, '#ec4b3f'],
  ['a shape with a dent', 490, 245, '#ec4b3f'],
  ['and what is in the dent', 490, 210, PAGE],
  ['a greyed shape', 330, 140, '#7a7a7a'],
  ['a higher zOrder lies on top', 72, 215, '#46621c'],
  ['cut off at the left', 175, 200, PAGE],
  ['cut off at the right', 335, 200, PAGE],
  ['a hole in a cached picture', 240, 243, PAGE],
  ['and what is around it', 300, 250, '#424c6a'],
] as const

/** Browsers don't round half-transparent colours alike. */
const looksLike = (color: string) => (drawn: string) =>
  [1, 3, 5].every(at => {
    const [one, other] = [color, drawn].map(text => Number.parseInt(text.slice(at, at + 2), 16))
    return Math.abs(one - other) <= 1
  })

it.each(DRAWN)('draws %s', async (_, x, y, color) => {
  expect(await pixels(x, y)).toSatisfy(looksLike(color), color)
})

it('draws pictures far below their size without teeth', async () => {
  expect(await pixels(410, 210)).toBe('#808080')
})

it.each([['Claim 68/100'], ['AVATAR Tower, fi'], ['确定“领取”，好！'], ['Plain 普通 AV', 'plain']])(
  'lays out as wide as the browser draws: %s',
  async (text, font?: string) => {
    const [laidOut, drawn] = await open.page.evaluate(([one, two]) => window.widths(one, two), [text, font])
    expect(Math.abs(laidOut / drawn - 1)).toBeLessThan(0.01)
  },
)

it('brings a freed picture back when it is drawn again', async () => {
  const asked = await open.page.evaluate(async () => {
    const { whole } = window.texture
    const picture = whole.picture
    const reloaded = new Promise(done => {
      whole.constructor.reload = (texture: any) =>
        setTimeout(() => {
          texture.restore(picture)
          done(texture.url)
        })
    })
    whole.destroy()
    // Only what changes is drawn again.
    window.stage.alpha = 0.5
    window.stage.alpha = 1
    return reloaded
  })
  expect(asked).toBe('box')
  await expect.poll(() => pixels(150, 50)).toBe('#ffe07a')
})

it('draws all again after the browser took the graphics context away', async () => {
  const before = await Promise.all([pixels(150, 50), pixels(180, 140), textPixels()])
  await open.page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!
    const context = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!
    const restored = new Promise(done => canvas.addEventListener('webglcontextrestored', done))
    context.loseContext()
    await new Promise(done => setTimeout(done, 100))
    context.restoreContext()
    await restored
  })
  await expect.poll(() => Promise.all([pixels(150, 50), pixels(180, 140), textPixels()])).toEqual(before)
})

it('draws again only what can be seen to change', async () => {
  const drawn = await open.page.evaluate(async () => {
    const { stage } = window
    const frame = () => new Promise(requestAnimationFrame)
    const { prototype } = WebGL2RenderingContext
    const { drawElements } = prototype
    let calls = 0
    prototype.drawElements = function (...given) {
      calls++
      drawElements.apply(this, given)
    }
    const callsAfter = async (change: () => void): Promise<boolean> => {
      await frame()
      await frame()
      calls = 0
      change()
      await frame()
      await frame()
      return calls > 0
    }
    const hidden = stage.getChildAt(1)
    const child = stage.getChildAt(0)
    const seen = await callsAfter(() => (child.x += 5))
    const gone = await callsAfter(() => (hidden.visible = false))
    const unseen = await callsAfter(() => (hidden.x += 5))
    const back = await callsAfter(() => (hidden.visible = true))
    child.x -= 5
    hidden.x -= 5
    prototype.drawElements = drawElements
    return { seen, gone, unseen, back }
  })
  expect(drawn).toEqual({ seen: true, gone: true, unseen: false, back: true })
})

it('takes what the player writes, from a tap to Enter', async () => {
  const { page } = open
  const text = (): Promise<string> => page.evaluate(() => window.stage.getChildByName('input').text)
  await page.mouse.click(100, 520)
  await page.keyboard.type('Ada 1')
  expect(await text()).toBe('Ada 1')
  await page.keyboard.press('Enter')
  await page.keyboard.type('more')
  expect(await text()).toBe('Ada 1')
  expect(await page.locator('input').count()).toBe(0)
})

it('leaves the field alone while the player writes: an input method may be at work in it', async () => {
  const { page } = open
  await page.mouse.click(100, 520)
  const changes = await page.evaluate(async () => {
    let count = 0
    Object.defineProperty(document.querySelector('input')!.style, 'left', { set: () => count++ })
    for (let frame = 0; frame < 5; frame++) await new Promise(requestAnimationFrame)
    return count
  })
  expect(changes).toBe(0)
  await page.keyboard.press('Enter')
})

it('whoever taps a button has written the word, too, that the keyboard still holds', async () => {
  const { page } = open
  await page.mouse.click(100, 520)
  await page.evaluate(() => {
    const field = document.querySelector('input')!
    field.dispatchEvent(new CompositionEvent('compositionstart'))
    field.value = 'well played'
    field.dispatchEvent(new InputEvent('input'))
    const { stage } = window
    stage.on('mousedown', window, () => (window.heard = stage.getChildByName('input').text))
  })
  await page.mouse.click(300, 900)
  expect(await page.evaluate(() => window.heard)).toBe('well played')
})

it('a text that was emptied is drawn no more', async () => {
  await open.page.evaluate(() => {
    window.bar = window.text('I', 560, 560, { size: 100, color: '#000000' })
  })
  const [x, y] = await open.page.evaluate(() => [560 + window.bar.width / 2, 560 + window.bar.height / 2])
  await expect.poll(() => pixels(x, y)).toBe('#000000')
  await open.page.evaluate(() => {
    window.bar.text = ''
  })
  await expect.poll(() => pixels(x, y)).toBe(PAGE)
})

it('a running counter is soon made of ready signs, and looks as before, also while it fades', async () => {
  const paintings = await open.page.evaluate(async () => {
    const { prototype } = CanvasRenderingContext2D
    const { fillText } = prototype
    const frame = () => new Promise(requestAnimationFrame)
    const style = { size: 60, color: '#ffffff', stroke: [8, '#20304f'] }
    window.counters = [600, 680].map(y => window.text('0', 20, y, style))
    const [running, whole] = window.counters
    let count = 0
    prototype.fillText = function (...given) {
      count++
      fillText.apply(this, given)
    }
    for (let number = 0; number < 40; number++) {
      if (number === 20) count = 0
      running.text = 10_000 + number
      await frame()
    }
    running.text = whole.text = 9876543210
    await frame()
    prototype.fillText = fillText
    return count
  })
  expect(paintings).toBe(1)
  for (const alpha of [1, 0.5]) {
    await open.page.evaluate(async alpha => {
      for (const text of window.counters) text.alpha = alpha
      await new Promise(requestAnimationFrame)
    }, alpha)
    const pictures = await Promise.all(
      [595, 675].map(y => open.page.screenshot({ clip: { x: 10, y, width: 380, height: 75 } })),
    )
    expect(await differenceOf(open.page, pictures)).toBeLessThan(6)
  }
})

it('draws a text that is higher than any texture to its end', async () => {
  const [x, y] = await open.page.evaluate(() => {
    const text = window.text('I\n'.repeat(100), 560, 0, { size: 100, color: '#000000' })
    text.y = 900 - text.height
    return [560 + text.width / 2, 900 - 180]
  })
  await expect.poll(() => pixels(x, y)).toBe('#000000')
})

it('draws the same where there is only WebGL 1', async () => {
  const { page } = open
  await page.addInitScript(() => {
    const { prototype } = HTMLCanvasElement
    const { getContext } = prototype
    prototype.getContext = function (this: HTMLCanvasElement, ...given: unknown[]) {
      return given[0] === 'webgl2' ? null : Reflect.apply(getContext, this, given)
    } as typeof getContext
  })
  await page.reload()
  await page.waitForFunction('window.ready')
  for (const [what, x, y, color] of DRAWN) expect(await pixels(x, y), what).toSatisfy(looksLike(color), color)
})

it('begins anew where the graphics context never comes back', async () => {
  const { page } = open
  await page.evaluate(() => {
    window.isOld = true
    document.querySelector('canvas')!.getContext('webgl')!.getExtension('WEBGL_lose_context')!.loseContext()
  })
  await page.waitForFunction('!window.isOld && window.ready')
  for (const [what, x, y, color] of DRAWN.slice(0, 3))
    expect(await pixels(x, y), what).toSatisfy(looksLike(color), color)
})
