import { afterAll, expect, test } from 'vitest'
import { LayerControl } from '@/common/layers/LayerControl'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { HintAttrControl } from '@/modules/hint/attr/HintAttrControl'
import { HintControl } from '@/modules/hint/HintControl'
import { WorldChatHintControl } from '@/modules/hint/worldchat/WorldChatHintControl'
import { WorldNoticeTableData } from '@/staticdata/player'
import { WordTableData } from '@/staticdata/words'
import type { Component } from '@/uikit/Component'
import { rows } from '../content/rows'
import { useTables } from '../tools/tables/fixture'
import { startGame } from './play/startGame'

const game = await startGame()
await game.see('txt_percent', '100%')
OpeningScreen.getInstance().remove()
afterAll(() => game.stop())

const { TYPE_GOLDEN_LEAGUE: LEAGUE } = WorldChatHintControl
useTables(
  rows(WordTableData, [{ wordKey: 'utils_notEnough', ch: '%s不足' }]),
  rows(WorldNoticeTableData, [
    { id: 1, type: LEAGUE, duration: 3 },
    { id: 2, type: LEAGUE },
    { id: 3, type: 9, duration: 2 },
  ]),
)

const floating = (): string[] => {
  const { topMaxLayer } = LayerControl.getInstance()
  return Array.from({ length: topMaxLayer.numChildren }, (_, at) => {
    const item = topMaxLayer.getChildAt(at) as Component & Record<string, any>
    return (item.m_txt_content ?? item.m_txt_arrt).text
  })
}

test('of seven hints at once six float, each to its own end', async () => {
  const hints = HintControl.getInstance()
  hints.hint('utils_notEnough', undefined, '$& 钻石')
  expect(floating()).toEqual(['$& 钻石不足'])
  for (const text of ['a', 'b', 'c', 'd', 'e', 'f'] as string[]) hints.hint(text)
  expect(floating()).toEqual(['a', 'b', 'c', 'd', 'e', 'f'])
  await game.wait(1000)
  hints.hint('late' as string)
  await game.wait(1000)
  expect(floating()).toEqual(['late'])
  await game.wait(1000)
  expect(floating()).toEqual([])
})

test('refusals that take turns keep their two lines', async () => {
  const hints = HintControl.getInstance()
  for (const text of ['a', 'b', 'a', 'b', 'a', 'c'] as string[]) hints.hint(text)
  const { topMaxLayer } = LayerControl.getInstance()
  const heights = new Set(Array.from({ length: 6 }, (_, at) => topMaxLayer.getChildAt(at)!.y))
  expect(heights.size).toBe(3)
  await game.wait(3000)
})

test('a text of two lines stays long enough to be read', async () => {
  const text = 'A long text. '.repeat(6)
  HintControl.getInstance().hint(text)
  await game.wait(3000)
  expect(floating()).toEqual([text])
  await game.wait(1000)
  expect(floating()).toEqual([])
})

test('the gain of an upgrade takes the place of the one before', async () => {
  const gains = HintAttrControl.getInstance()
  gains.hint('+1')
  gains.hint('+2')
  expect(floating()).toEqual(['+2'])
  await game.wait(2000)
  expect(floating()).toEqual([])
})

test('world notices take turns in the open chat panel; one that came before it opened has the time it has left', async () => {
  const notices = WorldChatHintControl.getInstance()
  const sender = { level: 3, headID: 1, headUrl: '', headFrameID: 0, score: 0, nickName: 'Ann' }
  const panel = LayerControl.getInstance().UILayer
  const shown = (): string[] =>
    Array.from({ length: panel.numChildren }, (_, at) => (panel.getChildAt(at) as any).m_txt_content.text)
  const after = async (seconds: number): Promise<string[]> => {
    await game.wait(seconds * 1000)
    return shown()
  }
  notices.hint(1, 'unseen', sender)
  await game.wait(2100)
  expect(shown()).toEqual([])
  notices.container = () => panel
  notices.hint(1, 'first', sender)
  expect(shown()).toEqual(['unseen'])
  notices.hint(3, 'other', sender)
  notices.hint(2, 'last', sender)
  expect(await after(1.2)).toEqual(['first'])
  expect(await after(2.5)).toEqual(['first'])
  // Other news have no place there, but their time.
  expect(await after(1)).toEqual([])
  expect(await after(2)).toEqual(['last'])
  expect(await after(4)).toEqual(['last'])
  expect(await after(1)).toEqual([])
})
