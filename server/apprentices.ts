import type { Given } from '@/common/net/Message'
import {
  ENLARGED_FROM,
  Identity,
  Lesson,
  progressOf,
  Recruit,
  Relation,
  standingOf,
} from '@/modules/game_apprentice/apprenticeRules'
import { apprenticesystem, type PTCL_T_Apprentice_Base } from '@/modules/protocol/apprenticesystem'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { TaskState } from '@/modules/task/taskKinds'
import { ApprenticeTaskInfoTableData } from '@/staticdata/player'
import { settings } from '../content/settings'
import { attribute } from './attributes'
import { kept, shared } from './kept'
import { cardOf, findAll } from './people'
import { isResident, type Role, tell, worldOf } from './roles'
import { rowsOf } from './tables'
import { taskOf } from './tasks'
import { dayOf, now } from './time'
import { int64Of, mapOf } from './wire'

// Masters and apprentices: who is what to whom.

export interface Pair {
  readonly master: string
  readonly apprentice: string
  /** UTC seconds. */
  readonly since: number
  /** The apprentice's tasks by id: whether each is handed in, and the day on which it was set. */
  readonly lessons: Record<number, { isDone: boolean; day: number }>
  /** When it ended. */
  until?: number
  isGraduated?: boolean
  /** Of its tasks: each pair begins them anew. */
  round?: number
}

/** Those that are together, or have graduated: nobody asks for the others. */
const pairs = shared('apprenticeships', (): Pair[] => [])

export const enrolment = kept('apprentice', () => ({
  identity: Identity.none as number,
  message: '',
  timepos: 0,
  isOpen: true,
  /** Until then the role, which has ended a relation, can't begin another. */
  activeLeave: 0,
  passiveLeave: 0,
  /** How often an apprentice has stayed away from this master. */
  lostTime: 0,
  /** By role id: when it came. */
  applications: {} as Record<string, number>,
}))

const lessonRows = () => rowsOf(ApprenticeTaskInfoTableData)

export const pairsOf = (role: Role): readonly Pair[] =>
  pairs(role).filter(({ master, apprentice }) => master === role.id || apprentice === role.id)

export const dropPair = (where: Role, pair: Pair): void =>
  void pairs(where).splice(pairs(where).indexOf(pair), 1)

/** In older versions, its place in the list was its round. */
export const roundOf = (role: Role, pair: Pair): number => pair.round ?? pairs(role).indexOf(pair) + 1

/**
 * The one in which a player is now. No pair ties a resident: they have time for everybody, or else a player who stays away
 * would keep one of them from all others for good.
 */
export const pairOf = (role: Role): Pair | undefined =>
  isResident(role) ? undefined : pairsOf(role).find(({ until }) => !until)

export const otherIn = ({ master, apprentice }: Pair, role: Role): Role | undefined =>
  worldOf(role).find(master === role.id ? apprentice : master)

export const graduatesOf = (role: Role): readonly Pair[] =>
  pairsOf(role).filter(({ master, isGraduated }) => isGraduated && master === role.id)

/** A resident learns from each master once: those who came first leave apprentices for everybody else. */
export const hasGraduated = (role: Role, master?: Role): boolean =>
  pairsOf(role).some(
    pair =>
      pair.isGraduated && pair.apprentice === role.id && (!isResident(role) || pair.master === master?.id),
  )

export const standing = (role: Role): number =>
  standingOf(
    attribute(role, Attr.ROLE_ATTR_MAX_SCORE),
    settings.apprentice_become_student_score.value,
    settings.apprentice_become_teacher_score.value,
  )

/**
 * The apprentice's best counts as it is now: nobody loses by having found a master early. That of a resident never grows, so
 * nobody is made to wait for it.
 */
export const recruitOf = (apprentice: Role): number =>
  isResident(apprentice) || attribute(apprentice, Attr.ROLE_ATTR_MAX_SCORE) >= ENLARGED_FROM
    ? Recruit.ENLARGEMENT
    : Recruit.ORDINARY

/** Residents are registered as what their trophies allow. */
export const identityOf = (role: Role): number =>
  isResident(role) ? standing(role) : enrolment(role).identity

/** Taken once it is handed in. */
function lessonState(pupil: Role | undefined, { lessons }: Pair, id: number): number {
  if (lessons[id]?.isDone) return TaskState.taken
  const isFinished = lessons[id] && pupil && taskOf(pupil, id)?.taskState
  return isFinished ? TaskState.finished : TaskState.open
}

/**
 * Tasks that are finished count, handed in or not: either of the two may end the relation while the other is away. `both`
 * are its roles, since nobody finds one that was just deleted.
 */
export function progressIn(pair: Pair, ...both: readonly [Role, Role]) {
  const pupil = both.find(({ id }) => id === pair.apprentice)
  return progressOf(lessonRows(), id => lessonState(pupil, pair, id) !== TaskState.open)
}

/** The electives that were set today, and those that still can be. */
export function electivesOf({ lessons }: Pair) {
  const all = lessonRows()
    .filter(({ taskType }) => taskType === Lesson.elective)
    .map(({ taskID }) => taskID)
  const today = all.filter(id => lessons[id]?.day === dayOf())
  const left = settings.apprentice_elective_day_task_max_num.value - today.length
  return { all, today, open: left > 0 ? all.filter(id => !lessons[id]) : [], left }
}

/** A resident has learnt a lesson as soon as it is set. */
export function setLesson(pair: Pair, apprentice: Role, taskID: number): void {
  pair.lessons[taskID] = { isDone: isResident(apprentice), day: dayOf() }
}

/**
 * Sets the day's electives for a master who is a resident, or has set none since yesterday: without them the apprentice
 * could never graduate perfectly.
 */
export function teachByItself(pair: Pair, apprentice: Role): void {
  const { all, open, left } = electivesOf(pair)
  const days = [dayOf(pair.since), ...all.map(id => pair.lessons[id]?.day ?? 0)]
  if (!isResident(otherIn(pair, apprentice)!) && Math.max(...days) >= dayOf() - 1) return
  for (const id of open.slice(0, left)) setLesson(pair, apprentice, id)
}

export function bind(master: Role, apprentice: Role): void {
  const pair = { master: master.id, apprentice: apprentice.id, since: now(), lessons: {}, round: now() }
  pairs(master).push(pair)
  for (const { taskID, taskType } of lessonRows())
    if (taskType === Lesson.required) setLesson(pair, apprentice, taskID)
  teachByItself(pair, apprentice)
  for (const role of [master, apprentice]) beginAnew(role)
}

/** The apprentice keeps all lessons. */
export function replaceMaster(pair: Pair, apprentice: Role, master: Role): void {
  const next = { ...pair, master: master.id, round: roundOf(master, pair) }
  dropPair(master, pair)
  pairs(master).push(next)
  teachByItself(next, apprentice)
}

/** The role was just deleted. Only players remember it. */
export function forgetPairsOf(role: Role): void {
  for (const pair of pairsOf(role)) {
    const other = otherIn(pair, role)
    if (!other || isResident(other)) dropPair(role, pair)
  }
}

/**
 * The role is looking for somebody else from now on, or for nobody. Who wanted no more requests then may long have forgotten
 * it.
 */
export function beginAnew(role: Role): void {
  refuseAll(role)
  withdraw(role)
  enrolment(role).isOpen = true
}

/** The applicant may ask again. It ends what either side has asked of the other, as the applicant's client takes it. */
export function refuse(role: Role, applicant: Role): void {
  delete enrolment(role).applications[applicant.id]
  delete enrolment(applicant).applications[role.id]
  tell(applicant, apprenticesystem.Apprentice_DelApply, { applyRoleID: int64Of(role.id) })
}

export function refuseAll(role: Role): void {
  for (const applicant of findAll(role, Object.keys(enrolment(role).applications))) refuse(role, applicant)
  enrolment(role).applications = {}
}

/** Nobody can agree any more to what the role has asked of them. */
export function withdraw(role: Role): void {
  for (const other of worldOf(role).players) {
    if (!(role.id in enrolment(other).applications)) continue
    delete enrolment(other).applications[role.id]
    tell(other, apprenticesystem.Apprentice_DelApply, { applyRoleID: int64Of(role.id) })
  }
}

/** A role as the messages of this feature carry it. */
export function baseOf(role: Role, pair = pairOf(role)): Given<PTCL_T_Apprentice_Base> {
  const { message, timepos, activeLeave, passiveLeave, lostTime } = enrolment(role)
  const identity = identityOf(role)
  const hasPassed = pair ? pair.isGraduated : identity === Identity.apprentice && hasGraduated(role)
  return {
    ...cardOf(role),
    activeLeave,
    passiveLeave,
    lostTime,
    apprenticeIdentity: identity,
    apprenticeState: hasPassed ? Relation.graduated : pair ? Relation.together : Relation.none,
    apprenticeStudentIdentity: pair?.apprentice === role.id ? recruitOf(role) : 0,
    apprenticeDataInfo: { message, timepos, becomeTime: pair?.since, ...(pair && lessonsOf(pair, role)) },
  }
}

function lessonsOf(pair: Pair, role: Role) {
  const statesOf = (ids: readonly number[], stateOf: (id: number) => number) =>
    mapOf(ids.map(id => [id, { taskState: stateOf(id) }]))
  const pupil = worldOf(role).find(pair.apprentice)
  const stateOf = (id: number): number => lessonState(pupil, pair, id)
  if (pair.apprentice === role.id)
    return { taskData: statesOf(Object.keys(pair.lessons).map(Number), stateOf) }
  const { all, today, open } = electivesOf(pair)
  return {
    dayRefreshTaskData: statesOf([...today, ...open], id => Number(id in pair.lessons)),
    electiveTaskData: statesOf(
      all.filter(id => pair.lessons[id]),
      stateOf,
    ),
  }
}
