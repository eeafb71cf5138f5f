import { expect, test, vi } from 'vitest'
import { loader } from '@/engine/Loader'
import { TestTime } from '@/engine/node/TestTime'
import { Sprite } from '@/engine/Sprite'
import { Texture } from '@/engine/Texture'
import { child, fixture, fixturePackage } from './fixture'
import { LoaderBase } from './LoaderBase'
import { objectFactory } from './objectFactory'
import { texts } from './texts'

const STYLE = { size: 20, color: '#ffffff' }

test('a growing text keeps the edge it is aligned to, and the line around it closes up', () => {
  const text = (name: string, align?: 'center' | 'right') =>
    child('text', name, { style: { ...STYLE, fit: 'grow', align }, place: [50, 0, 0, 24] })
  const view = fixture({
    children: [
      text('left'),
      text('middle', 'center'),
      text('right', 'right'),
      text('amount'),
      child('graph', 'icon'),
      { ...text('wide', 'center'), follow: [0, 0, 1, 0] },
    ],
    lines: [{ direction: 'row', children: [4, 3], gap: 4, align: 'end', span: [0, 100] }],
  })
  for (const name of ['left', 'middle', 'right', 'amount', 'wide']) view.getChild<any>(name)!.text = 12345
  const { width } = view.m_left
  expect(width).toBeGreaterThan(20)
  expect([view.m_left.x, view.m_middle.x, view.m_right.x]).toEqual([50, 50 - width / 2, 50 - width])
  expect([view.m_amount.x, view.m_icon.x]).toEqual([100 - width, 86 - width])
  expect(view.m_left.text).toBe(12345)
  view.width += 10
  view.width -= 10
  expect([view.m_wide.x, view.m_wide.width]).toEqual([50 - width / 2, width])
})

test('texts come in the language that is set when the view is made; instances give titles and icons', () => {
  const id = fixturePackage({
    Label: { type: 'label', children: [child('text', 'title', { style: STYLE }), child('loader', 'icon')] },
  })
  const view = {
    children: [
      child('text', 'own', { style: STYLE, text: ['中文', 'English'] }),
      child('component', 'label', {
        of: `ui://${id}Label`,
        title: { word: 'hello' },
        icon: 'ui://nowhere_x',
      }),
    ],
  }
  texts.word = key => `${key} ${texts.language}`
  const chinese = fixture(view)
  texts.language = 1
  const english = fixture(view)
  texts.language = 0
  expect([chinese.m_own.text, chinese.m_label.title]).toEqual(['中文', 'hello 0'])
  expect([english.m_own.text, english.m_label.title, english.m_label.icon]).toEqual([
    'English',
    'hello 1',
    'ui://nowhere_x',
  ])
})

test('a picture of a package has its size at once, and its atlas page is fetched when it is drawn', async () => {
  const id = fixturePackage({}, { star: { page: 0, box: [0, 0, 40, 20], size: [20, 10] } })
  const asked: string[] = []
  loader.fetcher = {
    ...loader.fetcher,
    async bytes(url) {
      asked.push(url)
      return new ArrayBuffer(1)
    },
    image: async () => ({ width: 64, height: 64 }),
  }
  const view = fixture({
    children: [
      child('image', 'image', { src: `ui://${id}star` }),
      child('loader', 'loader', { src: `ui://${id}star`, fill: 'fit', place: [0, 0, 40, 40] }),
    ],
  })
  const { m_image: image, m_loader: frame } = view
  const { texture } = frame
  expect(image.displayObject.texture).toBe(texture)
  const shown = frame.displayObject.getChildAt(0)
  expect([shown.x, shown.y, shown.width, shown.height]).toEqual([0, 10, 40, 20])
  frame.autoSize = true
  expect([frame.width, frame.height]).toEqual([20, 10])

  expect(asked).toEqual([])
  // As the renderer asks.
  expect(texture.isReady).toBe(false)
  await vi.waitFor(() => expect(texture.isReady).toBe(true))
  expect(asked).toEqual(['resource/gui/page.png'])
  frame.url = ''
  expect(frame.texture).toBeUndefined()
})

test('a loader takes only the answer for the address that is set, and tries a failed one again', () => {
  const asked: string[] = []
  class Loader extends LoaderBase {
    protected override externalLoad(): void {
      this.address = this.address.replace('words/', 'words_en/')
      asked.push(this.address)
    }
    answer(url: string, texture?: Texture): void {
      if (texture) this.externalLoaded(texture, url)
      else this.externalFailed(url)
    }
  }
  const loader = new Loader()
  const picture = new Texture({ width: 5, height: 5 })
  loader.url = 'words/a.png'
  loader.url = 'b.png'
  loader.url = 'b.png'
  loader.answer('words_en/a.png', picture)
  expect([asked, loader.texture]).toEqual([['words_en/a.png', 'b.png'], undefined])
  loader.answer('b.png')
  loader.url = 'b.png'
  loader.answer('b.png', picture)
  loader.url = 'b.png'
  expect([asked.length, loader.texture]).toEqual([3, picture])
  loader.url = null
  loader.answer('b.png', picture)
  expect(loader.texture).toBeUndefined()
})

test('progress bars fill between empty and full, read as written, and leave a title that code has set', () => {
  const view = fixture({
    type: 'progress',
    children: [
      child('graph', 'bar', { place: [10, 0, 80, 10], follow: [0, 0, 1, 0] }),
      child('text', 'title', { style: STYLE }),
    ],
  }) as any
  const shown = (max: number, value: number): unknown[] => {
    view.max = max
    view.value = value
    return [view.m_bar.width, view.title, view.value]
  }
  expect(shown(10, 5)).toEqual([40, '5/10', 5])
  expect(shown(0, 5)).toEqual([0, '5/0', 5])
  expect(shown(10, -5)).toEqual([0, '-5/10', -5])
  expect(shown(10, 50)).toEqual([80, '50/10', 50])
  view.title = 'full'
  expect(shown(10, 5)).toEqual([40, 'full', 5])
  view.width = 120
  expect(view.m_bar.width).toBe(50)
})

test('a movie clip runs without end until played once, then rests on the last frame and tells', () => {
  const time = new TestTime()
  const { m_clip: clip } = fixture({
    children: [child('movieclip', 'clip', { frames: ['a', 'b', 'c'], ms: 100 })],
  })
  time.pass(350)
  expect(clip.url).toBe('a')
  let done = 0
  clip.timeScale = 2
  clip.play(() => done++)
  time.pass(149)
  expect([clip.url, done, clip.playing]).toEqual(['c', 0, true])
  time.pass(500)
  expect([clip.url, done, clip.playing]).toEqual(['c', 1, false])
})

test('a place for code shows one sprite at a time; an unknown address makes nothing', () => {
  const { m_holder: holder } = fixture({ children: [child('graph', 'holder')] })
  const [first, second] = [new Sprite(), new Sprite()]
  holder.setDisplay(first)
  holder.setDisplay(second)
  expect([first.parent, second.parent]).toEqual([undefined, holder.displayObject])
  second.removeSelf()
  holder.setDisplay(second)
  expect(second.parent).toBe(holder.displayObject)
  first.addChild(second)
  holder.setDisplay(null)
  expect(second.parent).toBe(first)
  expect([objectFactory.createByUrl('ui://nowhere_x'), objectFactory.create('no', 'Thing')]).toEqual([
    undefined,
    undefined,
  ])
})
