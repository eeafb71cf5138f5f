import { FightType } from '@/modules/battle/base/fightTypes'
import { bosses } from '../../content/skeletons/bosses'
import { monsters } from '../../content/skeletons/monsters'
import { ladderBattle, playerOf, USUAL_DECK } from '../../tools/battle/setups'
import { type Board, Director } from '../play/Director'
import type { Tour } from '../play/Tour'

const duel = ladderBattle(7, [playerOf('1', USUAL_DECK), playerOf('2', USUAL_DECK)])
const fields = {
  duel,
  partners: { ...duel, fightType: FightType.cooperation, fightPattern: 2, campaignId: 821001 },
}
/** Each hero with different stars, from one to seven. */
const stairs: Board = Array.from({ length: 15 }, (_, at) => [at + 1, at % 5, 1 + (at % 7)])
const sorts = Object.values(monsters)
const heap = Array.from({ length: 20 }, (_, at) => sorts[at % sorts.length].id)
const [chief, giant] = [bosses.trollChief.id, bosses.stoneGiant.id]

/** Boards with all stars, bosses on each stretch of their path, and twenty monsters on one spot: who is strong must show. */
export default (async (game, station) => {
  const director = new Director(game, station)
  for (const [name, setup] of Object.entries(fields)) {
    await game.enterBattle(setup)
    await game.see('random_dice_me')
    await director.arrange(stairs)
    for (const distance of [200, 450, 650]) {
      await director.place([chief], distance)
      await director.place([giant], distance + 120, false)
      await station(`${name}, bosses at ${distance}`, undefined, 2500)
      await director.place(heap, distance)
      await station(`${name}, twenty at ${distance}`, undefined, 2500)
    }
  }
}) satisfies Tour
