import type { BattleGear } from '../../content/gear/all'
import { Robot } from '../../content/robots'
import type { BattleSetup, PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { NetMod, Side } from '../../src/modules/battle/base/kinds'

export const USUAL_DECK = [101, 102, 103, 104, 105]

/** Robots that play as people do: one taps what lights up, the other thinks for a second. */
export const PLAYERS: Readonly<Record<string, number>> = { careless: Robot.easy, sensible: Robot.plain }

/** A player whose heroes are as they come. With a robot configuration, a robot plays. */
export const playerOf = (roleID: string, deck: readonly number[], aiid?: number): PlayerSetup => ({
  roleID,
  score: 0,
  aiid,
  heroes: deck.map((heroID, at) => ({ heroID, heroUUID: `${at + 1}`, level: 1 })),
})

/** The same player with what they bring besides their heroes, such as `drawGear` gives. */
export const withGear = (player: PlayerSetup, { weapons, ...gear }: Partial<BattleGear>): PlayerSetup => ({
  ...player,
  ...gear,
  heroes: player.heroes.map(hero => ({ ...hero, weapon: weapons?.[hero.heroID] })),
})

/** A ladder battle that this client computes alone. Everything left to chance follows from the seed. */
export const ladderBattle = (seed: number, players: BattleSetup['players']): BattleSetup => ({
  fightType: FightType.ladder,
  fightPattern: 1,
  netMod: NetMod.robot,
  homeaway: Side.home,
  campaignId: 1,
  chanceSeed: seed,
  players,
})

/** Two robots of the same skill, with the same deck. */
export const robotBattle = (seed: number): BattleSetup =>
  ladderBattle(seed, [playerOf('1', USUAL_DECK, Robot.hard), playerOf('2', USUAL_DECK, Robot.hard)])

/** A person against a robot. */
export const againstRobot = (seed: number, deck = USUAL_DECK, aiid: number = Robot.middle): BattleSetup =>
  ladderBattle(seed, [playerOf('1', deck), playerOf('2', USUAL_DECK, aiid)])
