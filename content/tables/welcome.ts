import {
  ActivityNewPlayerTableData,
  ActivityNewPlayerTaskTableData,
  ActivityOldRoleBackPrizeTableData,
  ActivityOldRoleBackSharePrizeTableData,
} from '../../src/staticdata/activityStages'
import { NewPlayerTaskTableData } from '../../src/staticdata/home'
import { MailTableData } from '../../src/staticdata/player'
import { COMEBACK, periods, WEEK, WELCOME, welcomeTasks } from '../events/welcome'
import { heroCards } from '../heroes'
import { Chest, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'

export const welcomeDays = rows(
  ActivityNewPlayerTaskTableData,
  WEEK.map(dayIndex => ({
    activityID: WELCOME,
    dayIndex,
    tasks: welcomeTasks.filter(({ fromDay }) => fromDay === dayIndex).map(({ id }) => id),
  })),
)

/** Four tasks may stay undone, as for who comes every third day, or never plays co-op. */
export const welcomePrizes = rows(
  ActivityNewPlayerTableData,
  (
    [
      [20, diamonds(30)],
      [50, item(Chest.silver)],
      [90, gold(5000)],
      [130, item(Chest.golden)],
      [170, rainbows(35)],
      [210, diamonds(200)],
      [240, heroCards('lion')],
    ] as const
  ).map(([points, prize], at) => ({ activityID: WELCOME, prizeIdx: at + 1, points, prizes: [prize] })),
)

export const roadPeriods = rows(
  NewPlayerTaskTableData,
  periods.map((tasks, at) => ({
    id: at + 1,
    tasksID: tasks.slice(0, -1).map(({ id }) => id),
    endTaskID: tasks.at(-1)!.id,
  })),
)

export const comebackGifts = rows(
  ActivityOldRoleBackPrizeTableData,
  [
    [diamonds(100), gold(3000)],
    [stones(30), gold(3000)],
    [item(Chest.golden), diamonds(200)],
    [item(Good.pith, 10), gold(5000)],
    [rainbows(50), diamonds(200)],
    [item(Good.pith, 20), gold(8000)],
    [item(Chest.legend), diamonds(200)],
  ].map((prize, at) => ({
    activityID: COMEBACK,
    days: at + 1,
    prize,
    lastDay: Number(at + 1 === WEEK.length),
  })),
)

const FRIEND_MAIL = 851001

export const friendPrizes = rows(
  ActivityOldRoleBackSharePrizeTableData,
  (
    [
      [30, [diamonds(50), gold(1000)]],
      [150, [diamonds(100), item(Chest.silver)]],
      [400, [diamonds(200), item(Chest.golden)]],
    ] as const
  ).map(([score, prize]) => ({
    activityID: COMEBACK,
    score,
    prize,
    mailID: FRIEND_MAIL,
    showScore: String(score),
  })),
)

export const mails = rows(MailTableData, [
  { id: FRIEND_MAIL, title: 'comeback_mail_title', fromName: 'mail_from_keeper', msg: 'comeback_mail_msg' },
])
