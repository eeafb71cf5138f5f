/*
 * Tests the matching screen and the match that the client keeps from it. The two requests of
 * SendMatch are stubbed before each test, so that the real server stays silent, and its messages
 * are sent by hand through game.onServer. MatchingControl runs the search and the show,
 * VOGameMatchControl holds the match, and the mocked enterBattle records what a battle would have
 * begun with. The tests share one game and these single instances, so afterEach closes the screen
 * and drops the match.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { TypeMatching as Show } from '@/consts/TypeMatching'
import { WordControl } from '@/globals/WordControl'
import { enterBattle } from '@/modules/battle/enterBattle'
import { completeReport } from '@/modules/battle/service/completeReport'
import { VOBanPKControl } from '@/modules/game_banPK/vos/VOBanPKControl'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VOMatchLimitControl } from '@/modules/gameMatch/vos/VOMatchLimitControl'
import { LiveControl } from '@/modules/live/LiveControl'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_T_Fight_BattleReport, PTCL_T_Fight_Report_Role } from '@/modules/protocol/fight'
import { login } from '@/modules/protocol/login'
import { match, SendMatch } from '@/modules/protocol/match'
import { PTCL_T_Role_FightTypeData } from '@/modules/protocol/records'
import { PveCampaignByScoreTableDataUtils } from '@/modules/utils/PveCampaignByScoreTableDataUtils'
import { MatchScoreByLostNumTableDataUtils } from '@/modules/utils/scores'
import { ItemTableData } from '@/staticdata/items'
import { MatchScoreByLostNumTableData } from '@/staticdata/matches'
import { int64Of, mapOf } from '../server/wire'
import { type NodeGame, newPlayer } from './play/startGame'

// The way from the versus button to the door of the battle. The test speaks for the server, and no battle begins.

vi.mock('@/modules/battle/enterBattle', async original => ({
  ...(await original<object>()),
  enterBattle: vi.fn(),
}))

const OWL = 1003
/**
 * One more than 2 to the power of 53. As a number it would be rounded to 9007199254740992, so an
 * id that passes through a number on its way is found out.
 */
const RIVAL = int64Of('9007199254740993')
const ENTRANCE_MS = 700

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer('小火龙')
})
afterAll(() => game.stop())

const matching = () => MatchingControl.getInstance()
const store = () => VOGameMatchControl.getInstance()
const me = () => MeControl.getInstance().voRole
const word = (key: string) => WordControl.getInstance().getWord(key)
/**
 * Each call has one argument, so flattening the calls gives the plain list of messages.
 */
const requests = () => vi.mocked(SendMatch.__cs__p_match_fight).mock.calls.flat()
const cancels = () => vi.mocked(SendMatch.__cs__p_match_cancel).mock.calls.length
const onCancel = vi.fn()

beforeEach(() => {
  vi.spyOn(SendMatch, '__cs__p_match_fight').mockImplementation(() => {})
  vi.spyOn(SendMatch, '__cs__p_match_cancel').mockImplementation(() => {})
})
afterEach(() => {
  // Closing comes before the stubs are taken away, so that whatever it might send does not reach
  // the server. Clearing then empties the calls of enterBattle and onCancel, which are shared by
  // the tests.
  matching().hideScene()
  store().destroy()
  vi.restoreAllMocks()
  vi.clearAllMocks()
})

async function open(showType: number = Show.MATCH_TYPE_BATTLE): Promise<void> {
  matching().showScene(showType, 0, 0, onCancel)
  // Waits in steps of a millisecond, as the tests count the three seconds of the search from here.
  while (!matching().isOnStage) await game.wait(1)
}

/** The player is on the away side. */
const result = (fields: object = {}) => ({
  fightType: 1,
  fightModule: 1,
  fightPattern: 1,
  roleIdentity: 2,
  seedId: [7, 8, 9],
  matchRoles: mapOf([
    [
      RIVAL,
      { roleID: RIVAL, nickName: '夜莺', headID: OWL, score: 40, bRobot: true, aiid: 3, heros: deck(108) },
    ],
    [me().roleId, { roleID: me().roleId, nickName: '小火龙', heros: deck(101) }],
  ]),
  ...fields,
})
/**
 * Stands below result, which is fine because result reads it when it is called.
 */
const deck = (heroID: number) => mapOf([[1, { heroID, heroUUID: int64Of(5), heroLevel: 4 }]])

async function find(fields?: object): Promise<void> {
  game.onServer.send(match.Match_Result, result(fields))
  // Returns as soon as a match is kept. If one is there already it does not wait for the new one,
  // so a test that calls it twice has to destroy the store in between.
  while (!store().getMatchData()) await game.wait(1)
}

describe('the search', () => {
  test('asks after three seconds, shows the other side, and enters the battle after the versus show', async () => {
    await open()
    await game.see('txt_timeCount', '0秒')
    // At 2900 ms the count shows 2 and nothing has been asked; 150 ms later, at 3050, the one
    // request is out.
    await game.wait(2900)
    expect([requests(), await game.see('txt_timeCount')]).toEqual([[], '2秒'])
    await game.wait(150)
    expect(requests()).toEqual([{ fightType: 1, params: [], banPick: 0, arrayGroup: 0 }])

    await find()
    const { view } = matching()
    expect(view.m_itemHead_other.m_loader_head.url).toBe(ItemTableData.getData(OWL)!.icon)
    expect([view.m_btn_cancel.grayed, view.m_btn_cancel.touchable, view.t_match_show.playing]).toEqual([
      true,
      false,
      true,
    ])
    // 700 and 1400 make 2100 ms after the match was found, with the show still on; at 2300 the
    // battle must have been entered, once.
    await game.wait(ENTRANCE_MS + 1400)
    await game.see('item_other', '夜莺')
    expect(view.m_item_battleAni.visible).toBe(true)
    expect(enterBattle).not.toHaveBeenCalled()
    await game.wait(200)
    expect(enterBattle).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ fightType: 1, netMod: 1, homeaway: 2, campaignId: 1, seeds: [7, 8, 9] }),
    )
    // The own role comes first, although the match lists the rival first and the player is the
    // away side. The 64-bit ids arrive as strings, and aiid is set for the robot alone.
    expect(vi.mocked(enterBattle).mock.calls[0][0].players).toMatchObject([
      { roleID: game.onServer.role.id, aiid: undefined, heroes: [{ heroID: 101, heroUUID: '5', level: 4 }] },
      { roleID: '9007199254740993', aiid: 3, score: 40, heroes: [{ heroID: 108 }] },
    ])
  })

  test('leads to the fight server where the match says so', async () => {
    const connect = vi.spyOn(LoginFightControl.getInstance(), 'connectServer').mockImplementation(() => {})
    await open()
    await find({ fightModule: 2, fightToken: 'ticket' })
    // Longer than both the show and the three seconds: the result came before the request was due,
    // and it must not be sent afterwards.
    await game.wait(4000)
    expect(connect).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ fightToken: 'ticket' }))
    expect([vi.mocked(enterBattle).mock.calls, requests()]).toEqual([[], []])
  })

  test('cancelled early, sends nothing; the next one counts from the start', async () => {
    await open()
    // The second half of a double tap on what opened it.
    await game.tap('btn_cancel')
    // The tap came right after opening and is ignored; the one 1100 ms later counts.
    expect(matching().isOnStage).toBe(true)
    await game.wait(1100)
    await game.tap('btn_cancel')
    // Waits past the three seconds, so that a timer left running would show as a request. As
    // nothing was asked, there is nothing to cancel at the server either.
    await game.wait(4000)
    expect([requests(), cancels(), onCancel.mock.calls.length, matching().isOnStage]).toEqual([
      [],
      0,
      1,
      false,
    ])
    await open()
    expect(await game.see('txt_timeCount')).toBe('0秒')
  })

  test('opened again while it runs, begins anew and still calls back', async () => {
    await open()
    await game.wait(2100)
    await open()
    // The first search was at 2 seconds; the second opening starts from 0 and does not take over
    // its count.
    expect(await game.see('txt_timeCount')).toBe('0秒')
    await game.wait(500)
    await game.tap('btn_cancel')
    expect(onCancel).toHaveBeenCalledOnce()
  })

  test('cancelled after the request, stays until the server agrees', async () => {
    await open()
    // After 3100 ms the request is out, so the tap sends a cancel, and the screen stays until the
    // answer has come.
    await game.wait(3100)
    await game.tap('btn_cancel')
    await game.wait(500)
    expect([cancels(), matching().isOnStage]).toEqual([1, true])
    game.onServer.send(match.Match_Cancel, {})
    await game.seeNo('ViewMatching')
    expect(onCancel).toHaveBeenCalledOnce()
  })

  test.each([
    [
      'cancelled too late',
      () => game.tap('btn_cancel'),
      () => game.onServer.send(match.Match_Cancel, { errorcode: 1 }),
    ],
    ['closed while the opponent is shown', () => {}, () => matching().hideScene()],
  ])('%s, still leads into the battle', async (_, before, after) => {
    await open()
    await game.wait(3100)
    await before()
    // From here the match is kept, and neither the server's refusal to cancel nor a closed screen
    // may stop the way into the battle.
    await find()
    after()
    await game.wait(3000)
    expect(enterBattle).toHaveBeenCalledOnce()
  })

  test.each([
    [3, 'match_fight_not_over'],
    [4, 'match_fight_fail'],
    [11006, 'txt_union_war_boss_is_death'],
  ])('refused with %d, ends and says why; its callback runs once', async (errorcode, hint) => {
    await open()
    await game.wait(3100)
    game.onServer.send(match.Match_Fight, { errorcode })
    await game.see(word(hint))
    expect(matching().isOnStage).toBe(false)
    // A second refusal meets a closed screen and must not run the callback again. The server ended
    // the search itself, so no cancel is sent.
    game.onServer.send(match.Match_Fight, { errorcode: -99 })
    await game.wait(500)
    expect([onCancel.mock.calls.length, cancels()]).toEqual([1, 0])
  })
})

describe('other modes', () => {
  test.each([
    [Show.MATCH_TYPE_COOPER, [3], 2, [0, 3]],
    [Show.MATCH_TYPE_NEWYEAR_COOPERATION, [77, 2], 9, [77, 2, 1]],
    [Show.MATCH_TYPE_KINGS_LEAGUE, [5, 7], 16, [5, 10]],
    [Show.MATCH_TYPE_HUNTING, [4], 17, [4]],
    [Show.MATCH_TYPE_UNION_BOSS, [], 1, []],
  ])('show type %d, given %j, asks for fight type %d with %j', async (showType, given, fightType, params) => {
    me().activeSpeedup = true
    me().information.fightData.typeData.putObj(16, new PTCL_T_Role_FightTypeData())
    // A row with known numbers, so that the king league's second parameter does not hang on the
    // real table: with it, 7 becomes 10.
    const row = Object.assign(new MatchScoreByLostNumTableData(), { ratio: 3, scoreRatio: 2 })
    vi.spyOn(MatchScoreByLostNumTableDataUtils, 'getMatchTableDataByID').mockReturnValue(row)
    // The hook gives the parameters for a show type, and the control shapes them: co-op turns [3]
    // into [0, 3], the new year's co-op turns [77, 2] into [77, 2, 1], and hunting sends [4] as it
    // is.
    matchHooks.params[showType] = () => given
    await open(showType)
    await game.wait(3100)
    expect(requests()).toMatchObject([{ fightType, params }])
  })

  test.each([
    [Show.MATCH_TYPE_BATTLE, false, [41, 42], [true, false]],
    [Show.MATCH_TYPE_BATTLE, true, [41, 42], [false, false]],
    [Show.MATCH_TYPE_COOPER, false, [41, 52], [false, true]],
    [Show.MATCH_TYPE_HUNTING, false, [41], [false, true]],
  ])(
    'show type %d, streaming %s: sounds %j, versus and partner show %j',
    async (showType, isLive, sounds, shows) => {
      // The spy lets the sounds through and just notes them: 41 for the search, and a second one
      // where the mode has one for the match found.
      const played = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
      vi.spyOn(LiveControl.getInstance(), 'getIsLiveing').mockReturnValue(isLive)
      await open(showType)
      await find()
      await game.wait(3000)
      const { m_item_battleAni, m_item_coorAni } = matching().view
      // While streaming, the versus show stays hidden although its sound, 42, is still played.
      expect([played.mock.calls.flat(), [m_item_battleAni.visible, m_item_coorAni.visible]]).toEqual([
        sounds,
        shows,
      ])
    },
  )

  test('the king league gives nothing of the opponent away', async () => {
    await open(Show.MATCH_TYPE_KINGS_LEAGUE)
    await find()
    await game.wait(3000)
    // The result does hold the rival's name and head, so the screen itself has to keep them back.
    expect(await game.see('item_other')).toBe(word('goldLeague_other_txt_name'))
    expect(matching().view.m_itemHead_other.m_loader_head.url).toContain('head_unknown')
  })

  test('a ban-pick result keeps the opponent secret, and begins no battle', async () => {
    const kept = vi.spyOn(VOBanPKControl.getInstance(), 'updateMatchData')
    await open(Show.MATCH_TYPE_GOLD_LEAGUE)
    game.onServer.send(match.Match_BanPick, result())
    await game.see('item_other', '神秘对手')
    // A usual match would be in battle after 2300 ms. Here 4000 pass without one, and the result
    // has gone to VOBanPKControl, once.
    await game.wait(4000)
    expect([kept.mock.calls.length, vi.mocked(enterBattle).mock.calls]).toEqual([1, []])
  })

  test.each([
    ['with the screen closed', undefined, { fightType: 7 }, 1],
    ['of the guild war', Show.MATCH_TYPE_UNION_FOREVER_RESOUND, { fightType: 23 }, 4],
    ['of the co-op guide', undefined, { fightType: 5 }, 201],
  ])('a result %s begins its battle at once', async (_, showType, fields, campaignId) => {
    if (showType) await open(showType)
    await find(fields)
    // Far too short for the versus show, so the battle can have begun only without it.
    await game.wait(100)
    expect(enterBattle).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ campaignId }))
  })

  test('a battle to be restored takes the same way', async () => {
    // Carries the same fields as a match result; what sets the battle apart in the end is
    // isReconnect.
    game.onServer.send(login.Role_Fight_Reconnect, { ret: 0, ...result() })
    await game.until('battle', () => vi.mocked(enterBattle).mock.calls.length)
    expect(enterBattle).toHaveBeenCalledWith(expect.objectContaining({ isReconnect: true }))
  })
})

describe('the kept match', () => {
  // Extra data hang on the role's id, not on side or camp. The rival stands first, so taking the
  // first entry for the player's own would be noticed.
  const extras = (own: object, other: object) => ({
    extraData: mapOf([
      [RIVAL, other],
      [me().roleId, own],
    ]),
  })
  // The records in the extra data are maps too; the one entry sits under key 0.
  const entry = (fields: object) => mapOf([[0, fields]])

  test('maps sides to camps, and is at home without a match', async () => {
    await find()
    const sides = () => [
      store().getCampByHomeAway(2),
      store().getHomeAwayByCamp(1),
      store().getHomeAwayByCamp(2),
    ]
    // The player is side 2, away, and their own camp is 1: side 2 gives camp 1, camp 1 gives side
    // 2 and camp 2 gives side 1. Without a match the player counts as side 1, which turns all
    // three round.
    expect(sides()).toEqual([1, 2, 1])
    expect(store().getRoleIDByHomeaway(1).equal(RIVAL)).toBe(true)
    store().destroy()
    expect([sides(), store().getMatchNetMod(), store().getRoleInfo(2)]).toEqual([[2, 1, 2], 0, undefined])
  })

  test("reads a boss on the home side and a key on the camp's, and tells what is lacking", async () => {
    const of = (id: number) => ({
      sociatyWarBattle: entry({ bossID: id }),
      mysticRealmData: entry({ keyID: id }),
    })
    // The player's records have the number 1, the rival's 2. The rival is at home, so the boss is
    // 2; the keys go by camp, so camp 1, the player's own, has key 1.
    await find({ fightType: 14, ...extras(of(1), of(2)) })
    expect(store().getUnionBossData()?.bossID).toBe(2)
    expect([1, 2].map(camp => store().getMythicPlusKeyData(camp)?.keyID)).toEqual([1, 2])
    expect(store().getRewardBossData()).toBeUndefined()
    await game.see(word('悬赏令 没有0主键'))
    await game.see(word('悬赏令 匹配没有数据'))
  })

  test.each([
    [2, 'own', [1, 0, 0]],
    [9, 'other', [1, 1, 0]],
    [1, 'other', [0, 0, 1]],
    [8, 'own', [0, 0, 0]],
  ])('in fight type %d, with all flags on the %s side, says %j', async (fightType, side, flags) => {
    const all = { cooperationVipData: entry({ isUse: 1 }), duleData: entry({ fightspeed: 1 }) }
    // All flags lie on one side, so the table tells whose are heard. In type 9 the rival's flag
    // counts for the player too, in type 2 the player's own does not count for the rival, and type
    // 1 takes the speed from the rival's data.
    await find({ fightType, ...(side === 'own' ? extras(all, {}) : extras({}, all)) })
    const kept = store()
    expect([
      kept.getCooperationVipData(),
      kept.getOtherCooperationVipData(),
      kept.getBattleFightSpeed(),
    ]).toEqual(flags)
  })

  test.each([1, 2, 3, 16, 23])(
    'a match of fight type %d that was sped up has waves of its own',
    async fightType => {
      const campaigns = []
      for (const is of [0, 1]) {
        const flags = { cooperationVipData: entry({ isUse: is }), duleData: entry({ fightspeed: is }) }
        await find({ fightType, fightPattern: fightType === 2 ? 2 : 1, ...extras(flags, {}) })
        campaigns.push(PveCampaignByScoreTableDataUtils.getCampaignID())
        // Without this the second find would return at once, with the first match still kept, and
        // both campaigns would be the same.
        store().destroy()
      }
      expect(campaigns[1]).not.toBe(campaigns[0])
    },
  )

  test.each([
    [2, [1], undefined],
    [9, [77, 2, 1], undefined],
    [18, [77, 2, 0], undefined],
    [21, [], 40],
  ])('gives the report of fight type %d the parameters %j', async (fightType, params, godScore) => {
    const all = { cooperationVipData: entry({ isUse: 1 }), godDemonData: entry({ score: 40 }) }
    // The match was made with [77, 2, 0]. In type 9 the rival's flag turns the last 0 into 1, type
    // 18 leaves it, and type 2 has the flag as its one parameter.
    await find({ fightType, params: [77, 2, 0], ...extras({}, all) })
    // Knows nothing but the id; the name expected below has to be filled in from the kept match.
    const detail = Object.assign(new PTCL_T_Fight_Report_Role(), { roleID: RIVAL })
    const report = Object.assign(new PTCL_T_Fight_BattleReport(), {
      fightType,
      fightRoleInfo: mapOf([[RIVAL, detail]]),
    })
    completeReport(report)
    expect([report.params, detail.godDemon.getObj(0)?.score, detail.roleAbstract.nickName]).toEqual([
      params,
      godScore,
      '夜莺',
    ])
  })

  test('has a championship list of its own', async () => {
    for (const order of [
      [RIVAL, me().roleId],
      [me().roleId, RIVAL],
    ]) {
      // The order is the ranking: behind the rival the player has rank 2, before them rank 1.
      const rankVec = order.map(roleid => ({ roleid }))
      game.onServer.send(
        match.Match_Result,
        result({ fightType: 2, ...extras({ champiomshipMatchData: entry({ rankVec }) }, {}) }),
      )
      // A plain wait instead of find: in the second round the first match is still kept, and find
      // would not wait for the new one.
      await game.wait(300)
      expect(
        store()
          .getChampionshipRankListData()
          ?.find(row => row.me)?.rank,
      ).toBe(order.indexOf(me().roleId) + 1)
    }
  })
})

describe('before a match', () => {
  test.each([
    ['btn_match', 0, 5, '(3/5)', [1, 0]],
    ['btn_share_live', 3, 0, undefined, [1, 0]],
    ['btn_close', 0, 0, undefined, [0, 1]],
  ])('%s of the last look at the team runs its own callback', async (button, mode, allowed, count, calls) => {
    const callbacks = [vi.fn(), vi.fn()]
    SelectMatchNewControl.getInstance().showPopView(mode, 3, callbacks[0], callbacks[1], 3, allowed)
    await game.see('ViewSelectMatchNew')
    await game.wait(500)
    // The count is written in brackets where a number is allowed: 3 of 5 gives (3/5), and with 0
    // allowed there is none.
    expect((await game.see('ViewSelectMatchNew')).match(/\(.*\)/)?.[0]).toBe(count)
    await game.tap(button)
    await game.seeNo('ViewSelectMatchNew')
    // Confirming or sharing runs the first callback, closing the second, and the other one stays
    // untouched.
    expect(callbacks.map(each => each.mock.calls.length)).toEqual(calls)
  })

  // 6 rewarded matches of 20; the month card adds 2, the week card 1.
  test.each([
    [7, '', false],
    [8, 'coor_prize_limit_max', true],
    [20, 'match_cooperation_day_max', true],
  ])('after %d co-op matches the limit is "%s"', (played, limit, wasUnrewarded) => {
    const limits = VOMatchLimitControl.getInstance()
    vi.spyOn(limits, 'cooperationGivePrizeNum').mockReturnValue(2)
    Object.assign(me().information, {
      cooperationDayNum: played,
      cooperationDayRewardNum: played,
      weekCardAddCooperationExtraNum: 1,
    })
    // At 20 matches both limits are reached: the message is then the one for the day, while the
    // check for prizes still says yes.
    expect(limits.checkCooperationDailyMax()).toBe(limit && word(limit))
    expect(limits.checkCooperationIsMaxPrize()).toBe(wasUnrewarded)
  })
})
