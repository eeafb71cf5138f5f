import { allHeroes, type HeroName } from '../../content/heroes'
import { Duelist } from '../play/Duelist'
import { fieldDeck } from '../play/fieldDeck'
import type { Tour } from '../play/Tour'

/** Heroes that mark squares, and heroes that change and count. */
const DECKS: readonly (readonly HeroName[])[] = [
  ['weaver', 'lich', 'sage', 'koala', 'berserker'],
  ['monkey', 'gunner', 'bigShot', 'boxer', 'cupid'],
]

export default (async (game, station) => {
  const duelist = new Duelist(game)
  for (const deck of DECKS) {
    const ids = deck.map(name => allHeroes.find(hero => hero.name === name)!.id)
    fieldDeck(game.onServer.role, ids, 10)
    await duelist.findBattle()
    const isRunning = await duelist.play(35_000)
    await station(`${deck[0]} and friends`, undefined, 1200)
    if (isRunning) await duelist.giveUp()
    await duelist.goHome()
  }
  await game.tap('list_hero_cultivate_main')
  await station('heroes', 'list_have_hero')
  await game.tap('hero_150004')
  await game.wait(500)
  await game.tap('page_skill')
  await station('a long text')
  await game.tap('awakening_2')
  await station('awakened skills', 'ViewAwakeSkillInfo')
}) satisfies Tour
