/*
 * Turns each hint into one call to the hud, made of a kind from `Advice` and one or two places,
 * and keeps no state.
 */
import { single } from '@/utils/single'
import { hud } from '../seams/hud'
import { VOPveControl } from '../vos/VOPveControl'

export const Advice = { levelUp: 1, summon: 2, merge: 3 } as const
const AT_SUMMON_BUTTON = 5

/** Turns the helper's choice into a hint. */
export class HelperActionControl {
  static readonly getInstance = single(() => new HelperActionControl())

  randomTower(_camp: number): void {
    hud.setHelper(Advice.summon, AT_SUMMON_BUTTON)
  }

  mixTower(_camp: number, first: number, second: number): void {
    hud.setHelper(Advice.merge, first, second)
  }

  levelupTower(heroId: number): void {
    // The hud gets the hero's place in the player's list, counted from 0, instead of the id: the
    // third hero gives 2.
    const place = VOPveControl.getInstance().m_playerInfoMe.m_heroList.findIndex(
      ({ heroID }) => heroID === heroId,
    )
    hud.setHelper(Advice.levelUp, place)
  }

  hide(): void {
    hud.hideHelper()
  }
}
