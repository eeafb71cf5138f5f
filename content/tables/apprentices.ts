import { ApprenticeTasks, Identity, Lesson } from '../../src/modules/game_apprentice/apprenticeRules'
import { DropType } from '../../src/modules/item_datas/itemKinds'
import {
  ApprenticeInfoTableData,
  ApprenticeTaskInfoTableData,
  MailTableData,
} from '../../src/staticdata/player'
import { MentorMail } from '../apprentices'
import { bubbles } from '../chat'
import { emotes } from '../emotes'
import { goals } from '../goals'
import { Frame, portraits } from '../looks'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { tasks } from '../tasks'

/**
 * By id: kind, what it asks for and how often, and the score that it adds. Electives that no master sets come in this order:
 * the chat last, since not everybody may write.
 */
const LESSONS = [
  [824001, Lesson.required, goals.fight, 10, 30],
  [824002, Lesson.required, goals.raise, 3, 15],
  [824003, Lesson.required, goals.open, 3, 15],
  [824004, Lesson.elective, goals.fight, 3, 10],
  [824005, Lesson.elective, goals.merge, 30, 10],
  [824008, Lesson.elective, goals.summon, 100, 10],
  [824007, Lesson.elective, goals.cooperate, 2, 10],
  [824006, Lesson.elective, goals.chat, 3, 10],
] as const

const HONOURS = [
  [1, [diamonds(100), item(emotes.party.id)]],
  [3, [diamonds(200), item(bubbles[4].id)]],
  [10, [diamonds(500), item(portraits.lion[0])]],
] as const

export const [apprenticeTasks, apprenticePrizes] = tasks([
  ...LESSONS.map(([id, , goal, finishCount]) => ({
    ...goal,
    id,
    showType: ApprenticeTasks.lesson,
    finishCount,
  })),
  ...HONOURS.map(([finishCount, prize], at) => ({
    id: 824021 + at,
    showType: ApprenticeTasks.honour,
    counts: { deed: 'graduated' } as const,
    finishCount,
    prize,
    info: 'apprentice_aim_graduate' as const,
  })),
])

export const lessons = rows(
  ApprenticeTaskInfoTableData,
  LESSONS.map(([taskID, taskType, , , addTaskValue]) => ({
    taskID,
    taskType,
    addTaskValue,
    showDrop: {
      dropType: DropType.activityExperience,
      dropID: DropType.activityExperience,
      dropNum: addTaskValue,
    },
  })),
)

/** For each side: a graduation, and a perfect one. The enlarged rewards have half as much gold and diamonds again. */
export const graduations = rows(
  ApprenticeInfoTableData,
  [
    { identity: Identity.apprentice, type: 1, worth: 100, looks: [Frame.graduate] },
    {
      identity: Identity.apprentice,
      type: 2,
      worth: 200,
      looks: [Frame.graduate, bubbles[2].id, portraits.panda[0]],
    },
    { identity: Identity.master, type: 1, worth: 60, looks: [] },
    { identity: Identity.master, type: 2, worth: 120, looks: [] },
  ].map(({ identity, type, worth, looks }) => {
    const prize = (times: number) => [
      diamonds(worth * times),
      gold(20 * worth * times),
      ...looks.map(id => item(id)),
    ]
    return {
      identity,
      type,
      score: type === 1 ? 60 : 90,
      graduationNormDrop: prize(1),
      graduationExpansionDrop: prize(1.5),
      graduationMailID: MentorMail.graduated,
    }
  }),
)

/** A master whose apprentice stays away gets the highest step that they have reached together. */
export const lostTime = rows(
  ApprenticeInfoTableData,
  [10, 30, 50].map(score => ({
    identity: Identity.master,
    score,
    lostTimeDrop: [diamonds(score), gold(20 * score)],
    lostTimeMailID: MentorMail.lostTime,
  })),
)

export const mails = rows(MailTableData, [
  {
    id: MentorMail.graduated,
    title: 'apprentice_mail_title',
    fromName: 'mail_from_keeper',
    msg: 'apprentice_mail_msg',
  },
  {
    id: MentorMail.lostTime,
    title: 'apprentice_lost_time_title',
    fromName: 'mail_from_keeper',
    msg: 'apprentice_mail_lost_msg',
  },
  {
    id: MentorMail.ended,
    title: 'apprentice_mail_ended_title',
    fromName: 'mail_from_keeper',
    msg: 'apprentice_mail_ended_msg',
  },
  {
    id: MentorMail.begun,
    title: 'apprentice_mail_begun_title',
    fromName: 'mail_from_keeper',
    msg: 'apprentice_relation_formed',
  },
])
