/*
 * Plays the task panel through the page while reading and changing the same role on the server, so
 * the checks can compare what the player sees with what the role owns. Taps go through the views,
 * `SendTask` and `SendMall` send a message without any button, and `did` reports a deed to the
 * server without playing it. `store` holds the client's picture of the tasks, `role` the server's.
 * Points, finished tasks and spent chances carry over between tests, so a test run alone would
 * start from the wrong state.
 */
import { afterAll, expect, test } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendMall } from '@/modules/protocol/mall'
import { SendTask } from '@/modules/protocol/task'
import { openTasks } from '@/modules/task/openTasks'
import { Achievement, DAILY_POINTS, TaskShow, TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { settings } from '../content/settings'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { coopToday } from '../server/cooperation'
import { did } from '../server/deeds'
import { dice } from '../server/dice'
import { plugIn } from '../server/messages'
import { drawTask, randomTasks, taskOf, tellTasks } from '../server/tasks'
import { dayOf, now, startOf } from '../server/time'
import { Duelist } from './play/Duelist'
import { rewardsShown } from './play/prizes'
import { openGame } from './play/startGame'
import { takeRewards } from './play/steps'
import { endBattle } from './play/verdict'

// One player's day with the task panel: each test goes on where the last one ended.

const [COME, FIGHT, FIRST_WIN, TEN_WINS, LOCKED, HIDDEN] = [811001, 811002, 811100, 811101, 811130, 811230]
const [COOPERATE, CO_OP_WAVE, BUY] = [811024, 811025, 811027]
const FIVE_CHESTS = 811210
const RED_POINT = 'entrance_tasks > img_point'

// Seeded before the game opens, so that the draws of tasks repeat from run to run.
dice.seed(1)
const game = await openGame()
// The day must not end before its time.
await game.passDays(1)
await game.logIn()
await game.reachHome()
afterAll(() => game.stop())
const { role } = game.onServer
const store = VOTaskControl.getInstance()
/**
 * Gives undefined for a task the client doesn't hold, which later tests use to tell "not there"
 * from "open".
 */
const stateOf = (id: number) => store.getVOTaskById(id)?.state
const listed = (kind: number) => store.getTaskListByClientType(kind).map(({ id }) => id)
const owned = (id: number) => countOf(role, id)

/** Drags the list by so many times its height. */
async function scroll(by: number): Promise<void> {
  // A `by` of 1 moves the pointer from y 650 to y 1100.
  await game.drag([320, 650], [320, 650 + 450 * by])
  await game.wait(2000)
}

test('coming is the first task of the day; it pays once, and its red point goes out', async () => {
  const gold = owned(ItemId.gold)
  // Made before the claim and asked after it, so that it covers the rewards shown in between.
  const shown = rewardsShown()
  await game.see(RED_POINT)
  await game.taps('entrance_tasks', `task_${COME} > btn_get`)
  await takeRewards(game)
  // None of these messages may pay: COME is already claimed, FIGHT has not been fought, and a
  // count sent by the client must not finish a task. The sums below would be too high otherwise.
  for (const taskID of [COME, FIGHT, 5]) {
    SendTask.__cs__p_role_clienttaskaddcount({ taskID, count: 9 })
    SendTask.__cs__p_role_taketask({ taskID })
    await game.wait(300)
  }
  // The points are compared without an earlier amount because the role starts this day with none.
  expect([owned(ItemId.gold), owned(DAILY_POINTS)]).toEqual([gold + shown(ItemId.gold), shown(DAILY_POINTS)])
  // The points of one task don't reach the first box, so the tap brings only the hint that
  // activity is too low.
  await game.taps('list_box > click#0')
  await game.see('活跃度不足，领取任务奖励即可获得')
  await game.taps(`task_${FIGHT} > btn_goto`)
  await game.seeNo('ViewTaskMain')
  await game.seeNo(RED_POINT)
})

test('a battle finishes a task; all are claimed at once, with the box that their points open', async () => {
  await endBattle(game, { won: true })
  await new Duelist(game).goHome()
  await game.see(RED_POINT)
  did(role, 'openedChest', { item: 1 })
  const points = owned(DAILY_POINTS)
  const gold = owned(ItemId.gold)
  const shown = rewardsShown()
  await game.taps('entrance_tasks', 'btn_get_all')
  await takeRewards(game)
  // Claiming all has taken this box too, so asking for it again must add nothing to what was
  // shown.
  SendTask.__cs__p_role_taketaskbox({ boxID: 1, groupType: 2 })
  await game.wait(300)
  expect([owned(ItemId.gold), owned(DAILY_POINTS)]).toEqual([
    gold + shown(ItemId.gold),
    points + shown(DAILY_POINTS),
  ])
})

test('a task of chance is swapped after a video, three times a day; the videos fill their strip', async () => {
  await game.taps('btn_close')
  openTasks(0, 'swaps')
  await game.wait(1000)
  // Keeps ids that have since left their slots. A swap that brought back an earlier task would
  // leave the set smaller than 6.
  const seen = new Set(randomTasks(role).slots)
  for (let swap = 0; swap < 3; swap++) {
    await game.taps('btn_refresh#0', 'btn_ad')
    await game.seeNo('ViewAdRefreshTask')
    await game.wait(500)
    for (const id of randomTasks(role).slots) seen.add(id)
  }
  const shown = store.getTaskListByShowType(TaskShow.daily).filter(task => task.randTaskIndex >= 0)
  // Both sides are sorted because only the choice of tasks matters; `toSorted` copies, so the
  // server's slots keep their order.
  expect(shown.map(({ id }) => id).sort()).toEqual(randomTasks(role).slots.toSorted())
  expect([seen.size, await game.sees('btn_refresh#0')]).toEqual([6, false])
  // The three videos watched for the swaps bring two of the five entries to state 1.
  expect(store.getEveryDayADTaskList().map(({ state }) => state)).toEqual([1, 1, 0, 0, 0])
})

test('a task of chance that comes in place of another knows what was done before on that day', () => {
  const today = randomTasks(role)
  const { slots } = today
  // With no slots, BUY is not a task of this role while the purchase is reported, so its progress
  // can only come from the day's record.
  today.slots = []
  did(role, 'bought', { exchange: 0 })
  expect(taskOf(role, BUY)).toBeUndefined()
  today.slots = [BUY]
  expect(taskOf(role, BUY)?.taskState).toBe(TaskState.finished)
  // The drawn slots go back, since later tests use the same role.
  today.slots = slots
})

test('who has no co-op battle left today is given no task that asks for one', () => {
  const today = coopToday(role)
  // With 200 draws, a task that can be drawn is all but sure to turn up, so one missing from the
  // second batch counts as excluded.
  const drawn = () => Array.from({ length: 200 }, () => drawTask(role, []))
  const usually = drawn()
  // Using up the day's whole allowance leaves no co-op battle; it is set back to 0 right after the
  // second batch.
  today.used = settings.match_cooperation_day_give_num.value
  const now = drawn()
  today.used = 0
  const gone = new Set(usually.filter(id => !now.includes(id)))
  expect([...gone].sort()).toEqual([COOPERATE, CO_OP_WAVE])
})

test('the video chest opens after a video, cools down, and is used up after five, which count as opened chests', async () => {
  const diamonds = owned(ItemId.diamond)
  const shown = rewardsShown()
  await scroll(1)
  // Some hosts don't tell that a video was closed early. The next tap asks for another one.
  const { openVideoAD } = globalThis as Record<string, unknown>
  // The empty function never reports an end, so this tap opens no chest. The page's own function
  // returns before the loop.
  tellPage({ openVideoAD: () => {} })
  await game.taps('ItemTaskTimeBox > btn_video')
  tellPage({ openVideoAD })
  await game.wait(2000)
  for (let opened = 1; opened <= 5; opened++) {
    await game.taps('ItemTaskTimeBox > btn_video')
    await takeRewards(game)
    // A second tap right after the prize meets the cooldown, or after the fifth chest the notice
    // that all are used up.
    await game.taps('ItemTaskTimeBox > btn_video')
    await game.see(opened < 5 ? '宝箱还在准备中，请稍后再来' : '今日宝箱已全部开启，明天再来吧')
    // Just over ten minutes outlasts the cooldown. Five rounds take about 50 minutes, which must
    // fit in one day, as a new day sets the chest count back to 0.
    await game.hide(601_000)
    await game.wait(1500)
  }
  // A sixth prize, asked for without the button, must not raise the diamonds.
  SendMall.__cs__p_role_receivetimeboxprize({ positionID: 2 })
  await game.wait(300)
  expect(owned(ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
  expect(stateOf(FIVE_CHESTS)).toBe(TaskState.finished)
})

test('a new day renews tasks, points and boxes while the panel is open', async () => {
  await game.passDays(1)
  await game.see(`task_${COME} > btn_get`)
  await game.see('progress_box', '0/120')
  await game.see('ItemTaskTimeBox', '0/5')
  expect([stateOf(FIGHT), store.getBoxState(store.getBoxes(2)[0]), store.mayReplace]).toEqual([0, 0, true])
  // Achievements outlast the day: the first win is still finished and unclaimed, while FIGHT is
  // open again.
  expect(stateOf(FIRST_WIN)).toBe(TaskState.finished)
})

test('an achievement gives way to the next, which has counted all along; points reach a prize of their own', async () => {
  // These 9 wins and the battle won earlier make 10. The 50 of the other fight type don't count,
  // hence 10/50 at the next step.
  did(role, 'won', { fightType: 1, count: 9 })
  did(role, 'won', { fightType: 2, count: 50 })
  await game.taps('tab_achievements')
  expect(stateOf(TEN_WINS)).toBeUndefined()
  // The order matters, as TEN_WINS reaches the client only once FIRST_WIN is claimed.
  for (const id of [FIRST_WIN, TEN_WINS]) {
    await game.taps(`task_${id} > btn_get`)
    await takeRewards(game)
  }
  await game.see(`task_${TEN_WINS + 1}`, '10/50')
  expect(listed(Achievement.fight)).not.toContain(FIRST_WIN)
  await game.see('txt_point', '30')
  await game.taps('item_reward')
  await takeRewards(game)
  await game.see('txt_phase', '100')
})

test('a locked achievement waits for its level, and a hidden one shows once it is finished', async () => {
  expect(listed(Achievement.other)).not.toContain(HIDDEN)
  did(role, 'fought', { fightType: 1, count: 20 })
  did(role, 'spent', { item: ItemId.diamond, count: 5000 })
  await game.wait(300)
  await game.see(`task_${LOCKED}`, '需要达到3级')
  expect(stateOf(LOCKED)).toBe(TaskState.open)
  expect(listed(Achievement.other)).toContain(HIDDEN)
})

test("a feature's round takes a task away and begins it anew, and its prize can be withheld", async () => {
  let round = 0
  plugIn('event', {
    taskRound: (_, { id }) => (id === HIDDEN ? round : undefined),
    withholdsPrize: (_, { id }) => id === HIDDEN,
  })
  const states = []
  // Assigns the outer `round`, which the plugged-in function reads at each call. Round 0 takes the
  // task away, round 1 shows it finished and still so after the claim because the prize is
  // withheld, and round 2 opens it anew.
  for (round of [0, 1, 2]) {
    tellTasks(role)
    SendTask.__cs__p_role_taketask({ taskID: HIDDEN })
    await game.wait(300)
    states.push(stateOf(HIDDEN))
  }
  expect(states).toEqual([undefined, TaskState.finished, TaskState.open])
})

test('the month card heads the list from its level on; bought there, it pays its daily prize with all that is claimed', async () => {
  await game.taps('tab_daily')
  expect(await game.sees('ItemTaskMonthCard')).toBe(false)
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 5)
  // The level change opens a view of its own, which has to be confirmed before the card can be
  // tapped.
  await new Duelist(game).confirm('ViewLevelChange', 'btn_confirm')
  await game.taps('ItemTaskMonthCard > btn_buy', 'ViewAlert > btn_ensure')
  await takeRewards(game)
  await game.see('ItemTaskMonthCard > btn_buy', '领取')
  await game.taps('btn_get_all')
  await takeRewards(game)
  expect(await game.see('ItemTaskMonthCard > btn_buy')).not.toContain('领取')
})

test("who looks at the panel at midnight can claim the new day's card prize there", async () => {
  // Hides the page until two seconds before midnight, then lets the day change in full view. At
  // 23:00:00 that is 3600 - 2 = 3598 seconds, times 1000 for milliseconds.
  await game.hide((startOf(dayOf() + 1) - now() - 2) * 1000)
  await game.wait(6000)
  await game.see('ItemTaskMonthCard > btn_buy', '领取')
})

test('where the prizes of a goal leave no room for its words, all of them stand below', async () => {
  await game.taps('tab_achievements', 'btn_look')
  // Anchored at both ends, so the list below must hold all three prizes and nothing else.
  expect(await game.see('ViewTaskAchievementPhase > list_below')).toMatch(/^x300\s+x15\s+x5$/)
  // Takes only the second coordinate of each place, the height on the page, which grows downwards.
  const [[, bar], [, prizes]] = [
    await game.placeOf('ViewTaskAchievementPhase > progress_task'),
    await game.placeOf('ViewTaskAchievementPhase > list_below'),
  ]
  expect(prizes - bar).toBeGreaterThan(50)
})
