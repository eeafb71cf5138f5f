/*
 * Puts the heroes on a battle board in groups and films each group in four tower states. For each
 * group it enters a new battle against a robot, deploys the heroes through the game's own player
 * actions, then switches their towers to one state after another. The moments table decides both
 * which states are filmed and at which times.
 */
import { allHeroes } from '../../content/heroes'
import { TowerState } from '../../src/modules/battle/base/kinds'
import { againstRobot } from '../../tools/battle/setups'
import { film } from '../play/film'
import type { PageGame } from '../play/startPage'
import type { Tour } from '../play/Tour'

const SQUARES = 15
const ids = allHeroes.map(({ id }) => id)

/** When each movement says most. */
const moments = {
  building: [150, 250],
  attack: [100, 200],
  skill: [200, 300],
  locked: [100],
} satisfies Partial<Record<keyof typeof TowerState, number[]>>

/** All heroes as they come, attack, leap and are locked, a board of them at a time. */
export default (async (game, station) => {
  // With 40 heroes the boards start at 0, 15 and 30, and the last one holds 10.
  for (let first = 0; first < ids.length; first += SQUARES) {
    const heroes = ids.slice(first, first + SQUARES)
    await game.enterBattle(againstRobot(7, heroes))
    await game.see('random_dice_me')
    await deploy(game, heroes)
    await station('board')
    for (const [state, times] of Object.entries(moments))
      await film(game, station, state, () => enter(game, TowerState[state as keyof typeof moments]), times)
  }
}) satisfies Tour

const deploy = (game: PageGame, heroes: readonly number[]): Promise<void> =>
  game.inBattle(({ PlayerActions }, deck) => {
    // Squares count from 1, so the hero at index 0 stands on square 1 and a full board ends on 15.
    for (const [at, heroId] of deck.entries())
      PlayerActions.getInstance().act({ type: 'deploy', camp: 1, heroId, square: at + 1 })
  }, heroes)

/** All at once. */
const enter = (game: PageGame, state: number): Promise<void> =>
  game.inBattle(({ PveTowerControl }, next) => {
    // Camp 1 is the camp deploy fills, so the other side's towers keep their state.
    for (const tower of PveTowerControl.getInstance().getTowerArrayByCamp(1)) tower.switchState(next)
  }, state)
