import { afterAll, expect, test, vi } from 'vitest'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import type { Codec, Given, Message } from '@/common/net/Message'
import { panel } from '@/common/scene/sceneKinds'
import { UI_ViewGameAdvance } from '@/guicode/viewuicode/game_advance'
import { VoLuckyStarControl } from '@/modules/activity_lucky_star/vos/VoLuckyStarControl'
import { EventType } from '@/modules/activitys/EventType'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { luckystar } from '@/modules/protocol/luckystar'
import { Refusal } from '@/modules/protocol/Refusal'
import { single } from '@/utils/single'
import { item } from '../content/rows'
import { countOf, stacksOf } from '../server/bag'
import { did } from '../server/deeds'
import { endEvent, startEvent } from '../server/events/course'
import { askFeatures } from '../server/features'
import { answerings } from '../server/messages'
import { ranking } from '../server/ranks'
import { worldOf } from '../server/roles'
import { taskOf } from '../server/tasks'
import { now } from '../server/time'
import { inMails } from './play/mails'
import { veteran } from './play/startGame'
import { takeRewards } from './play/steps'

// The server's kinds and the course of a draw, on events of this test's own: their ids are their client types.

const { SIGN, TRACK, STAGES, BOARD, RANKS, TASKS } = vi.hoisted(() => ({
  SIGN: 9901,
  TRACK: 9902,
  STAGES: 9903,
  BOARD: 9904,
  RANKS: 9905,
  TASKS: 9906,
}))
const PRODUCT = 9

vi.mock('../content/allEvents', async original => {
  const real = await original<typeof import('../content/allEvents')>()
  const prize = [{ dropType: 1, dropID: 16, dropNum: 7 }]
  const task = { counts: { deed: 'signedIn' }, finishCount: 1, prize }
  const events = [
    { id: SIGN, kind: 'SIGNIN' },
    { id: TRACK, kind: 'SIGNIN' },
    { id: STAGES, kind: 'STAGEREWARD' },
    { id: BOARD, kind: 'LAYER_POS_LUCKDRAW' },
    { id: RANKS, kind: 'ACCUMULATERECHARGERANKLIST', ranking: { type: 999, best: 500 } },
    {
      id: TASKS,
      kind: 'TASK',
      tasks: [
        { id: 812998, ...task },
        { id: 812999, fromDay: 2, ...task },
      ],
    },
  ].map(event => ({ ...event, clientType: event.id, when: { kind: 'role', from: 900, days: 1 } }))
  return {
    allEvents: [...real.allEvents, ...events],
    allActivities: [...real.allActivities, ...events.map(event => ({ ...event, event }))],
  }
})

vi.mock('../server/tables', async original => {
  const real = await original<typeof import('../server/tables')>()
  const gold = (dropNum: number) => [{ dropType: 1, dropID: 16, dropNum }]
  const cost = [{ dropType: 1, dropID: 20, dropNum: 10 }]
  const added: Record<string, object[]> = {
    ActivitySignInTableData: [
      { activityID: SIGN, cost },
      { activityID: TRACK, rechargeID: 9 },
    ],
    ActivitySignInPrizeTableData: [SIGN, TRACK].flatMap(activityID =>
      [1, 2, 3, 4].map(day => ({ activityID, day, prize: gold(day) })),
    ),
    ActivityStageRewardTableData: [{ activityID: STAGES, groupID: [1, 2, 3] }],
    ActivityStageRewardGroupTableData: [1, 20, 2].map((level, at) => ({
      id: at + 1,
      conditionValue: [101, level],
      prize: gold(level),
    })),
    ActivityLayerPosLuckDrawLayerTableData: [{ activityID: BOARD, layer: 1, cost }],
    ActivityLayerPosLuckDrawLayerPrizeTableData: Array.from({ length: 12 }, (_, at) => ({
      activityID: BOARD,
      layer: 1,
      prizeID: at + 1,
      prize: gold(2 ** at),
    })),
    ActivityAccumulateRechargeRankListPrizeTableData: [100, 600, 601].map(rechargeNum => ({
      activityID: RANKS,
      prizeID: rechargeNum,
      rechargeNum,
      prize: gold(rechargeNum),
    })),
  }
  const rowsOf = (table: any) => [
    ...real.rowsOf(table),
    ...(added[table.block] ?? []).map(row => Object.assign(new table(), row)),
  ]
  return { ...real, rowsOf }
})

const game = await veteran()
afterAll(() => game.stop())

const { role } = game.onServer
const gold = (): number => countOf(role, ItemId.gold)
const diamonds = (): number => countOf(role, ItemId.diamond)
/** The gold that comes by mail when an event ends. */
function goldLeftIn(clientType: number): number {
  const before = inMails(role, ItemId.gold)
  endEvent(role, clientType)
  return inMails(role, ItemId.gold) - before
}

function ask<Request>(message: Message & { request: Codec<Request> }, request: NoInfer<Given<Request>>): any {
  const { request: codec } = message
  return answerings.get(message.id)!.answer(codec.decode(codec.encode(request)), game.onServer)
}

test('a day is signed once, missed days cost, and a track waits for its product', async () => {
  const sign = (activityID: number) => ask(activity.Activity_ReceiveSignInPrize, { activityID }).error
  const makeUp = (...days: number[]) =>
    ask(activity.Activity_ReplenishReceiveSignInPrize, { activityID: SIGN, days }).error
  expect(sign(SIGN)).toBe(Refusal.closed)
  for (const id of [SIGN, TRACK]) startEvent(role, id)
  await game.passDays(2)
  const before = [gold(), diamonds()]
  expect([sign(SIGN), sign(SIGN), sign(TRACK)]).toEqual([undefined, Refusal.taken, Refusal.locked])
  expect([makeUp(1, 1), makeUp(4), makeUp(2, 3), makeUp(1, 2)]).toEqual([
    Refusal.invalid,
    Refusal.notReached,
    Refusal.taken,
    undefined,
  ])
  expect([gold() - before[0], diamonds() - before[1]]).toEqual([6, -20])
  did(role, 'recharged', { recharge: PRODUCT, count: 600 })
  expect(sign(TRACK)).toBeUndefined()
  expect(askFeatures('refusesRecharge', role, { id: PRODUCT } as never, 1, now())).toContain(true)
})

test('a stage pays once its level is reached; what is left unclaimed comes by mail', () => {
  const claim = (groupID: number) =>
    ask(activity.Activity_ReceiveStageRewardPrize, { activityID: STAGES, groupID }).errorcode
  startEvent(role, STAGES)
  stacksOf(role).find(({ id }) => id === 101)!.level = 5
  expect([1, 1, 2, 7].map(claim)).toEqual([undefined, Refusal.taken, Refusal.notReached, Refusal.notReached])
  expect(goldLeftIn(STAGES)).toBe(2)
})

test('what is spent opens tiers and a place among the residents, and the next round begins anew', async () => {
  const claim = (prizeID: number) =>
    ask(activity.Acticity_AccumulateRechargeRankList_ReceiveRechargeReward, { activityID: RANKS, prizeID })
      .error
  startEvent(role, RANKS)
  did(role, 'recharged', { recharge: 0, count: 600 })
  expect([100, 100, 601].map(claim)).toEqual([undefined, Refusal.taken, Refusal.notReached])
  const [first, second] = ranking(worldOf(role), { rankType: 999 })
  expect([first.roles, second.score > 0]).toEqual([[role], true])
  await game.wait(1000)
  const before = inMails(role, ItemId.gold)
  startEvent(role, RANKS)
  expect([inMails(role, ItemId.gold) - before, claim(600)]).toEqual([600, Refusal.notReached])
})

test('tasks come with their day and go with their event; a finished one is mailed', async () => {
  const states = () => [812998, 812999].map(id => taskOf(role, id)?.taskState)
  expect(states()).toEqual([undefined, undefined])
  startEvent(role, TASKS)
  did(role, 'signedIn')
  expect(states()).toEqual([1, undefined])
  await game.passDays(1)
  expect(states()).toEqual([1, 0])
  expect([goldLeftIn(TASKS), states()]).toEqual([7, [undefined, undefined]])
})

test('a board gives each prize once, each for its price, and then the next layer', () => {
  const activityID = BOARD
  const draw = (positions: number[]) =>
    ask(luckystar.Activity_LayerPosLuckDrawLuckDraw, { activityID, positions }).errorcode
  startEvent(role, BOARD)
  const before = [gold(), diamonds()]
  expect(draw([1])).toBe(Refusal.invalid)
  ask(luckystar.Activity_LayerPosLuckDrawStateToExecute, { activityID })
  expect([[1, 1], [1], [13], [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]].map(draw)).toEqual([
    undefined,
    Refusal.invalid,
    Refusal.invalid,
    undefined,
  ])
  expect([gold() - before[0], diamonds() - before[1]]).toEqual([2 ** 12 - 1, -120])
  expect(ask(luckystar.Activity_GetLayerPosLuckDrawData, { activityID })._data).toMatchObject({
    currLayer: 2,
    excuLayer: 1,
    state: 1,
  })
})

const scene = { id: 12999, ...panel }
class Board extends EventPage<UI_ViewGameAdvance> {
  static readonly getInstance = single(() => new Board(UI_ViewGameAdvance, scene))
}
XMLFirstControl.getInstance().getResXMLObj('ui_scene.xml')![scene.id] = scene
// The client has no rows of this board.
vi.spyOn(VoLuckyStarControl.getInstance(), 'foundBy').mockReturnValue([
  { m_point: 1, m_itemBase: item(ItemId.gold, 777) },
])

let position = 0

test.each<[string, { isRefused?: boolean; early?: () => void; meanwhile?: (done: () => void) => void }]>([
  ['plays to its end', { meanwhile: done => done() }],
  ['is refused', { isRefused: true }],
  ['loses its page before the reply', { early: () => Board.getInstance().hideScene() }],
  ['loses its line before the reply', { early: () => game.cutLine(), meanwhile: done => done() }],
  ['loses its page during the show', { meanwhile: () => Board.getInstance().hideScene() }],
  ['outlasts its event', { meanwhile: () => endEvent(role, EventType.rookiePacks) }],
  ['never ends its show', { meanwhile: () => {} }],
])(
  'a draw that %s pays once, shows its reward once and lets the page go',
  async (_, { isRefused, early, meanwhile }) => {
    const [page, course] = [Board.getInstance(), DrawCourse.getInstance()]
    startEvent(role, EventType.rookiePacks)
    ask(luckystar.Activity_LayerPosLuckDrawStateToExecute, { activityID: BOARD })
    await game.wait(200)
    page.showScene(VOActivityControl.getInstance().running(EventType.rookiePacks)!)
    await game.see('ViewGameAdvance')
    const before = diamonds()
    let done: (() => void) | undefined
    const draw = {
      message: luckystar.Activity_LayerPosLuckDrawLuckDraw,
      request: { activityID: BOARD, positions: [isRefused ? 99 : ++position] },
      play(_: unknown, over: () => void) {
        done = over
      },
    }
    expect([course.start(page, draw), course.start(page, draw), page.scene.layerMask]).toEqual([
      true,
      false,
      true,
    ])
    early?.()
    if (meanwhile) {
      await game.until('show', () => done)
      expect(await game.sees('ViewOpenCompensateRewardInfo')).toBe(false)
      meanwhile(done!)
    }
    await game.wait(21_000)
    done?.()
    if (!isRefused) {
      expect(await game.see('ViewOpenCompensateRewardInfo', '777')).not.toContain('1554')
      await takeRewards(game)
    }
    await game.wait(500)
    expect([await game.sees('ViewOpenCompensateRewardInfo'), course.isBusy, page.scene.layerMask]).toEqual([
      false,
      false,
      false,
    ])
    expect(before - diamonds()).toBe(isRefused ? 0 : 10)
  },
)
