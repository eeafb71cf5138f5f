/*
 * Runs the asset classes against a fetcher that serves bytes from a map in memory, so that
 * addresses, shared fetches, caching and retries show without a network. A test usually puts files
 * in the map, asks for them, lets the fetches end with `come` and compares what was delivered. The
 * map and the singletons with their caches live on from test to test; only the list of fetched
 * addresses and the mocks start afresh. A new test therefore needs file names that no other one
 * uses.
 */
import { deflateSync } from 'fflate'
import { beforeEach, expect, test, vi } from 'vitest'
import { XMLControl } from '@/common/configs/XMLControl'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { UILoader } from '@/common/uikit_extension/UILoader'
import { Bytes } from '@/engine/Bytes'
import { loader } from '@/engine/Loader'
import { LogUtils } from '@/utils/LogUtils'
import { packEntries } from '../../../tools/tables/pack'
import { AssetControl } from './AssetControl'
import { AssetProxyGame } from './AssetProxyGame'
import { AssetType } from './AssetType'
import { AssetUrlControl } from './AssetUrlControl'
import { LoaderControl } from './load/LoaderControl'
import { AbsLoadMsg } from './load/msg/AbsLoadMsg'

const assets = AssetControl.getInstance()
const files = new Map<string, Uint8Array>()
let fetched: string[]

// An address that is not in the map yields undefined, which counts as a failed fetch. `slice`
// copies, so the buffer handed out is exactly as long as the file and the stored bytes stay
// untouched.
loader.fetcher = {
  async bytes(url) {
    fetched.push(url)
    return files.get(url)?.slice().buffer
  },
  // The width is the file's size in bytes: a picture put with size 5 is 5 wide, which tells the
  // tests whose bytes arrived.
  image: async ({ byteLength }) => ({ width: byteLength, height: 1 }),
  sound: async data => data,
}

beforeEach(() => {
  fetched = []
  vi.restoreAllMocks()
})

const put = (name: string, size = 1): void => void files.set(`resource/${name}`, new Uint8Array(size))
/**
 * The fetcher above answers through promises alone, and their callbacks run before a timer's does.
 */
const come = (): Promise<unknown> => new Promise(done => setTimeout(done))

const show = (url: string): UILoader => Object.assign(new UILoader(), { url })

// The third loader is checked without waiting, so its texture can only come from the cache.
test('two loaders ask for one picture: one fetch fills both, and a third shows it at once', async () => {
  put('icon/a.png', 5)
  const both = [show('icon/a.png'), show('icon/a.png')]
  await come()
  expect(fetched).toEqual(['resource/icon/a.png'])
  expect(both.map(one => one.texture?.width)).toEqual([5, 5])
  expect(show('icon/a.png').texture).toBe(both[0].texture)
})

// The file is never put: the fetch fails, and only the address it asked for counts.
test('pictures with words come from the folder of the language', async () => {
  vi.spyOn(LanguageContorl.getInstance(), 'getResourceUrl').mockReturnValue('__wordDynamics_en/')
  show('__wordDynamics/a.png')
  await come()
  expect(fetched).toEqual(['resource/__wordDynamics_en/a.png'])
})

// `missing.png` doesn't exist either, so any texture on `moved` could only be the late one of
// `slow.png`.
test('a picture that comes late goes to nobody who has another address by now', async () => {
  put('slow.png', 3)
  const cleared = show('slow.png')
  const moved = show('slow.png')
  cleared.url = ''
  moved.url = 'missing.png'
  await come()
  expect([cleared.texture, moved.texture]).toEqual([undefined, undefined])
})

// The first fetch fails, and the target puts the file and asks again while it is being told.
// `AbsLoadMsg` leaves the list of running requests before it tells anybody; otherwise the second
// request would join one that is just ending and be cleared with it. The length check stops the
// target after its second answer.
test('a target that tries again inside its answer gets another fetch and its end', async () => {
  const data: unknown[] = []
  const target = {
    onCompleteResource(msg: { data: unknown }) {
      data.push(msg.data)
      if (data.length > 1) return
      put('again.png')
      assets.loadAsset('again.png', AssetType.picture, target)
    },
  }
  assets.loadAsset('again.png', AssetType.picture, target)
  await come()
  await come()
  expect(data).toEqual([undefined, assets.getTexture('again.png')])
})

// `plain` comes without a parameter, `followed` brings 1, and the 2 of the repeated `plain` is too
// late, as `??=` fills only a gap. In the expected list the leading 1 is the share loaded, told to
// `followed` alone; the other two are the parameter.
test('who waits for one address is told once, in order, with the first parameter that came', async () => {
  put('b.png')
  const told: unknown[] = []
  const target = (name: string) => ({
    onCompleteResource: ({ param }: { param: unknown }) => told.push([name, param]),
  })
  const followed = { ...target('followed'), onProgressResource: (share: number) => told.push(share) }
  const plain = target('plain')
  for (const [to, param] of [
    [plain, undefined],
    [followed, 1],
    [plain, 2],
  ] as const)
    LoaderControl.getInstance().addLoadMsg(
      Object.assign(new AbsLoadMsg(), { url: 'resource/b.png', param }),
      to,
    )
  await come()
  expect(told).toEqual([1, ['plain', 1], ['followed', 1]])
})

// Clearing by type takes the battle texture and leaves the other, which then goes by name. The
// second `load` has to bring back both.
test('textures are freed by name or type and can be had again; what was never there is not', async () => {
  const names = ['t/battle.png', 't/home.png', 't/missing.png']
  const done = { onCompleteResource() {} }
  for (const name of names.slice(0, 2)) put(name)
  const load = async (): Promise<boolean[]> => {
    for (const name of names)
      assets.loadAsset(name, name.includes('battle') ? AssetType.battle : AssetType.picture, done)
    await come()
    return names.map(name => assets.hasTexture(name))
  }
  expect(await load()).toEqual([true, true, false])
  assets.clearTextureByType(AssetType.battle)
  expect(names.map(name => assets.hasTexture(name))).toEqual([false, true, false])
  assets.clearTexture(names[1])
  expect(assets.hasTexture(names[1])).toBe(false)
  expect(await load()).toEqual([true, true, false])
})

// Three states follow each other: no file, three bytes that are no pack, a good pack. The damaged
// bytes do reach the cache, so the last step works only if they don't answer the third request.
// The control is a new one because an opened pack is kept for good.
test('a damaged configuration is fetched anew when the player tries again', async () => {
  vi.spyOn(LogUtils, 'error').mockReturnValue()
  const control = new XMLControl()
  const load = (): Promise<void> =>
    new Promise(done =>
      assets.loadAsset('cfg/config.data', AssetType.data, { onCompleteResource: () => done() }),
    )
  await load()
  expect([assets.hasArrayBuffer('cfg/config.data'), control.parse()]).toEqual([false, false])
  put('cfg/config.data', 3)
  await load()
  expect([assets.hasArrayBuffer('cfg/config.data'), control.parse()]).toEqual([true, false])
  files.set('resource/cfg/config.data', deflateSync(packEntries({ a: 1 })))
  await load()
  expect([control.parse(), control.getResXMLObj('a')]).toEqual([true, 1])
})

// `load` writes the full address into the list itself. The same list goes in twice to show that
// `resource/` isn't put in front a second time.
test('lists for the proxy bear the addresses by which their files are found, also when loaded again', async () => {
  put('gui/a.fui', 2)
  const list = [{ url: 'gui/a.fui', type: 'arraybuffer' }]
  const proxy = AssetProxyGame.getInstance()
  proxy.load(list)
  proxy.load(list)
  await come()
  expect(list[0].url).toBe('resource/gui/a.fui')
  expect(proxy.getRes(list[0].url)).toHaveProperty('byteLength', 2)
})

// File 6 names folder 5, which gives `resource/ui/a.png`, published as 77; capitals don't matter.
// The first call must come before `parse`: it shows that an unread map isn't remembered as an
// empty one.
test('published names of files hold once the first configuration is read', () => {
  const urls = AssetUrlControl.getInstance()
  expect(urls.translateUrl('Resource/UI/A.png', true)).toBe('Resource/UI/A.png')
  const map = { 5: { n: 'resource/ui/', s: '', id: '' }, 6: { n: '5', s: 'a.png', id: '77' } }
  const config = new Bytes(packEntries({ 'resMap.xml': map }))
  config.endian = 'bigEndian'
  XMLFirstControl.getInstance().parse(config)
  expect(urls.translateUrl('Resource/UI/A.png', true)).toBe('resource/dynamic/77')
  expect(urls.translateUrl('Resource/UI/A.png')).toBe('Resource/UI/A.png')
  expect(urls.translateUrl('resource/ui/b.png', true)).toBe('resource/ui/b.png')
})
