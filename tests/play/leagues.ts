import { allHeroes, Job } from '../../content/heroes'
import { startEvent } from '../../server/events/course'
import { ownableHeroes } from '../../server/fighters'
import { heroesOf } from '../../server/heroes'
import { isPlayed, leagueNow } from '../../server/leagues/kingLeague'
import { tellLineUps } from '../../server/lineUpRecords'
import { lineUps } from '../../server/lineUps'
import { taskOf } from '../../server/tasks'
import { now } from '../../server/time'
import { Duelist } from './Duelist'
import type { Player } from './Player'
import type { NodeGame } from './startGame'

/** The gold league's client types. */
export const GoldForm = { plain: 26001, banPick: 26002, threeTeams: 26003 } as const
/** The king league's forms, by their place in a season. */
export const KingForm = { plain: 1, banPick: 2, allStars: 3, threeTeams: 4 } as const

/** They all fit on the first tab of qualities. */
export const commonHeroes = allHeroes.filter(({ quality }) => quality === 1).map(({ id }) => id)

/** Short enough for its matches to be played from the first day on. */
export const startGoldLeague = (game: Player, form: number): void =>
  startEvent(game.onServer.role, form, { days: 3 })

export async function openGoldLeague(game: Player): Promise<void> {
  await game.wait(300)
  await game.tap('ButtonHomeGoldLeague')
  await game.see('ViewGoldLeagueMain')
}

/** Days pass until a new king league of that form has some days left. */
export async function reachKingLeague(game: NodeGame, form: number): Promise<void> {
  const before = leagueNow()!.id
  const isReached = (league = leagueNow()!) =>
    league.id > before && league.id % 4 === form % 4 && isPlayed(league) && league.endTime - now() > 86_400
  while (!isReached()) await game.passDays(1)
  await game.reachHome()
}

/** Three teams of the role's heroes that can fight by themselves. */
export function fillThreeTeams({ onServer: { role } }: Player): void {
  const fighters = ownableHeroes().filter(({ heroJob }) => heroJob !== Job.support)
  const ids = heroesOf(role)
    .map(({ id }) => id)
    .filter(id => fighters.some(hero => hero.id === id))
  for (const arrayId of [6, 7, 8]) lineUps(role).arrays[arrayId] = ids.splice(0, 5)
  tellLineUps(role)
}

const KILLS = 811120

/** As the first achievement for them counts. */
export const killsOf = ({ onServer: { role } }: Player): number => taskOf(role, KILLS)!.taskCount

export async function onTheField(game: Player): Promise<void> {
  await game.see('random_dice_me')
  for (const cover of ['ViewGameSubloading', 'ViewBattleArraySelect']) await game.seeNo(cover)
}

/** Played with the finger; or left to the monsters. */
export async function fight(game: Player, how: 'play' | 'idle'): Promise<void> {
  await onTheField(game)
  if (how === 'play') await new Duelist(game).play()
  else await new Duelist(game).skip(600_000)
}
