import { expect, test } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { words } from '../../content/words'
import { attribute, setAttribute } from '../../server/attributes'
import { countOf } from '../../server/bag'
import { ladderOf } from '../../server/ladder'
import { lineUps } from '../../server/lineUps'
import { openMatchOf } from '../../server/matches/Match'
import { type Board, Duelist, lowestTwins } from './Duelist'
import type { Player } from './Player'

/**
 * One player's first battles, the same in Node and in a page: each test goes on where the last one ended.
 * `comeBack` leaves the game without a word, and logs in again.
 */
export function ladderRoad(game: Player, comeBack: () => Promise<void>): void {
  const duelist = new Duelist(game)
  const trophies = () => attribute(game.onServer.role, Attr.ROLE_ATTR_SCORE)
  const cards = () =>
    lineUps(game.onServer.role).arrays[1].reduce((sum, id) => sum + countOf(game.onServer.role, id), 0)

  /** Nothing else happens meanwhile. */
  async function skipUntil(holds: (board: Board) => boolean): Promise<void> {
    for (let board = await duelist.glance(); !holds(board); board = await duelist.glance()) {
      expect(board.isOver).toBe(false)
      await duelist.skip(500)
    }
  }

  test('the versus button finds a robot, and leads onto the field', async () => {
    await duelist.findBattle()
    const { nickName } = openMatchOf(game.onServer.role)!.seats[1].fighter
    expect([await game.sees('ViewMatching'), await game.sees(nickName)]).toEqual([false, true])
  })

  test('who does nothing loses life after life, and the battle; a beginner pays nothing, and learns nothing by it', async () => {
    await skipUntil(({ lives }) => lives < 3)
    await skipUntil(({ isOver }) => isOver)
    await game.see('ViewPvpEnd')
    expect(ladderOf(game.onServer.role).tally).toMatchObject({ winNum: 0, lostNum: 1 })
    await duelist.goHome()
    expect([await game.see('txt_cup'), await game.see('item_gold')]).toEqual(['0', '2000'])
    expect(attribute(game.onServer.role, Attr.ROLE_ATTR_EXP)).toBe(0)
  })

  test('a second battle is played and won, and home shows what it brought', async () => {
    const before = cards()
    duelist.disarmNextRobot()
    await duelist.findBattle()
    expect(await duelist.glance()).toMatchObject({ lives: 3, pieces: [], isOver: false })
    // A purse for the moves that the test wants to see, and lives for as long as they take.
    await game.inBattle(({ VOPveControl }) => {
      const { m_playerInfoMe: me, m_playerInfoOther: robot } = VOPveControl.getInstance()
      me.setSP(1500)
      me.hp = robot.hp = 1000
    })
    await duelist.skip(3000)
    // Among six pieces of five heroes there are twins.
    for (let i = 1; i <= 6; i++) {
      await game.tap('random_dice_me')
      await game.until('the piece', async () => (await duelist.glance()).pieces.length === i)
    }
    await duelist.skip(1000)
    const [one, other] = lowestTwins((await duelist.glance()).pieces)!
    await game.drag(one.name, other.name)
    await game.see(other.name, '2')
    // Only a hero that stands on the board can be levelled, and which ones do is a matter of chance.
    const card = `deck_${(await duelist.glance()).pieces[0].hero}`
    await game.tap(card)
    await game.see(card, '2级')
    await game.inBattle(({ VOPveControl }) => {
      const { m_playerInfoMe: me, m_playerInfoOther: robot } = VOPveControl.getInstance()
      me.hp = robot.hp = 3
    })
    await duelist.play()

    await game.see('item_rank > txt_score', '30')
    await duelist.goHome()
    await game.see('txt_cup', '30')
    // The first wins of a day pay their gold twice.
    await game.see('item_gold', '2500')
    await game.see('txtExp > txt_num', '40')
    expect([countOf(game.onServer.role, ItemId.gold), cards()]).toEqual([2500, before + 2])
  })

  test('giving up is a defeat, which costs trophies and teaches nothing', async () => {
    const { role } = game.onServer
    setAttribute(role, Attr.ROLE_ATTR_SCORE, 250)
    const experience = attribute(role, Attr.ROLE_ATTR_EXP)
    await duelist.findBattle()
    await duelist.giveUp()
    await duelist.goHome()
    await game.see('txt_cup', String(trophies()))
    expect([trophies(), ladderOf(role).tally.lostNum]).toEqual([244, 2])
    expect(attribute(role, Attr.ROLE_ATTR_EXP)).toBe(experience)
  })

  test('a battle that was left long ago is a defeat, the player reads so, and can play on', async () => {
    await duelist.findBattle()
    const battle = openMatchOf(game.onServer.role)!
    await game.until('its first scene', () => battle.hasScene)
    // Whatever scenes still come.
    Object.defineProperty(battle, 'seen', { get: () => 0, set() {} })
    await comeBack()
    await game.see('ViewAlert', words.match_battle_left.ch)
    await duelist.confirm('ViewAlert')
    await game.see('txt_cup', '238')
    expect(await game.sees('ViewPvpEnd')).toBe(false)
    await duelist.findBattle()
    await duelist.giveUp()
    await duelist.goHome()
    expect(ladderOf(game.onServer.role).tally).toMatchObject({ winNum: 1, lostNum: 4 })
  })
}
