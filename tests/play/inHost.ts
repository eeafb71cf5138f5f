import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import type { Player } from './Player'

/** By then all entrances have come that wait for the first victories. */
export const TROPHIES_IN_HOST = 90

/** A host takes its new player straight to the choice of a name; some ask for two agreements first. */
export async function arriveInHost(game: Player): Promise<void> {
  await game.until('the choice of a name', async () => {
    await game.tapIfThere('button_yes')
    return game.sees('btn_create')
  })
  await game.wait(500)
  await game.tap('btn_create')
  await game.reachHome()
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_SCORE, TROPHIES_IN_HOST)
}

/** Opens an entrance that stands in the gift panel. */
export async function openGift(game: Player, entrance: string): Promise<void> {
  await game.tap('entrance_gifts')
  await game.see(entrance)
  await game.wait(600)
  await game.tap(entrance)
  await game.wait(600)
}
