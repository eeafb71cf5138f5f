import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import type {
  PTCL_S_Activity_SyncActivityData,
  PTCL_S_Activity_SyncActivityItemData,
  PTCL_T_Activity_Info,
} from '@/modules/protocol/activity'
import { ActivityInfoTableData, ActivityTableData } from '@/staticdata/activities'
import { HashMap } from '@/utils/HashMap'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { eventOfPart } from '../EventType'
import { VOActivity } from './VOActivity'
import { VOActivityInfo } from './VOActivityInfo'

const Group = { creation: 1, creationWindow: 2 } as const
const LOOK_MS = 500

/** The name of the countdown to the end of a client type's entry. */
export const endCountdown = (clientType: number): string => `CD_ACTIVITY_CLIENT_END_${clientType}`

/**
 * Which activities there are and which of them run. All follows from the server's last record of each, the clock and
 * how far the role is, so nothing can open with the values of an older record. Fires "event_activity_change" with the entry,
 * and the activity of it that has changed; "ACTIVITY_DUE" with a running activity whose data are to be fetched: it has begun
 * or changed, or a new day has.
 */
export class VOActivityControl extends Dispatcher<'event_activity_change' | 'ACTIVITY_DUE'> {
  static readonly getInstance = single(() => new VOActivityControl())

  private readonly role = perRole(() => ({
    records: new HashMap<number, PTCL_T_Activity_Info>(),
    activities: new Map<number, VOActivityInfo>(),
    entries: new Map<number, VOActivity>(),
    /** Ids that open by the clock. */
    queued: new Set<number>(),
    /** Ids that wait for a higher level, or that run and wait for more trophies. */
    held: new Set<number>(),
    /** Client types whose icons are marked as new. */
    badges: new Set<number>(),
  }))

  constructor() {
    super()
    const me = MeControl.getInstance()
    me.on('SERVER_REFRESH_TIME', this, this.beginDay)
    me.on('PLEYER_LEVEL_CHANGE', this, this.releaseHeld)
    me.on('ADD_MAXSCORE', this, this.releaseHeld)
  }

  get m_data(): HashMap<number, PTCL_T_Activity_Info> {
    return this.role.records
  }

  get badges(): Set<number> {
    return this.role.badges
  }

  // --- what the server tells ---

  receiveAllData({ activityData }: PTCL_S_Activity_SyncActivityData): void {
    const { role } = this
    role.records = activityData
    role.queued = new Set(activityData.values.filter(isAnnounced).map(({ activityID }) => activityID))
    for (const id of new Set([...role.activities.keys(), ...activityData.keys])) this.updateActivity(id)
    timer.loop(LOOK_MS, this, this.lookAtClock)
  }

  receiveItemData({ data }: PTCL_S_Activity_SyncActivityItemData): void {
    const { records, queued } = this.role
    records.putObj(data.activityID, data)
    if (isAnnounced(data) && data.beginTime > serverSeconds()) queued.add(data.activityID)
    else queued.delete(data.activityID)
    this.updateActivity(data.activityID, true)
  }

  // --- what features ask ---

  /** The client type's own activity, while it runs. */
  running(clientType: number): VOActivityInfo | undefined {
    const entry = this.getVOActivityByClientType(clientType)
    return entry?.m_bBegin ? entry.getRealVOActivityInfo() : undefined
  }

  /** The running activities whose client types are this one with two more digits, in their order. */
  partsOf(clientType: number): VOActivityInfo[] {
    return [...this.role.activities.values()]
      .filter(part => part.m_bBegin && eventOfPart(part.clientType) === clientType)
      .sort((a, b) => a.clientType - b.clientType)
  }

  /** The entry may have ended, or not have begun. */
  getVOActivityByClientType(clientType: number): VOActivity | undefined {
    return this.role.entries.get(clientType)
  }

  getVOActivitysByClientType(clientType: number): readonly VOActivityInfo[] {
    return this.getVOActivityByClientType(clientType)?.m_activitys ?? []
  }

  getVOActivityInfo(activityID: number): VOActivityInfo | undefined {
    return this.role.activities.get(activityID)
  }

  getVOActivity(activityID: number): VOActivity | undefined {
    const activity = this.getVOActivityInfo(activityID)
    return activity && this.getVOActivityByClientType(activity.clientType)
  }

  getVOActivitys(): VOActivity[] {
    return [...this.role.entries.values()]
  }

  getVOActivitysByType(serverType: number): VOActivity[] {
    return this.getVOActivitys().filter(entry => entry.m_activityType === serverType)
  }

  /** Those that can have an icon in the hub. */
  getVOActivitysByActivityInfo(): VOActivity[] {
    return this.getVOActivitys().filter(
      entry => entry.m_activityClientType in ActivityInfoTableData.parseAllData(),
    )
  }

  isOn(serverType: number): boolean {
    return this.getVOActivitysByType(serverType).some(entry => entry.m_bBegin)
  }

  // --- how entries follow ---

  private updateActivity(id: number, isNews = false): void {
    const { held, activities, entries, badges } = this.role
    const row = ActivityTableData.getData(id)
    if (!row) return void LogUtils.warn(`ActivityTableData.csv has no activity ${id}`)
    const { level, maxScore } = MeControl.getInstance().voRole
    if (row.summonerLv > level) return void held.add(id)
    // Until then the server refuses its data.
    const isFarEnough = row.condMaxScore <= maxScore
    if (isFarEnough) held.delete(id)
    else held.add(id)
    const activity = activities.get(id) ?? new VOActivityInfo(row)
    const entry = entries.get(activity.clientType) ?? new VOActivity(activity)
    activities.set(id, activity)
    entries.set(activity.clientType, entry)
    this.takeRecord(activity)
    entry.put(activity)
    if (isNews && activity.m_bBegin) badges.add(activity.clientType)
    startCountdowns(entry)
    if (activity.m_bBegin && isFarEnough) this.event('ACTIVITY_DUE', activity)
    this.event('event_activity_change', entry, activity)
  }

  private takeRecord(activity: VOActivityInfo): void {
    const { id, group, activityDeadline } = activity.m_activityTableData
    const record = this.role.records.getObj(id)
    const { beginTime = 0, endTime = 0 } = record ?? {}
    const isDerived = group === Group.creation && !endTime
    activity.m_No_Change_BeginTime = beginTime
    activity.m_No_Change_LastTime = endTime - beginTime
    activity.m_beginTime = isDerived ? TimeUtils.getUTCCountByCreatTime(1) : beginTime
    activity.m_lastTime =
      (isDerived ? TimeUtils.getUTCCountByCreatTime(activityDeadline + 1) : endTime) - activity.m_beginTime
    if (record && this.isDue(id)) {
      this.role.queued.delete(id)
      record.isRuning = true
    }
    activity.m_bBegin =
      !!record?.isRuning && activity.leftSeconds > 0 && isInCreationWindow(activity.m_activityTableData)
  }

  private isDue(id: number): boolean {
    return this.role.queued.has(id) && this.role.records.getObj(id)!.beginTime <= serverSeconds()
  }

  private lookAtClock(): void {
    for (const [id, activity] of this.role.activities)
      if (activity.m_bBegin ? !activity.leftSeconds : this.isDue(id)) this.updateActivity(id)
  }

  private releaseHeld(): void {
    for (const id of [...this.role.held]) this.updateActivity(id)
  }

  private beginDay(): void {
    for (const id of [...this.role.activities.keys(), ...this.role.held]) this.updateActivity(id)
  }
}

const isAnnounced = ({ isRuning, beginTime, endTime }: PTCL_T_Activity_Info): boolean =>
  !isRuning && beginTime > 0 && endTime > Math.max(beginTime, serverSeconds())

function isInCreationWindow({
  group,
  condCreateDayBegin: first,
  condCreateDayEnd: last,
}: ActivityTableData): boolean {
  if (group !== Group.creationWindow) return true
  const day = ServerTimeControl.getInstance().getPassDaysByZero(TimeUtils.roleCreatTime()) + 1
  return day >= first && (!last || day <= last)
}

function startCountdowns(entry: VOActivity): void {
  const { clientType, leftSeconds, m_bBegin } = entry.getRealVOActivityInfo()
  for (const key of [`CD_ACTIVITY_CLIENT_${clientType}`, endCountdown(clientType)])
    GameCDControl.getInstance().update(key, m_bBegin ? leftSeconds : 0)
}
