import { SortType } from '../../src/modules/activity_player_completition/competitionRules'
import { TaskType } from '../../src/modules/task/taskKinds'
import {
  GroupMatchRankTableData,
  GroupMatchTableData,
  GroupMatchTaskTableData,
} from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { chests } from '../chests'
import { goals } from '../goals'
import { diamonds, gold, stones } from '../prizes'
import { type Brackets, placesOf } from '../rankPrizes'
import { item, rows } from '../rows'
import { type TaskRule, tasks } from '../tasks'

// Three competitions, one after the other, for each player who has come far enough.

const MAIL = 855004

/** In percent. */
const ahead = {
  info: 'player_completition_task_ahead',
  counts: { deed: 'reachedAhead' },
  type: TaskType.percent,
} as const

const PRIZES = [gold(500), stones(15), diamonds(20), item(chests.golden.id)]

const CONTESTS = [
  {
    sortType: SortType.EXP,
    steps: [
      [goals.fight, 2],
      [ahead, 50],
      [goals.fight, 10],
      [goals.winAny, 9],
    ],
  },
  {
    sortType: SortType.HERO,
    steps: [
      [goals.open, 2],
      [goals.raise, 3],
      [goals.open, 8],
      [goals.winAny, 9],
    ],
  },
  {
    sortType: SortType.HERO_MATERIALS,
    steps: [
      [goals.collect, 30],
      [goals.open, 5],
      [goals.collect, 150],
      [goals.collect, 400],
    ],
  },
] as const

const groups = CONTESTS.map(({ sortType, steps }, at) => {
  const id = 855001 + at
  const first = 855200 + 10 * at
  const paying = steps.map(
    ([goal, finishCount], place): TaskRule => ({
      ...goal,
      id: first + place,
      finishCount,
      prize: [PRIZES[place]],
    }),
  )
  // It pays nothing and never ends: its count is what the players are ranked by.
  const monitor: TaskRule[] =
    sortType === SortType.HERO_MATERIALS ? [{ ...goals.collect, id: first + 9, finishCount: 1_000_000 }] : []
  return {
    id,
    sortType,
    before: at ? [id - 1] : [],
    monitorTaskID: monitor[0]?.id ?? 0,
    rules: [...paying, ...monitor],
  }
})

export const matches = rows(
  GroupMatchTableData,
  groups.map(({ id, sortType, before, monitorTaskID }) => ({
    ...{
      id,
      sortType,
      monitorTaskID,
      condPreGroupMatchID: before,
      taskGroup: [{ taskGroup: id }],
    },
    lastDay: 3,
    enterDay: 1,
    roomMaxNum: 30,
    robotNum: 19,
    rankNum: 15,
    rankPageNum: 10,
  })),
)

export const roomTasks = rows(
  GroupMatchTaskTableData,
  groups.flatMap(({ id, rules }) => rules.map(task => ({ groupID: id, taskID: task.id }))),
)

export const [taskRows, taskPrizes] = tasks(groups.flatMap(({ rules }) => rules))

const BRACKETS: Brackets = [
  [1, [item(chests.magic.id), diamonds(150), gold(3000)]],
  [2, [item(chests.golden.id), diamonds(100), gold(2000)]],
  [3, [item(chests.golden.id), diamonds(60), gold(1500)]],
  [6, [diamonds(40), gold(1000)]],
  [10, [diamonds(20), gold(600)]],
  [15, [gold(400)]],
]

export const rankPrizes = rows(
  GroupMatchRankTableData,
  groups.flatMap(({ id }) =>
    placesOf(BRACKETS).map(({ place, bracket, prize }) => ({
      groupID: id,
      rank: place,
      index: bracket,
      prize,
      mailID: MAIL,
    })),
  ),
)

export const mails = rows(MailTableData, [
  { id: MAIL, title: 'player_completition_mail_title', fromName: 'mail_from_keeper', msg: 'mode_mail_rank' },
])
