import { expect } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { chests } from '../../content/chests'
import { heroId } from '../../content/heroes'
import { countOf, stacksOf } from '../../server/bag'
import { lineUpOf } from '../../server/lineUps'
import type { Player } from './Player'

/** Every reward of the tutorial was paid once, every lesson learnt, and home is free. Leaves the player there. */
export async function expectTutorialDone(game: Player): Promise<void> {
  const { role } = game.onServer
  expect(countOf(role, ItemId.gold)).toBe(50 + 300 - 50 + chests.wooden.gold)
  expect([ItemId.diamond, heroId('king')].map(id => countOf(role, id))).toEqual([100, 1])
  expect(stacksOf(role).find(({ id }) => id === heroId('wizard'))?.level).toBe(2)
  // The king has taken the place of the rabbit, not that of a stronger hero.
  expect(lineUpOf(role, 1)).toEqual([101, 102, 103, 116, heroId('king')])
  // The last tap has led to a first battle.
  await game.see('ViewSelectMatch')
  expect(await game.sees('guide_mask')).toBe(false)
  await game.wait(500)
  await game.tap('ViewSelectMatch > btn_close')
  await game.seeNo('ViewSelectMatch')
}
