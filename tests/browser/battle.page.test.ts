import { deflateSync } from 'fflate'
import { expect, it, onTestFinished } from 'vitest'
import { Robot } from '../../content/robots'
import { play } from '../../tools/battle/play'
import { ladderBattle, playerOf, robotBattle } from '../../tools/battle/setups'
import { useContent } from '../../tools/battle/useContent'
import { openPage } from '../../tools/openPage'
import { contentRows, entriesPack } from '../../tools/tables/build'
import { packEntries } from '../../tools/tables/pack'
import { blocksOf } from '../../tools/tables/rows'
import type { PlayAll } from './battle'

it('computes the same battles in Chromium as in Node, with every hero', { timeout: 180_000 }, async () => {
  const setups = [
    robotBattle(7),
    ladderBattle(8, [
      playerOf('1', [106, 107, 108, 109, 110, 111], Robot.hard),
      playerOf('2', [112, 113, 114, 115, 116], Robot.middle),
    ]),
  ]
  const open = await openPage('tests/browser/battle.ts')
  onTestFinished(open.close)
  await open.page.waitForFunction('window.playAll')
  const tables = deflateSync(packEntries(blocksOf(contentRows()).blocks))
  const handed: Parameters<PlayAll> = [[...tables], [...entriesPack()], setups]
  const inChromium = await open.page.evaluate(`playAll(...${JSON.stringify(handed)})`)
  useContent()
  const inNode = setups.map(setup => play(setup))
  expect(inChromium).toEqual(inNode)
  expect(inNode.map(({ camps }) => camps[0].kills > 0)).toEqual([true, true])
})
