import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { VOPvpEndControl } from '@/modules/battle/public_ui/vos/VOPvpEndControl'
import { ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fight, SendFight } from '@/modules/protocol/fight'
import { Robot } from '../content/robots'
import { settings } from '../content/settings'
import { words } from '../content/words'
import { attribute, setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { fighterOf, robotFor } from '../server/fighters'
import { ladderOf, ladderToday } from '../server/ladder'
import { leaveMatch, openMatchOf } from '../server/matches/Match'
import { againstRobot } from '../tools/battle/setups'
import { Duelist } from './play/Duelist'
import { ladderRoad } from './play/ladderRoad'
import { newPlayer } from './play/startGame'

const game = await newPlayer('小火龙')
afterAll(() => game.stop())
afterEach(() => void vi.restoreAllMocks())

const duelist = new Duelist(game)
const ladder = () => ladderOf(game.onServer.role)
const open = () => openMatchOf(game.onServer.role)
const wealth = () => [
  attribute(game.onServer.role, Attr.ROLE_ATTR_SCORE),
  countOf(game.onServer.role, ItemId.gold),
]
const win = (lives = 3) => PveActionControl.getInstance().playerBloodChange(2, lives)

// The server has forgotten the connection, so the client logs in anew while its battle runs.
ladderRoad(game, async () => {
  game.server.game.players.clear()
  game.cutLine()
})

test('a balance that comes at home is told, and opens no end screen', async () => {
  game.onServer.send(fight.Role_FightBalance, { type: 1, bWin: true, isNormalFinish: true })
  await game.see(words.match_battle_won.ch)
  expect([await game.sees('ViewPvpEnd'), await game.sees('pvpModerl')]).toEqual([false, true])
})

describe('the server', () => {
  // A new level would cover home.
  beforeAll(() => setAttribute(game.onServer.role, Attr.ROLE_ATTR_EXP, 0))

  test('leads whoever has lost the way to their battle back to it as soon as they search again', async () => {
    await duelist.findBattle()
    // It is not about this battle, so the client expects no balance and goes home.
    SendFight.__cs__p_fight_report_result_to_logic({})
    await game.reachHome()
    await game.wait(10_000)
    await duelist.search()
    await game.see('random_dice_me')
    await duelist.giveUp()
    await duelist.goHome()
    expect(open()).toBeUndefined()
  })

  test('pays a match once, and not for the report of an earlier one', async () => {
    const sent = vi.spyOn(SendFight, '__cs__p_fight_report_result_to_logic')
    await duelist.findBattle()
    win(2)
    // The robot shows what it feels.
    await game.see('panel_expressShow_other')
    win()
    await game.see('ViewPvpEnd')
    const [[report]] = sent.mock.calls
    const own = VOPvpEndControl.getInstance().getRoleInfo(1)
    expect([own.roleAbstract.score, own.heros.size]).toEqual([wealth()[0] - 30, 5])
    await duelist.goHome()
    const paid = wealth()

    SendFight.__cs__p_fight_report_result_to_logic(report)
    await game.wait(500)
    await duelist.findBattle()
    SendFight.__cs__p_fight_report_result_to_logic(report)
    // No balance will come: the player is not left standing on the field.
    await game.see(words.hint_text_29.ch)
    await game.see('pvpModerl')
    await game.reachHome()
    expect(wealth()).toEqual(paid)
  })

  test('gives out no second match while one is open, and none of a mode that it lacks', async () => {
    await new Duelist(game).search()
    await game.see(words.match_fight_not_over.ch)
    await game.seeNo('ViewMatching')
    leaveMatch(game.onServer.role, open()!)
    ServiceMatchControl.getInstance().requestMatch_fight(4)
    await game.see(words.match_fight_fail.ch)
  })

  test("past the day's rewarded battles pays trophies alone, also for a result that a tunnel has held up", async () => {
    const [trophies, gold] = wealth()
    ladderToday(game.onServer.role).battlesOfDay = settings.daily_battle_reward_times.value
    await duelist.findBattle()
    game.isOffline = true
    game.cutLine()
    win()
    await game.wait(1000)
    game.isOffline = false
    await game.see('ViewPvpEnd')
    // The second victory in a row.
    expect(wealth()).toEqual([trophies + 32, gold])
    await duelist.goHome()
  })

  test.each([
    [0, {}, Robot.novice],
    [0, { seriesLostNum: 9 }, Robot.gentle],
    [400, {}, Robot.middle],
    [400, { seriesWinNum: 2 }, Robot.hard],
    [400, { seriesLostNum: 1 }, Robot.novice],
    [800, { seriesLostNum: 1 }, Robot.easy],
    [5000, {}, Robot.hard],
  ])('at %d trophies, after %o in a row, sends robot %d', (score, series, aiid) => {
    const tally = { ...ladder().tally, seriesWinNum: 0, seriesLostNum: 0, ...series }
    const player = { ...fighterOf(game.onServer.role, tally), score }
    for (let i = 0; i < 50; i++) {
      const robot = robotFor(player)
      expect([robot.aiid, new Set(robot.heroes.map(({ id }) => id)).size]).toEqual([aiid, 5])
      expect(robot.score).toBeGreaterThanOrEqual(Math.max(0, score - 25))
    }
  })
})

test('a match that comes during another battle outlasts that one, and ends with its own', async () => {
  const match = VOGameMatchControl.getInstance()
  await game.enterBattle(againstRobot(1))
  ServiceMatchControl.getInstance().requestMatch_fight(1)
  await game.until('a match', open)
  await game.see('text_name_other', open()!.seats[1].fighter.nickName)
  await game.seeNo('ViewGameSubloading')
  win()
  await game.see('ViewPvpEnd')
  await duelist.goHome()
  expect(match.getMatchData()).toBeUndefined()
})
