import { afterAll, expect, test, vi } from 'vitest'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { dialog } from '@/common/scene/sceneKinds'
import { Dispatcher } from '@/engine/Dispatcher'
import { UI_TabCommon } from '@/guicode/viewuicode/basic_component'
import { UI_ViewGameAdvance } from '@/guicode/viewuicode/game_advance'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { PartControl } from '@/modules/panels/PartControl'
import { isRefused } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { Refusal } from '@/modules/protocol/Refusal'
import { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { item } from '../content/rows'
import { give } from '../server/bag'
import { now } from '../server/time'
import { newPlayer } from './play/startGame'
import { tap } from './play/steps'

const game = await newPlayer()
afterAll(() => game.stop())

const store = new Dispatcher<'CHANGE'>()
const scene = { id: 12998, ...dialog }
XMLFirstControl.getInstance().getResXMLObj('ui_scene.xml')![scene.id] = scene
const told: string[] = []
const state = { isLocked: true, isWanted: true, hasThird: false }

class Part extends PartControl {
  override updateOnShow = () => void told.push('part shown')
  override updateOnHide = () => void told.push('part hidden')
}

class Sample extends PanelControl<UI_ViewGameAdvance> {
  static readonly getInstance = single(() => new Sample(UI_ViewGameAdvance, scene))
  argument = ''
  drawings = 0
  gold = 0
  declare tabs: Tabs<'first' | 'second' | 'third'>

  override initOnceWhenOnShow(): void {
    const [first, second, third] = ['first', 'second', 'third'].map((name, at) =>
      Object.assign(this.view.addChild(UI_TabCommon.createInstance()), { name, x: 40 + 150 * at, y: 120 }),
    )
    this.tabs = new Tabs(this, {
      first: { button: first },
      second: {
        button: second,
        part: new Part(new Component()),
        wanted: () => state.isWanted,
        mayOpen: () => !state.isLocked,
        redPoint: () => state.isLocked,
      },
      third: { button: third, wanted: () => state.hasThird },
    })
  }
  override updateOnShow = () => this.watch(store, 'CHANGE')
  override updateOnHide(): void {
    this.argument = ''
  }
  protected override draw = () => {
    this.drawings++
    this.gold = VOItemControl.getInstance().getCountByStaticId(ItemId.gold)
  }
}

const panel = Sample.getInstance()

async function open(argument: string): Promise<void> {
  panel.argument = argument
  panel.scene.showScene()
  await game.see('ViewGameAdvance')
  await game.wait(500)
}

test('a panel is drawn once for the changes of a frame, and keeps new arguments when it is opened again', async () => {
  await open('one')
  await open('two')
  panel.drawings = 0
  for (let change = 0; change < 3; change++) store.event('CHANGE')
  await game.wait(100)
  expect([panel.argument, panel.drawings]).toEqual(['two', 1])
})

test('a panel that shows the purse follows it, without watching for it', async () => {
  const { gold } = panel
  give(game.onServer.role, [item(ItemId.gold, 5)])
  await game.until('the new amount', () => panel.gold === gold + 5)
})

test('a locked tab springs back; one that is no longer wanted gives way to the first', async () => {
  await game.see('second > img_point')
  await tap(game, 'second')
  expect([panel.tabs.current, panel.view.getChild<UI_TabCommon>('second')!.selected]).toEqual([
    'first',
    false,
  ])
  state.isLocked = false
  await tap(game, 'second')
  expect([panel.tabs.current, await game.sees('second > img_point')]).toEqual(['second', false])
  state.isWanted = false
  store.event('CHANGE')
  await game.seeNo('second')
  expect([panel.tabs.current, told]).toEqual(['first', ['part shown', 'part hidden']])
  // What the player does there may bring up another tab, which doesn't take them away.
  state.hasThird = true
  store.event('CHANGE')
  await game.see('third')
  expect(panel.tabs.current).toBe('first')
})

test('a countdown tells of its end once, and closing lets go of all', async () => {
  const [short, long, ended] = [{ text: '' }, { text: '' }, vi.fn()]
  panel.countdown(short, now() + 2, { ended })
  panel.countdown(long, () => 90_000 - ended.mock.calls.length * 7200)
  expect(long.text).toBe('1天1小时')
  await game.wait(4000)
  expect([short.text, long.text, ended.mock.calls.length]).toEqual(['0秒', '23小时', 1])
  await tap(game, 'btn_close')
  ended()
  await game.wait(1000)
  expect([panel.isOnStage, panel.argument, store.hasListener('CHANGE'), long.text]).toEqual([
    false,
    '',
    false,
    '23小时',
  ])
})

test.each([
  [{ errCode: 3 }, '没有可以删除的邮件'],
  [{ errorcode: Refusal.lacking }, '道具不足'],
  [{ error: 77 }, '操作失败（77）'],
])('the refusal %j says "%s"', async (reply, text) => {
  expect(isRefused(reply, { 3: 'mail_nothing_to_delete' })).toBe(true)
  await game.see(text)
})
