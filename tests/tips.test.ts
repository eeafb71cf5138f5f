/*
 * Runs the shared pop-up dialogs and pickers against one game, started while the module loads and
 * stopped after the last test. Outgoing messages are caught by spies, and the server's answers are
 * given by calling `server` directly, so a test decides when a reply arrives and with what error
 * code. Item counts come from `owned`, which a test edits between steps. Scenes and recorded calls
 * are cleared before each test, but `owned`, the tables and the controls' own fields carry over,
 * so the order of steps inside a test matters.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { SceneControl } from '@/common/scene/SceneControl'
import { CommonHeroInfoControl } from '@/modules/common_tips/CommonHeroInfoControl'
import { CommonOddsPageControl } from '@/modules/common_tips/CommonOddsPageControl'
import { CommonSlideHelpControl } from '@/modules/common_tips/CommonSlideHelpControl'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { ItemSelectNumber } from '@/modules/itemSelectNumber/ItemSelectNumber'
import { SendAdvertTicket } from '@/modules/protocol/advertticket'
import { SendMall } from '@/modules/protocol/mall'
import { SendReportMsg } from '@/modules/protocol/reportmsg'
import { type GameItem, game as player } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ActivitySkinCommoniInfoTableData } from '@/staticdata/activities'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'
import { Int64 } from '@/utils/Int64'
import { rows } from '../content/rows'
import { useTables } from '../tools/tables/fixture'
import { startGame } from './play/startGame'

const game = await startGame()
// The opening screen is removed only after loading has shown 100% and a further second has passed;
// the tests then start with it gone.
await game.see('txt_percent', '100%')
await game.wait(1000)
OpeningScreen.getInstance().remove()
afterAll(() => game.stop())

// Group 4 leads to exchange 40, which sells one item 22 for 50 of item 1; the ticket test counts
// on these numbers. Activity 7 has two skin rows and activity 9 has none, which gives the odds
// test a filled list and an empty one.
useTables(
  rows(ExchangeGroupTableData, [
    { id: 3, exchangeIDs: [30] },
    { id: 4, exchangeIDs: [40] },
  ]),
  rows(ExchangeTableData, [
    {
      id: 30,
      commonCost: [{ dropType: 1, dropID: 1, dropNum: 5 }],
      exchangeItem: [{ dropType: 1, dropID: 9, dropNum: 1 }],
    },
    {
      id: 40,
      commonCost: [{ dropType: 1, dropID: 1, dropNum: 50 }],
      exchangeItem: [{ dropType: 1, dropID: 22, dropNum: 1 }],
    },
  ]),
  rows(ActivitySkinCommoniInfoTableData, [
    { activityID: 7, quality: 3 },
    { activityID: 7, quality: 5 },
    { activityID: 8, quality: 6 },
  ]),
)

const tips = CommonTipsControl.getInstance()
const server = CommonTipsSever.getInstance()
const owned: Record<number, number> = {}
// The record is read at call time, so assigning to `owned` changes the stock at once. An id
// without an entry counts as 0.
player.ownCount = id => owned[id] ?? 0

/**
 * Hints are only watched and still run, while the three message senders below are replaced and
 * return undefined.
 */
const hints = vi.spyOn(HintControl.getInstance(), 'hint')
const used = vi.spyOn(SendAdvertTicket, '__cs__p_role_decadvertfreeitem').mockReturnValue()
const bought = vi.spyOn(SendMall, '__cs__p_role_onexchange').mockReturnValue()
const reported = vi.spyOn(SendReportMsg, '__cs__p_role_fight_report').mockReturnValue()

beforeEach(() => {
  SceneControl.getInstance().removeAllScene()
  // Clears recorded calls only; the senders stay replaced for the next test.
  vi.clearAllMocks()
})

/**
 * The half second before the tap lets a newly opened dialog start taking answers; the pause after
 * it lets the result settle before a test checks it.
 */
async function answer(button: string): Promise<void> {
  await game.wait(500)
  await game.tap(button)
  await game.wait(150)
}

test('who strengthens with precious equipment is warned twice, and it is done once', async () => {
  const strengthen = vi.fn()
  player.usesUpPrecious = () => true
  tips.openCommonTipsView(TypeCommonTips.Common_Tips_type_9, '1', strengthen, 0, true)
  await answer('btn_ensure_1')
  // The second half of a double tap has not read the second warning.
  await game.tap(await game.placeOf('btn_ensure_1'))
  // The quick second tap neither closed the dialog nor ran the callback. The next `answer` waits
  // 500 ms first, so its tap counts as the second confirmation.
  expect([tips.isOnStage, strengthen.mock.calls.length]).toEqual([true, 0])
  await answer('btn_ensure_1')
  expect([tips.isOnStage, strengthen.mock.calls.length]).toEqual([false, 1])
})

test('an opponent is reported once; a robot is not, and both look the same', async () => {
  const report = async (roleID: Int64, bRobot = false): Promise<void> => {
    tips.openCommonTipsView(TypeCommonTips.Common_Tips_type_2)
    tips.setFightMsgData(8, { roleID, nickName: '[b]', bRobot }, 100)
    await answer('btn_sure_1')
  }
  // Both ids are built from the same two numbers in swapped order, yet they must be told apart.
  const [first, second] = [new Int64(1, 2), new Int64(2, 1)]
  // The server's list already names `first`, through a clone, so recognising it has to go by value
  // rather than by reference.
  server.recieveReportInfo({ errorcode: 0, data: [{ roleId: first.clone() }], reportNum: 5 })
  await report(first)
  await report(second, true)
  // Nothing was sent for either: the first is already on the list and the second is flagged as a
  // robot. The player sees the same success hint both times.
  expect([reported.mock.calls, hints.mock.calls.map(([key]) => key)]).toEqual([
    [],
    ['report_success_tips', 'report_success_tips'],
  ])
  // The same id without the robot flag does go out, so the robot's report must not have put it on
  // the list. Sending adds no hint, hence still two.
  await report(second)
  expect(reported).toHaveBeenCalledExactlyOnceWith({
    roleid: second,
    fightTime: 100,
    fighttype: 8,
    nickname: '[b]',
  })
  expect(hints).toHaveBeenCalledTimes(2)
  // Going back to login must empty the list and set the number to 1, whatever the earlier reply
  // with `reportNum: 5` left behind.
  GameStateControl.getInstance().clearWhenResetGameToLogin()
  expect(tips.reports).toEqual({ m_reportData: [], m_reportNum: 1 })
})

test('a ticket is used, or bought first; a refused purchase uses none later', async () => {
  const open = (): void => tips.openCommonTipsView(TypeCommonTips.Common_Tips_type_3)
  const reply = (errorcode: number): void => server.recieveExchange({ errorcode, exchangeID: 40, prize: [] })
  open()
  await answer('btn_useTicket')
  expect([hints.mock.lastCall?.[0], tips.isOnStage]).toEqual(['common_prompt_gold_insufficient', true])
  // Exactly the price is enough: 50 owned against a cost of 50.
  owned[1] = 50
  await answer('btn_useTicket')
  expect(bought).toHaveBeenCalledExactlyOnceWith({ exchangeID: 40, exchangeNum: 1, groupID: 4 })
  // The refusal has to drop the wish to use a ticket. Otherwise the successful reply that follows,
  // with a ticket now owned, would spend it.
  reply(3)
  owned[22] = 1
  reply(0)
  expect(used).not.toHaveBeenCalled()
  // With no ticket left the next tap buys again, and this time success leads straight to use. The
  // stock then stays at 1 because the sender is replaced, so the last tap uses a ticket without a
  // third purchase.
  owned[22] = 0
  open()
  await answer('btn_useTicket')
  owned[22] = 1
  reply(0)
  expect(used).toHaveBeenCalledOnce()
  open()
  await answer('btn_useTicket')
  expect([used.mock.calls.length, bought.mock.calls.length]).toEqual([2, 2])
})

test('rules, odds and heroes are shown to whoever asks', async () => {
  CommonSlideHelpControl.getInstance().openCommonHelpView('eine Regel' as string)
  expect(await game.see('txt_msg')).toBe('eine Regel')
  const odds = CommonOddsPageControl.getInstance()
  odds.openScene(TypeCommonTips.COMMON_ODDS_TYPE, 7)
  await game.wait(400)
  // The rows of activity 7 are stored as 3, 5 and shown highest quality first; quality 6 belongs
  // to activity 8 and stays out.
  expect(odds.view.m_item_list.dataSource.map((row: { quality: number }) => row.quality)).toEqual([5, 3])
  odds.openScene(TypeCommonTips.COMMON_ODDS_TYPE, 9)
  expect(odds.view.m_item_list.dataSource).toEqual([])
  SceneControl.getInstance().removeAllScene()

  const hero = { baseData: { id: 1, type: 2 } } as GameItem
  go.heroInfo = vi.fn()
  CommonHeroInfoControl.getInstance().refreshHerosData([hero])
  await game.tap('loader_hero')
  expect(go.heroInfo).toHaveBeenCalledExactlyOnceWith(hero, 2)
  await game.tap('btn_close')
  expect(await game.screen()).not.toContain('loader_hero')
})

test('a number is picked within its limits', () => {
  // Plain objects serve as the labels, so the picker can be tested without a drawn view.
  const picker = Object.assign(new ItemSelectNumber(), { m_text_value: {}, m_text_max: {} })
  picker.setMinAndMax(1, 3, 20)
  const shown = [picker.curNumber]
  for (const step of ['add', 'reduce', 'add', 'add', 'add'] as const) {
    picker[step]()
    shown.push(picker.curNumber)
  }
  // The number starts at 0, below the minimum, and the first step brings it to 1. Reducing stops
  // at 1 and adding stops at 3. `update(4)` is refused and leaves the label at 3.
  expect([shown, picker.update(4), picker.m_text_value.text]).toEqual([[0, 1, 1, 2, 3, 3], false, 3])
})
