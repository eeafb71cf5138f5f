/*
 * Fills the field with five chosen heroes under a season's buff, then pictures the card badges,
 * the gathered attributes and the list of buffs. The heroes are summoned and merged by code inside
 * the battle, so no taps are needed until the boxes are opened.
 */
import { allHeroes, type HeroName } from '../../content/heroes'
import { seasonBuff, seasons } from '../../content/seasons'
import { againstRobot } from '../../tools/battle/setups'
import type { Tour } from '../play/Tour'

const names: HeroName[] = ['smith', 'captain', 'gunner', 'pixiu', 'anubis']

/** What the cards of heroes show who count something, and the boxes that open over the field. */
export default (async (game, station) => {
  const deck = names.map(name => allHeroes.find(hero => hero.name === name)!.id)
  await game.enterBattle({ ...againstRobot(3, deck), sceneBuffs: [seasonBuff(seasons[0].id)] })
  await game.inBattle(({ PlayerActions, VOPveControl }) => {
    // Points come first, so that the fourteen summons can be paid for; the merging then tries
    // every pair of the squares 1 to 15.
    VOPveControl.getInstance().m_playerInfoMe.setSP(2000)
    const actions = PlayerActions.getInstance()
    for (let i = 0; i < 14; i++) actions.act({ type: 'summon', camp: 1 })
    // Those that don't match stay.
    for (let from = 1; from <= 15; from++)
      for (let to = from + 1; to <= 15; to++) actions.act({ type: 'merge', camp: 1, from, to })
  })
  await station('badges', 'btn_extAttribute', 2500)
  await game.tap('btn_extAttribute')
  await station('gathered attributes', 'item_extAttribute1')
  await game.tap('btn_sceneBuff')
  await station('buffs of the battle', 'list_buff')
}) satisfies Tour
