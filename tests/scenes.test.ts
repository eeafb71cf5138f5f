import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { LayerControl } from '@/common/layers/LayerControl'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { dialog, homePage, panel, popView, type SceneEntry, SceneId } from '@/common/scene/sceneKinds'
import { Wish } from '@/common/scene/Wish'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { stage } from '@/engine/Stage'
import { GUIResources } from '@/guicode/GUIResources'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { role } from '@/modules/protocol/role'
import type { Component } from '@/uikit/Component'
import { child, fixturePackage } from '@/uikit/fixture'
import { objectFactory } from '@/uikit/objectFactory'
import { single } from '@/utils/single'
import { takeErrors } from './errors'
import { startGame } from './play/startGame'

const game = await startGame()
await game.see('txt_percent', '100%')
OpeningScreen.getInstance().remove()
afterAll(() => game.stop())

const scenes = SceneControl.getInstance()
const { Role_GuardQuestion: QUESTION } = role
const rows: Record<number, SceneEntry> = {}
vi.spyOn(XMLFirstControl.getInstance(), 'getResXMLObj').mockReturnValue(rows)

/** What the controls were told, in order. */
let told: string[]
beforeEach(() => {
  scenes.removeAllScene()
  told = []
})

type Screen = PanelControl<Component & Record<string, any>>

/** A screen of its own package, with buttons of 100 x 60, one below the other, and what a tap on each does. */
function screen(row: SceneEntry, buttons: Record<string, (its: Screen) => void> = {}, size = 300): Screen {
  const name = `screen${row.id}`
  const packageId = fixturePackage({
    [name]: {
      size: [size, size],
      children: Object.keys(buttons).map((button, at) =>
        child('graph', button, { place: [0, at * 60, 100, 60] }),
      ),
    },
  })
  const view = class {
    static readonly url = `ui://${packageId}${name}`
    static readonly createInstance = () => objectFactory.createByUrl(view.url)
  }
  rows[row.id] = row
  class Control extends PanelControl<any> {
    static readonly getInstance = single(() => new Control(view as any, row))

    override initOnceWhenOnShow(): void {
      for (const [button, tapped] of Object.entries(buttons))
        this.view[`m_${button}`].onClick(this, () => tapped(this))
    }
    override updateOnShow(): void {
      told.push(`+${row.id}`)
    }
    override updateOnAnimationComplete(): void {
      told.push(`!${row.id}`)
    }
    override updateOnHide(): void {
      told.push(`-${row.id}`)
    }
  }
  return Control.getInstance()
}

/** The same screen, but its files have yet to come. */
function late(its: Screen): Screen {
  vi.spyOn(GUIResources, 'getResUrlIds').mockReturnValueOnce('0')
  vi.spyOn(GUIResources, 'getResUrl').mockReturnValueOnce(`${its.scene.sceneId}.mp3`)
  its.scene.getSubloadlist()
  return its
}

const open = (): number[] => scenes.scenes().map(({ sceneId }) => sceneId)

/** Names of what stands on the common layer, the lowest first. */
const onLayer = (): string[] => {
  const { UILayer } = LayerControl.getInstance()
  return Array.from({ length: UILayer.numChildren }, (_, at) => UILayer.getChildAt(at)!.name)
}

test('a player opens a box, a full screen and a bubble over home, and comes back each time', async () => {
  const close = { btn_close: (its: Screen) => its.hideScene() }
  const gift = screen({ id: 901, ...dialog }, close)
  const heroes = screen({ id: 902, ...panel }, close)
  const bubble = screen({ id: 903, ...popView }, { btn_use: () => told.push('used') }, 100)
  const home = screen(
    { id: 14, ...homePage },
    {
      btn_gift: () => gift.scene.showScene(),
      btn_heroes: () => heroes.scene.showScene(),
      btn_bubble: its => bubble.scene.showPopView(its.view.m_btn_bubble, 4),
    },
  )
  home.scene.showScene()
  expect(scenes.isCheckNoSceneOpened()).toBe(true)

  await game.tap('btn_gift')
  await game.wait(400)
  // The mask takes what is meant for home, and a box must be answered.
  await game.tap('btn_heroes')
  expect(onLayer()).toEqual(['screen14', 'ViewModalMask', 'screen901'])
  await game.tap('btn_close')
  await game.wait(150)

  await game.tap('btn_heroes')
  expect(await game.screen()).not.toContain('screen14')
  await game.tap('btn_close')

  await game.tap('btn_bubble')
  await game.wait(400)
  expect([bubble.view.x, bubble.view.y]).toEqual([100, 180])
  // On a page of another size the button stands elsewhere.
  home.view.m_btn_bubble.y -= 20
  stage.event('resize')
  expect(bubble.view.y).toBe(160)
  await game.tap('btn_use')
  // A tap beside it closes it, unless something else must be answered first.
  scenes.isSpecialCannotRemoveByClickModal = true
  await game.tap('btn_gift')
  expect(open()).toEqual([14, 903])
  scenes.isSpecialCannotRemoveByClickModal = false
  await game.tap('btn_gift')
  await game.wait(150)
  expect(onLayer()).toEqual(['screen14'])
  expect(told).toEqual(['+14', '+901', '!901', '-901', '+902', '-902', '+903', '!903', 'used', '-903'])
})

test('a scene says which scenes stay open beside it; the mask lies under the highest that wants it', () => {
  const [lasting, second, third, fourth] = [
    screen({ id: 10, longtime: 1, mask: 1 }),
    screen({ id: 20 }),
    screen({ id: 30, union: '20' }),
    screen({ id: 40 }),
  ]
  for (const one of [lasting, second, third]) one.scene.showScene()
  expect(open()).toEqual([10, 20, 30])
  expect(onLayer()).toEqual(['ViewModalMask', 'screen10', 'screen20', 'screen30'])
  fourth.scene.showScene()
  expect(open()).toEqual([10, 40])
  fourth.scene.showScene()
  expect(told).toEqual(['+10', '+20', '+30', '-30', '-20', '+40', '-40', '+40'])
  scenes.popAaitityScene()
  expect(onLayer()).toEqual(['ViewModalMask', 'screen10'])
  scenes.removeAllScene()
  expect(onLayer()).toEqual([])
})

test('the page darkens under the first window and brightens behind the last, which takes no taps any more', async () => {
  const [window, second] = [926, 927].map(id => screen({ id, ...dialog }))
  const page = screen({ id: 928 }, { btn_go: () => told.push('tapped') }, 600)
  page.scene.showScene()
  window.scene.showScene()
  const mask = scenes.mask!
  expect(mask.alpha).toBeLessThan(0.1)
  await game.wait(200)
  second.scene.showScene()
  second.hideScene()
  expect(mask.alpha).toBe(0.6)
  await game.wait(400)
  window.hideScene()
  await game.wait(50)
  expect([mask.alpha < 0.6, onLayer()]).toEqual([true, ['screen928', 'ViewModalMask', 'screen926']])
  await game.tap('btn_go')
  expect(told).toContain('tapped')
  await game.wait(100)
  expect(onLayer()).toEqual(['screen928'])
})

test('who listens hears of every closing that was asked for, also of a scene that was not open', () => {
  const heard = vi.fn()
  const closed = screen({ id: 904 })
  scenes.on('EVENT_SCENE_CLOSE', heard, heard)
  closed.hideScene()
  expect(heard).toHaveBeenCalledExactlyOnceWith(closed.scene)
  expect(told).toEqual([])
})

test('a bubble closed while it springs up can be opened as a box, which must be answered', async () => {
  const quick = screen({ id: 905, ...dialog })
  quick.scene.showPopView(undefined)
  await game.wait(100)
  quick.hideScene()
  quick.scene.showScene()
  expect(told).toEqual(['+905', '-905', '+905'])
  await game.wait(400)
  quick.scene.__modal_clickHandler()
  expect([open(), quick.view.scaleX, quick.view.touchable]).toEqual([[905], 1, true])
})

test('while the layer mask is on, a scene takes no taps', async () => {
  const busy = screen({ id: 910 }, { btn_go: () => told.push('tapped') })
  busy.scene.showScene()
  busy.scene.layerMask = true
  await game.tap('btn_go')
  expect(told).toEqual(['+910'])
  busy.hideScene()
  busy.scene.showScene()
  await game.tap('btn_go')
  expect(told).toEqual(['+910', '-910', '+910', 'tapped'])
})

test('a control may open its scene again when it closes, or close it when it opens', async () => {
  const stubborn = screen({ id: 906 })
  stubborn.updateOnHide = () => stubborn.scene.showScene()
  stubborn.scene.showScene()
  stubborn.hideScene()
  stubborn.updateOnHide = () => {}
  const empty = screen({ id: 907, ...dialog })
  empty.updateOnShow = () => empty.hideScene()
  empty.scene.showScene()
  await game.wait(500)
  expect([open(), onLayer()]).toEqual([[906], ['screen906']])
})

test('a scene that is closed while its files are on their way stays closed', async () => {
  const [wanted, unwanted] = [908, 909].map(id => late(screen({ id, coexist: 1 })))
  wanted.scene.showScene()
  unwanted.scene.showScene()
  unwanted.hideScene()
  expect(open()).toEqual([])
  await game.wait(100)
  expect(open()).toEqual([908])
})

test('whoever opens something else while the server is asked is not called back', () => {
  const [below, page, other] = ([1, 1, 0] as const).map((coexist, at) => screen({ id: 921 + at, coexist }))
  below.scene.showScene()
  page.scene.showScene()
  const [awaited, forgotten, late] = [1, 2, 3].map(() => new Wish(QUESTION))
  page.hideScene()
  expect(awaited.end()).toBe(true)
  other.scene.showScene()
  expect(forgotten.end()).toBe(false)
  other.hideScene()
  scenes.removePanels()
  expect(late.end()).toBe(false)
})

test('a question that the server cannot answer leaves no sign of waiting', () => {
  new Wish(QUESTION)
  const line = MessageManager.getInstance().getSocketByType(SocketType.logic)
  line.event('EVENT_REFUSED', QUESTION.id)
  expect(PanelSubloadingControl.getInstance().isLoading).toBe(false)
})

test('who goes back to the login finds no panel there, but the notice that says why', async () => {
  screen({ id: 911, ...panel }).scene.showScene()
  screen({ id: 912, ...dialog, longtime: 1 }).scene.showScene()
  late(screen({ id: 913, ...panel })).scene.showScene()
  GameStateControl.getInstance().clearWhenResetGameToLogin()
  await game.wait(100)
  expect(open()).toEqual([912])
})

test('a panel whose view is missing leaves the others as they are', () => {
  const home = screen({ id: 914 })
  const broken = screen({ id: 915, ...panel })
  home.scene.showScene()
  vi.spyOn(objectFactory, 'createByUrl').mockReturnValueOnce(undefined)
  broken.scene.showScene()
  expect([open(), home.view.visible]).toEqual([[914], true])
  expect(takeErrors()).toHaveLength(1)
})

test('a panel that closes under boxes shows again what it hid', () => {
  const [below, hiding, ...boxes] = [
    screen({ id: 916 }),
    screen({ id: 917, ...panel }),
    screen({ id: 918, ...dialog }),
    screen({ id: 919, ...dialog }),
  ]
  for (const one of [below, hiding, ...boxes]) one.scene.showScene()
  expect(below.view.visible).toBe(false)
  hiding.hideScene()
  expect(below.view.visible).toBe(true)
})

test('where players may not chat, the chat panel says so and stays closed', () => {
  vi.stubGlobal('__isShieldShareAndChat', true)
  const hint = vi.spyOn(HintControl.getInstance(), 'hint')
  screen({ id: SceneId.chat }).scene.showScene()
  expect([open(), hint.mock.lastCall]).toEqual([[], ['txt_share_chat_shield']])
})
