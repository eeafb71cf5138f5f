import {
  ACTIVE_TIMES,
  AgreeRefusal,
  ApplyRefusal,
  ApprenticeTasks,
  GraduationRefusal,
  graduationTypeOf,
  Identity,
  IdentityRefusal,
  isLongAway,
  LONGEST_MESSAGE,
  progressOf,
  Recruit,
  RelieveRefusal,
  relieveLockEnd,
} from '@/modules/game_apprentice/apprenticeRules'
import {
  apprenticesystem as apprentice,
  type PTCL_C_Apprentice_SetIdentity,
} from '@/modules/protocol/apprenticesystem'
import { Refusal } from '@/modules/protocol/Refusal'
import { TaskState } from '@/modules/task/taskKinds'
import { ApprenticeInfoTableData, ApprenticeTaskInfoTableData } from '@/staticdata/player'
import { inOneLine } from '@/utils/typed'
import { MentorMail } from '../../content/apprentices'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import {
  baseOf,
  beginAnew,
  bind,
  dropPair,
  electivesOf,
  enrolment,
  forgetPairsOf,
  graduatesOf,
  hasGraduated,
  identityOf,
  otherIn,
  type Pair,
  pairOf,
  pairsOf,
  progressIn,
  recruitOf,
  refuse,
  refuseAll,
  replaceMaster,
  roundOf,
  setLesson,
  standing,
  teachByItself,
  withdraw,
} from '../apprentices'
import { did } from '../deeds'
import { dice } from '../dice'
import type { Feature } from '../features'
import { sendMail } from '../mailbox'
import { areAtOdds, cardOf, findAll, findByShowId, isAround, showIdOf } from '../people'
import type { Player } from '../player'
import { takeAll } from '../prizes'
import { hears, isResident, type Role, tell, worldOf } from '../roles'
import { rowsOf } from '../tables'
import { taskOf, taskPrizes, tellTasks } from '../tasks'
import { dayOf, now } from '../time'
import { int64Of, mapOf } from '../wire'

const PERFECT = 2
const SUGGESTED = 6
/** So many of them are residents, who consent at once: whoever asks six busy players may wait for days. */
const AT_ONCE = 2

const isMaster = (role: Role): boolean => identityOf(role) === Identity.master
const rewardRows = (identity: number) =>
  rowsOf(ApprenticeInfoTableData).filter(row => row.identity === identity)
const pairRecords = (role: Role, other: Role | undefined) => ({
  selfbase: baseOf(role),
  base: other && baseOf(other, pairOf(role)),
})

/** The role's pair and its other half, if that is the one whom a request names. */
function together(role: Role, isMeant: (other: Role) => boolean): [Pair, Role] | [] {
  const pair = pairOf(role)
  const other = pair && otherIn(pair, role)
  return other && isMeant(other) ? [pair, other] : []
}

const messages = answering(apprentice, {
  __cs__p_apprentice_getapprentice: (_, { role }) => pairRecords(role, together(role, () => true)[1]),
  __cs__p_apprentice_getapprenticesimpleinfo({ showID }, { role }) {
    const other = findByShowId(role, showID)
    if (!other) return { errorcode: ApplyRefusal.nobody }
    if (!identityOf(other)) return { errorcode: ApplyRefusal.unregistered }
    return areOpposite(role, other) ? { base: baseOf(other) } : { errorcode: ApplyRefusal.unfit }
  },
  __cs__p_apprentice_gethistoryapprentice(_, { role }) {
    const known = pairsOf(role)
    return {
      apprentice: historyOf(role, graduatesOf(role)),
      studyApprenticeData: historyOf(
        role,
        known.filter(({ master, until }) => master === role.id && !until),
      ),
      teacherApprenticeData: historyOf(
        role,
        known.filter(({ master }) => master !== role.id),
      ),
    }
  },
  __cs__p_apprentice_getrecommendapprentice(_, { role }) {
    const free = worldOf(role).roles.filter(
      other => enrolment(other).isOpen && isAround(other) && !refusalOfPair(role, other, true),
    )
    const [people, residents] = [free.filter(one => !isResident(one)), free.filter(isResident)]
    const some = (roles: Role[]) => dice.someOf(roles, Math.min(SUGGESTED, roles.length))
    const mostPeople = SUGGESTED - Math.min(AT_ONCE, residents.length)
    const suggested = [...some(people).slice(0, mostPeople), ...some(residents)].slice(0, SUGGESTED)
    return { apprentice: suggested.map(one => baseOf(one)) }
  },

  __cs__p_apprentice_setidentity(asked, { role }) {
    const allowed = standing(role)
    if (pairOf(role) || !asked.identity) return INVALID
    if (asked.identity === Identity.apprentice && (allowed === Identity.master || hasGraduated(role)))
      return { errorcode: IdentityRefusal.tooStrong }
    return asked.identity === allowed ? enrol(role, asked) : { errorcode: IdentityRefusal.tooWeak }
  },
  __cs__p_apprentice_setmessageinfo: (asked, { role }) =>
    asked.identity && asked.identity === identityOf(role) ? enrol(role, asked) : INVALID,

  __cs__p_apprentice_getapplydata(_, { role }) {
    const { applications } = enrolment(role)
    // Who has agreed to somebody who stays away would wait for them in vain.
    const applicants = findAll(role, Object.keys(applications)).filter(isAround)
    const list = mapOf(
      applicants.map(one => [int64Of(one.id), { base: baseOf(one), applyTime: applications[one.id] }]),
    )
    return isMaster(role) ? { apprenticeApplys: list } : { masterApplys: list }
  },
  __cs__p_apprentice_setapplyopen({ isOpen }, { role }) {
    enrolment(role).isOpen = isOpen
    return { isOpen }
  },
  __cs__p_apprentice_delallapply(_, { role }) {
    refuseAll(role)
    return DONE
  },
  __cs__p_apprentice_delapply({ applyRoleID }, { role }) {
    const applicant = worldOf(role).find(applyRoleID)
    if (applicant && applicant.id in enrolment(role).applications) refuse(role, applicant)
    return { applyRoleID }
  },
  __cs__p_apprentice_applyapprentice: ({ applyRoleShowID }, player) => ({
    applyRoleShowID,
    errorcode: apply(player, findByShowId(player.role, applyRoleShowID)),
  }),
  __cs__p_apprentice_agreeapply({ agreeRoleShowID: showID }, { role }) {
    const other = findByShowId(role, showID)
    if (!other) return { errorcode: AgreeRefusal.nobody, base: { showID } }
    const errorcode =
      other.id in enrolment(role).applications ? refusalOfPair(role, other) : AgreeRefusal.noApplication
    if (!errorcode) agree(role, other)
    return { errorcode, ...pairRecords(role, other) }
  },

  __cs__p_apprentice_reportapprenticetaskinfo({ taskID, otherRoleID }, { role }) {
    const [pair, master] = together(role, other => otherRoleID.equal(int64Of(other.id)))
    const lesson = pair?.apprentice === role.id ? pair.lessons[taskID] : undefined
    if (!master || !lesson) return INVALID
    if (lesson.isDone) return { errorcode: Refusal.taken }
    if ((taskOf(role, taskID)?.taskState ?? TaskState.open) === TaskState.open)
      return { errorcode: Refusal.notReached }
    lesson.isDone = true
    takeAll(taskPrizes(role, [taskID]))
    tellTasks(role)
    tell(master, apprentice.Apprentice_BeReportApprenticeTaskInfo, { taskID, base: baseOf(role) })
    return { taskID, base: baseOf(role) }
  },
  __cs__p_apprentice_addstudentelectivetask({ taskID, otherRoleID }, player) {
    const { role } = player
    const [pair, pupil] = together(role, other => otherRoleID.equal(int64Of(other.id)))
    if (!pupil || pair?.master !== role.id) return INVALID
    if (!electivesOf(pair).open.includes(taskID)) return { errorcode: Refusal.limit }
    setLesson(pair, pupil, taskID)
    tellTasks(pupil)
    tell(pupil, apprentice.Apprentice_BeAddStudentElectiveTask, { taskID, base: baseOf(pupil) })
    tell(role, apprentice.Apprentice_BeReportApprenticeTaskInfo, { taskID, base: baseOf(pupil, pair) })
    return { taskID, base: baseOf(role) }
  },

  __cs__p_apprentice_delapprentice({ apprenticeRoleShowID }, { role }) {
    const [pair, other] = together(role, one => showIdOf(one) === apprenticeRoleShowID)
    if (!pair || !other) return INVALID
    if (now() < relieveLockEnd(pair.since, settings.apprentice_relieve_btn_cd_time.value))
      return { errorcode: RelieveRefusal.locked }
    // It would cost both the reward that they have earned.
    if (progressIn(pair, role, other).areRequiredDone)
      return {
        errorcode: pair.master === role.id ? RelieveRefusal.aboutToGraduate : RelieveRefusal.notHandedIn,
      }
    relieve(pair, role, other)
    tellEnded(other, role)
    return { ...enrolment(role), base: baseOf(role) }
  },
  __cs__p_apprentice_apprenticegraduation({ apprenticeRoleShowID, graduationType }, { role }) {
    const [pair, other] = together(role, one => showIdOf(one) === apprenticeRoleShowID)
    if (!pair || !other) return INVALID
    const earned = graduationEarned(pair, role, other)
    if (graduationType < 1 || graduationType > earned) return { errorcode: Refusal.notReached }
    if (earned < PERFECT && pair.master === role.id && isStillLearning(pair, other))
      return { errorcode: GraduationRefusal.tooEarly }
    graduate(pair, earned, role, other)
    tell(other, apprentice.Apprentice_BeApprenticeGraduation, { base: baseOf(other) })
    return { base: baseOf(role) }
  },
})

function enrol(role: Role, { identity, pos, message: typed }: PTCL_C_Apprentice_SetIdentity) {
  const message = inOneLine(typed)
  if (message.length > LONGEST_MESSAGE || !(pos in ACTIVE_TIMES)) return INVALID
  if (identity !== identityOf(role)) beginAnew(role)
  Object.assign(enrolment(role), { identity, message, timepos: pos })
  return { base: baseOf(role) }
}

const areOpposite = (one: Role, other: Role): boolean =>
  identityOf(one) * identityOf(other) === Identity.apprentice * Identity.master

/** Why the two can't be a pair, as `role` is told. */
function refusalOfPair(role: Role, other: Role, ignoresOwnWait = false): number {
  const [master, pupil] = isMaster(role) ? [role, other] : [other, role]
  const isWaiting = (one: Role): boolean => now() < enrolment(one).activeLeave
  if (!areOpposite(role, other) || areAtOdds(role, other) || hasGraduated(pupil, master))
    return AgreeRefusal.unfit
  if (pairOf(other)) return other === master ? AgreeRefusal.otherHasApprentice : AgreeRefusal.otherHasMaster
  if (pairOf(role)) return Refusal.notAllowed
  if (!isResident(master) && graduatesOf(master).length >= settings.apprentice_total_max_num.value)
    return AgreeRefusal.allGraduated
  if (standing(pupil) === Identity.master) return AgreeRefusal.tooStrong
  return isWaiting(other) || (!ignoresOwnWait && isWaiting(role)) ? AgreeRefusal.waiting : 0
}

function apply(player: Player, other: Role | undefined): number {
  const { role } = player
  if (!other) return ApplyRefusal.nobody
  if (now() < enrolment(role).activeLeave) return ApplyRefusal.waiting
  if (pairOf(role)) return ApplyRefusal.busy
  if (pairOf(other)) return ApplyRefusal.taken
  if (!identityOf(other)) return ApplyRefusal.unregistered
  if (isMaster(role) && !isMaster(other) && hasGraduated(other, role)) return ApplyRefusal.graduated
  const refusal = refusalOfPair(role, other)
  if (refusal === AgreeRefusal.waiting) return ApplyRefusal.otherWaiting
  if (refusal)
    return refusal === AgreeRefusal.tooStrong && isMaster(role) ? ApplyRefusal.tooStrong : ApplyRefusal.unfit
  if (other.id in enrolment(role).applications) {
    // They have asked each other.
    player.afterReply(() => {
      agree(role, other)
      tell(role, apprentice.Apprentice_BeAgreeApply, pairRecords(role, other))
    })
    return 0
  }
  if (!enrolment(other).isOpen) return ApplyRefusal.closed
  if (isResident(other)) player.afterReply(() => agree(other, role))
  else if (!(role.id in enrolment(other).applications)) {
    enrolment(other).applications[role.id] = now()
    tell(other, apprentice.Apprentice_BeApplyApprentice, { base: baseOf(role) })
  }
  return 0
}

function agree(role: Role, applicant: Role): void {
  const [master, pupil] = isMaster(role) ? [role, applicant] : [applicant, role]
  bind(master, pupil)
  tellTasks(pupil)
  tell(applicant, apprentice.Apprentice_BeAgreeApply, pairRecords(applicant, role))
  mailIfAway(applicant, MentorMail.begun, role)
}

/**
 * A player who leaves waits for the next one, unless the other has stayed away; a master is then paid for the lost time.
 * `goes` is the one who wishes it.
 */
function relieve(pair: Pair, role: Role, other: Role, goes = role): void {
  const wasLeftAlone = isLongAway(cardOf(other), settings.apprentice_logout_time_can_leave.value)
  const { score: reached, areRequiredDone } = progressIn(pair, role, other)
  const pupil = pair.master === role.id ? other : role
  // A resident teaches on who could never find another master with so many trophies, or has nearly graduated.
  if (pair.master === goes.id && (areRequiredDone || standing(pupil) === Identity.master))
    replaceMaster(pair, pupil, dice.anyOf(worldOf(pupil).residents.filter(isMaster)))
  else dropPair(role, pair)
  enrolment(role).activeLeave = wasLeftAlone ? 0 : now() + settings.apprentice_active_leave_limit_time.value
  enrolment(other).passiveLeave = now()
  for (const one of [role, other]) tellTasks(one)
  if (!wasLeftAlone || pair.master !== role.id) return
  const step = rewardRows(Identity.master).findLast(({ score }) => score <= reached)
  if (!step) return
  enrolment(role).lostTime++
  sendMail(role, { mailID: step.lostTimeMailID, values: [other.name], annex: step.lostTimeDrop })
}

/** The role was just deleted. */
function leave(role: Role): void {
  const pair = pairOf(role)
  const other = pair && otherIn(pair, role)
  if (!pair || !other) return
  const earned = graduationEarned(pair, role, other)
  // Nobody waits for an apprentice who has lost their master: also who is away can still graduate perfectly.
  if (earned === PERFECT || (earned && pair.apprentice === role.id)) {
    graduate(pair, earned, other, role)
    tell(other, apprentice.Apprentice_BeApprenticeGraduation, { base: baseOf(other) })
    return
  }
  relieve(pair, other, role, role)
  // It was not their wish.
  enrolment(other).activeLeave = 0
  tellEnded(other, role)
}

function tellEnded(role: Role, by: Role): void {
  tell(role, apprentice.Apprentice_BeDelApprentice, { base: baseOf(role) })
  mailIfAway(role, MentorMail.ended, by)
  const pair = pairOf(role)
  const next = pair && otherIn(pair, role)
  if (!next) return
  tell(role, apprentice.Apprentice_BeAgreeApply, pairRecords(role, next))
  mailIfAway(role, MentorMail.begun, next)
}

function mailIfAway(role: Role, mailID: number, other: Role): void {
  if (!isResident(role) && !hears(role)) sendMail(role, { mailID, values: [other.name] })
}

const perfectScore = (): number => rewardRows(Identity.apprentice)[PERFECT - 1].score

const graduationEarned = (pair: Pair, ...both: [Role, Role]): number =>
  graduationTypeOf(progressIn(pair, ...both), perfectScore())

/**
 * Nobody is an apprentice twice. So a master may settle for less in their name only if they have had a whole day for enough
 * electives, or stay away.
 */
function isStillLearning({ lessons }: Pair, apprentice: Role): boolean {
  const isAway = isLongAway(cardOf(apprentice), settings.apprentice_logout_time_can_leave.value)
  const given = progressOf(rowsOf(ApprenticeTaskInfoTableData), id => lessons[id]?.day < dayOf() - 1)
  return !isResident(apprentice) && !isAway && graduationTypeOf(given, perfectScore()) < PERFECT
}

/** The rewards come by mail, since one of the two may be away. */
function graduate(pair: Pair, type: number, ...both: [Role, Role]): void {
  Object.assign(pair, { until: now(), isGraduated: true })
  const recruit = recruitOf(both.find(({ id }) => id === pair.apprentice)!)
  for (const [role, other] of [both, both.toReversed()]) {
    if (isResident(role)) continue
    const row = rewardRows(pair.master === role.id ? Identity.master : Identity.apprentice)[type - 1]
    const annex = recruit === Recruit.ENLARGEMENT ? row.graduationExpansionDrop : row.graduationNormDrop
    sendMail(role, { mailID: row.graduationMailID, values: [other.name], annex })
    if (pair.master === role.id) did(role, 'graduated')
    tellTasks(role)
  }
}

const historyOf = (role: Role, some: readonly Pair[]) =>
  mapOf(
    some.flatMap(pair => {
      const other = otherIn(pair, role)
      const times = { joinUTC: int64Of(pair.since * 1000), exitUTC: int64Of((pair.until ?? 0) * 1000) }
      return other
        ? [[int64Of(other.id), { ...times, base: baseOf(other, pair), identity: identityOf(other) }] as const]
        : []
    }),
  )

function tellState(role: Role): void {
  const pair = pairOf(role)
  const { applications, isOpen } = enrolment(role)
  tell(role, apprentice.Apprentice_SynLoginData, {
    base: baseOf(role),
    applyNum: Object.keys(applications).length,
    isApplyOpen: isOpen,
    apprentice: graduatesOf(role).map(({ apprentice }) => int64Of(apprentice)),
    studyApprenticeData: pair?.master === role.id ? [int64Of(pair.apprentice)] : [],
    teacherApprenticeData: pair?.apprentice === role.id ? [int64Of(pair.master)] : [],
  })
}

export const feature: Feature = {
  messages,
  welcome: tellState,
  deleted(role) {
    withdraw(role)
    leave(role)
    forgetPairsOf(role)
  },
  newDay(role) {
    const pair = pairOf(role)
    if (!pair) return
    if (pair.apprentice === role.id) teachByItself(pair, role)
    tellState(role)
  },
  taskRound(role, { id, showType }) {
    if (showType !== ApprenticeTasks.lesson) return undefined
    const pair = pairsOf(role).find(
      ({ apprentice, until, lessons }) => apprentice === role.id && !until && lessons[id],
    )
    return pair ? roundOf(role, pair) : 0
  },
  resident(role, dice) {
    enrolment(role).timepos = dice.anyOf(ACTIVE_TIMES)
  },
}
