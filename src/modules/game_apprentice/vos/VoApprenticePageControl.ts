import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { FreeChoices } from '@/common/net/FreeChoices'
import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  apprenticesystem,
  type PTCL_S_Apprentice_GetApplyData,
  type PTCL_S_Apprentice_GetHistoryApprentice,
  type PTCL_S_Apprentice_SynLoginData,
  type PTCL_T_Apprentice_Apply,
  PTCL_T_Apprentice_Base,
  type PTCL_T_Apprentice_History,
  SendApprenticeSystem as Send,
} from '@/modules/protocol/apprenticesystem'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import type { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ApprenticeTasks, Identity, Relation, standingOf } from '../apprenticeRules'
import { isGraduationDue, isLessonWanted } from './lessons'

export type VoPlayerBaseData = PTCL_T_Apprentice_Base
export type ApprenticePage = 'register' | 'search' | 'tasks' | 'rest'

export const REFRESH_COUNTDOWN = 'CD_APPRENTICE_REFRESH_TIME'

const me = () => MeControl.getInstance().voRole

const standing = (maxScore: number): number =>
  standingOf(maxScore, setting('apprentice_become_student_score'), setting('apprentice_become_teacher_score'))

const hasFinished = (showType: number): boolean =>
  VOTaskControl.getInstance()
    .getTaskListByShowType(showType)
    .some(({ state }) => state === TaskState.finished)

/** The player as a master or an apprentice, as the server tells it. */
export class VoApprenticePageControl extends Dispatcher<'MENTORSHIP_PAGE_CHANGE'> {
  static readonly getInstance = single(() => new VoApprenticePageControl())

  readonly role = perRole(() => ({
    own: new PTCL_T_Apprentice_Base(),
    /** The other half of the pair. */
    other: undefined as VoPlayerBaseData | undefined,
    /** The ids of those whom the player has seen to their graduation. */
    graduates: [] as readonly Int64[],
    isApplyOpen: true,
    applications: [] as PTCL_T_Apprentice_Apply[],
    suggested: [] as VoPlayerBaseData[],
    /** The outcome of a search, while it is shown. */
    found: undefined as VoPlayerBaseData | undefined,
    /** By show id: whether the application has left, or was refused. */
    applied: new Map<string, boolean>(),
    history: [] as PTCL_T_Apprentice_History[],
    /** The registration is being changed. */
    isEditing: false,
    /** The pair as it was, until its graduation has been celebrated. */
    graduation: undefined as { own: VoPlayerBaseData; other: VoPlayerBaseData } | undefined,
  }))

  private readonly opening = new FreeChoices<boolean>(() => this.event('MENTORSHIP_PAGE_CHANGE'))

  /** Others may apply. */
  get isApplyOpen(): boolean {
    return this.opening.over(this.role.isApplyOpen)
  }

  switchApplications(): void {
    const isOpen = !this.isApplyOpen
    this.opening.ask(apprenticesystem.Apprentice_SetApplyOpen, { isOpen }, () => isOpen)
  }

  change(news: Partial<VoApprenticePageControl['role']>): void {
    Object.assign(this.role, news)
    this.event('MENTORSHIP_PAGE_CHANGE')
  }

  // --- requests ---

  applyTo(applyRoleShowID: string): void {
    if (this.leaveLockLeft > 0) hint('apprentice_info_cd_time', TimeUtils.formaterTwoUnit(this.leaveLockLeft))
    else Send.__cs__p_apprentice_applyapprentice({ applyRoleShowID, type: this.identity })
  }

  /** Who has refused may think otherwise by the time the player looks for them again. */
  private mayAskAgain(people: readonly VoPlayerBaseData[]): void {
    const { applied } = this.role
    for (const { showID } of people) if (!applied.get(showID)) applied.delete(showID)
  }

  receiveFound(found: VoPlayerBaseData): void {
    this.mayAskAgain([found])
    this.change({ found })
  }

  receiveSuggested(suggested: VoPlayerBaseData[]): void {
    this.mayAskAgain(suggested)
    this.change({ suggested })
  }

  /** Not again before its countdown has run out, whether an answer comes or not. */
  requestApprenticeSuggestList(): void {
    const countdowns = GameCDControl.getInstance()
    if (countdowns.getLeftSecond(REFRESH_COUNTDOWN) > 0) return
    countdowns.update(REFRESH_COUNTDOWN, setting('apprentice_suggest_list_cd_time'))
    Send.__cs__p_apprentice_getrecommendapprentice({})
  }

  // --- what the server tells ---

  synLoginMentorshipBaseData({
    base,
    applyNum,
    isApplyOpen,
    apprentice,
  }: PTCL_S_Apprentice_SynLoginData): void {
    this.change({ own: base, isApplyOpen, graduates: apprentice })
    if (base.apprenticeState === Relation.together) Send.__cs__p_apprentice_getapprentice({})
    // A login in the middle of a battle may be the first to tell that the pair has ended.
    else if (this.role.other) this.beginAnew(base)
    if (applyNum) Send.__cs__p_apprentice_getapplydata({})
  }

  /** Each record goes where it belongs: the own one, or the other's. */
  refreshMainSynApprenticeData(...records: VoPlayerBaseData[]): void {
    for (const base of records)
      if (base.showID) this.change(this.isOwn(base) ? { own: base } : { other: base })
  }

  responseGetApplyData({ masterApplys, apprenticeApplys }: PTCL_S_Apprentice_GetApplyData): void {
    const { values } = this.isMaster ? apprenticeApplys : masterApplys
    if (values.length) this.change({ applications: values.toSorted((a, b) => b.applyTime - a.applyTime) })
  }

  updateBeApplyApprentice(base: VoPlayerBaseData): void {
    const others = this.role.applications.filter(each => each.base.showID !== base.showID)
    this.change({ applications: [{ base, applyTime: serverSeconds() }, ...others] })
  }

  /** There is none any more between the two, whoever had asked. */
  dropApplication(roleID: Int64): void {
    this.role.applied.delete(String(Int64.NumberToShowID(roleID)))
    this.change({ applications: this.role.applications.filter(({ base }) => !base.roleID.equal(roleID)) })
  }

  /** The pair of today, the player's masters, and the graduates: those who are masters by now come first. */
  updateHistoryApprenticeData({
    apprentice,
    studyApprenticeData,
    teacherApprenticeData,
  }: PTCL_S_Apprentice_GetHistoryApprentice): void {
    const latestFirst = ({ values }: HashMap<unknown, PTCL_T_Apprentice_History>) =>
      values.toSorted((a, b) => b.joinUTC.toNumber() - a.joinUTC.toNumber())
    this.change({
      history: [
        ...latestFirst(studyApprenticeData),
        ...latestFirst(teacherApprenticeData),
        ...latestFirst(apprentice).sort((a, b) => b.identity - a.identity),
      ],
    })
  }

  /** The relation or the identity is another one: what was sought, offered and asked for the old one is void. */
  beginAnew(own: VoPlayerBaseData, other?: VoPlayerBaseData): void {
    GameCDControl.getInstance().update(REFRESH_COUNTDOWN, 0)
    this.change({
      own,
      other,
      isApplyOpen: true,
      applications: [],
      suggested: [],
      found: undefined,
      applied: new Map(),
      isEditing: false,
    })
  }

  updateApprenticeGraduation(base: VoPlayerBaseData): void {
    const { own, other, graduates } = this.role
    if (other && this.isMaster) this.change({ graduates: [...graduates, other.roleID] })
    this.change({ graduation: other && { own, other } })
    this.beginAnew(base)
  }

  // --- what screens ask ---

  /** Switched on by the server, and within the player's reach. */
  get isAvailable(): boolean {
    return me().isOffApprentice && me().maxScore >= setting('apprentice_open_function_score')
  }

  isOwn({ showID }: VoPlayerBaseData): boolean {
    return showID === me().strId
  }

  get identity(): number {
    return this.role.own.apprenticeIdentity
  }

  get isMaster(): boolean {
    return this.identity === Identity.master
  }

  /** The side that the player's trophies allow. */
  get standing(): number {
    return standing(me().maxScore)
  }

  get hasGraduatedAll(): boolean {
    return this.isMaster && this.role.graduates.length >= setting('apprentice_total_max_num')
  }

  get m_pageState(): ApprenticePage {
    const { own, isEditing } = this.role
    if (isEditing || !this.identity) return 'register'
    if (own.apprenticeState === Relation.together) return 'tasks'
    if (this.isMaster) return this.hasGraduatedAll ? 'rest' : 'search'
    return own.apprenticeState === Relation.graduated || this.standing === Identity.master
      ? 'register'
      : 'search'
  }

  /** The seconds that one who has ended a relation must still wait. */
  get leaveLockLeft(): number {
    return Math.ceil(this.role.own.activeLeave - serverSeconds())
  }

  relationTo(roleID: Int64 | undefined): 'none' | 'master' | 'apprentice' {
    if (!me().isOffApprentice || !this.role.other?.roleID.equal(roleID)) return 'none'
    return this.isMaster ? 'apprentice' : 'master'
  }

  /** Whoever is found by their id may be in a pair, or have graduated. */
  isFree({ roleID, apprenticeState }: VoPlayerBaseData): boolean {
    return apprenticeState === Relation.none && !this.isGraduateOfMine(roleID)
  }

  private isGraduateOfMine(roleID: Int64): boolean {
    return this.role.graduates.some(id => id.equal(roleID))
  }

  /** As what the player could apply to them; 0 for not at all. Nobody graduates twice. */
  applyTypeFor({ roleID, maxScore }: { roleID: Int64; maxScore: number }): 0 | 1 | 2 {
    const { apprenticeState } = this.role.own
    const theirs = standing(maxScore)
    const fits =
      !this.isGraduateOfMine(roleID) &&
      theirs &&
      this.identity &&
      theirs !== this.standing &&
      theirs !== this.identity
    return me().isOffApprentice && fits && apprenticeState === Relation.none && !this.hasGraduatedAll
      ? (this.identity as 1 | 2)
      : 0
  }

  getApprenticeHonourRendPoint(): boolean {
    return hasFinished(ApprenticeTasks.honour)
  }

  get hasNews(): boolean {
    const { applications, graduation } = this.role
    const hasAny =
      // Only this page leads to them. Who has grown too strong for them is on another.
      (applications.length > 0 && this.m_pageState === 'search') ||
      !!graduation ||
      this.getApprenticeHonourRendPoint() ||
      hasFinished(ApprenticeTasks.lesson) ||
      isLessonWanted() ||
      isGraduationDue()
    return hasAny && this.isAvailable
  }
}
