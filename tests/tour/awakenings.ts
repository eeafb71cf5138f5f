/*
 * Stages two fights with awakened decks against a crowd of goblins, then adds three bosses to the
 * second fight. Code run inside the battle moves its clock, deploys heroes and places monsters;
 * pictures follow after real waiting time. Ids are passed in as arguments.
 */
import { allHeroes, type HeroName } from '../../content/heroes'
import { Awakening } from '../../content/roster/terms'
import { bosses } from '../../content/skeletons/bosses'
import { monsters } from '../../content/skeletons/monsters'
import { againstRobot } from '../../tools/battle/setups'
import type { Tour } from '../play/Tour'

const DECKS: readonly HeroName[][] = [
  ['koala', 'lich', 'phantom', 'sprout', 'dragon'],
  ['genie', 'rabbit', 'vampire', 'princess', 'riddler'],
]
const SHACKLING = [bosses.ghostCaptain.id, bosses.jailer.id, bosses.ironBoar.id]

/** What awakened heroes do to monsters, and bosses to them. */
export default (async (game, station) => {
  for (const names of DECKS) {
    const ids = names.map(name => allHeroes.find(hero => hero.name === name)!.id)
    const setup = againstRobot(3, ids)
    const [own, other] = setup.players
    // The heroes are copied with a new level, so the setup's own objects stay unchanged.
    const heroes = own.heroes.map(hero => ({ ...hero, level: Awakening.second }))
    await game.enterBattle({ ...setup, players: [{ ...own, heroes }, other] })
    await game.inBattle(
      ({ BattleLoop, PlayerActions, PveMonsterControl }, [deck, crowd]) => {
        // The battle is run ahead to tick 100 before anyone is deployed.
        while (BattleLoop.getInstance().ticks < 100) BattleLoop.getInstance().tick()
        // Five heroes take squares 6 to 10.
        for (const [i, heroId] of deck.entries())
          PlayerActions.getInstance().act({ type: 'deploy', camp: 1, heroId, square: i + 6 })
        // Nine goblins stand 70 apart, at distances 100 to 660.
        for (let i = 0; i < 9; i++)
          PveMonsterControl.getInstance().addMonster({
            id: crowd,
            homeaway: 1,
            kind: 6,
            hp: 3000,
            speed: 25,
            distance: 100 + 70 * i,
          })
      },
      [ids, monsters.goblin.id] as const,
    )
    for (const wait of [5000, 6000, 4500]) await station(names.join(' '), undefined, wait)
  }
  // With speed 0 and a million hit points the bosses stay at 300, 500 and 700 for both pictures.
  await game.inBattle(({ PveMonsterControl }, ids) => {
    for (const [i, id] of ids.entries())
      PveMonsterControl.getInstance().addMonster({
        id,
        homeaway: 1,
        kind: 6,
        hp: 1e6,
        speed: 0,
        distance: 300 + 200 * i,
      })
  }, SHACKLING)
  await station('bosses', undefined, 4500)
  await station('shackled', undefined, 3000)
}) satisfies Tour
