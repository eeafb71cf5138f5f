import { deflateSync } from 'fflate'
import { expect, it, onTestFinished } from 'vitest'
import { allHeroes } from '../../content/heroes'
import { Robot } from '../../content/robots'
import { play } from '../../tools/battle/play'
import { ladderBattle, playerOf, robotBattle } from '../../tools/battle/setups'
import { useContent } from '../../tools/battle/useContent'
import { openPage } from '../../tools/page/open'
import { contentRows, entriesPack } from '../../tools/tables/build'
import { packEntries } from '../../tools/tables/pack'
import { blocksOf } from '../../tools/tables/rows'
import type { PlayAll } from './battle'

const awakened = (roleID: string, from: number, robot: number) => ({
  ...playerOf(roleID, [], robot),
  heroes: [...allHeroes, ...allHeroes].slice(from, from + 5).map(({ id }) => ({ heroID: id, level: 10 })),
})

it('computes the same battles in Chromium as in Node, with every hero', async () => {
  const setups = [
    robotBattle(7),
    ...Array.from({ length: Math.ceil(allHeroes.length / 10) }, (_, i) =>
      ladderBattle(8 + i, [awakened('1', 10 * i, Robot.hard), awakened('2', 10 * i + 5, Robot.middle)]),
    ),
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
  expect(inNode.map(({ camps }) => camps[0].kills > 0)).toEqual(setups.map(() => true))
})
