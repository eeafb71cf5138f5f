import { serverSeconds } from '@/common/time/serverClock'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { checkBelongServerType } from './entryGroups'
import { modeOf, type StandingMode, standingModes } from './modes'
import { bestScoreLock, checkBestScore } from './scoreLock'
import { isOpenNow } from './times'

/** The column `preview` of an activity. */
const Listed = { never: 0, beforeItBegins: 1, whileItRuns: 2 } as const

/** What has a card in the hub. */
export type Entry = VOActivityInfo | StandingMode

export const isStanding = (entry: Entry): entry is StandingMode => 'isOpen' in entry

/** What the hub lists, and the way back into a mode after its battle. */
export class VOPlayAssemble {
  static readonly getInstance = single(() => new VOPlayAssemble())

  private readonly role = perRole(() => ({
    showPlayAssemble: false,
    isComingBack: false,
    m_curActivity: undefined as Entry | undefined,
  }))

  /** After the next battle the player is brought back to the mode that was entered last. */
  set showPlayAssemble(isWanted: boolean) {
    this.role.showPlayAssemble = isWanted
  }

  set m_curActivity(entry: Entry) {
    this.role.m_curActivity = entry
  }

  get running(): Entry[] {
    const standing = [...standingModes].sort(([a], [b]) => a - b).map(([, mode]) => mode)
    return [...standing.filter(mode => mode.isOpen()), ...listed().filter(({ m_bBegin }) => m_bBegin)]
  }

  /** The next one first. */
  get previews(): VOActivityInfo[] {
    return listed()
      .filter(
        ({ m_bBegin, m_activityTableData }) =>
          !m_bBegin && m_activityTableData.preview === Listed.beforeItBegins,
      )
      .sort((a, b) => a.m_beginTime - b.m_beginTime)
  }

  enter(entry: Entry): void {
    this.m_curActivity = entry
    if (isStanding(entry)) entry.enter()
    else if (checkBestScore(entry)) modeOf(entry)?.enter(entry)
  }

  /** Whether the timed mode that was entered last is of this group. */
  isEntered(group: number): boolean {
    const entry = this.role.m_curActivity
    return !!entry && !isStanding(entry) && checkBelongServerType(entry.clientType) === group
  }

  /** Tells whether it has led the player back. */
  checkShowActivity(): boolean {
    const { showPlayAssemble, m_curActivity: entry } = this.role
    this.showPlayAssemble = false
    return showPlayAssemble && !!entry && this.leadInto(entry)
  }

  /** From anywhere at home, by way of the hub. False if its tab does not open. */
  leadInto(entry: Entry): boolean {
    this.m_curActivity = entry
    this.role.isComingBack = true
    if (HomeControl.getInstance().setHomeButtonIndex(HomeTab.activities)) return true
    this.role.isComingBack = false
    return false
  }

  /** The same for a mode that asks for it by itself. */
  comeBackTo(entry: Entry): boolean {
    this.m_curActivity = entry
    this.showPlayAssemble = true
    return this.checkShowActivity()
  }

  /** The hub is on the screen. Only now can a mode open over it: a page that opens closes what lies there. */
  hubOpened(): void {
    const { isComingBack, m_curActivity: entry } = this.role
    this.role.isComingBack = false
    if (isComingBack && entry && this.running.includes(entry)) this.enter(entry)
  }

  /** For the tab's red point: a mode is open, and this player can fight in it. */
  isActivityBeginByActivityType3(): boolean {
    return listed().some(activity => {
      const mode = activity.m_bBegin && isOpenNow(activity) ? modeOf(activity) : undefined
      return mode?.hasBattle?.(activity) && !bestScoreLock(activity) && !mode.card(activity).lock
    })
  }

  /** In any mode that the player can enter. */
  get hasPrize(): boolean {
    return this.running.some(hasPrizeIn)
  }
}

export function hasPrizeIn(entry: Entry): boolean {
  if (!isStanding(entry) && bestScoreLock(entry)) return false
  const card = isStanding(entry) ? entry.card() : modeOf(entry)?.card(entry)
  return !!card?.redPoint && !card.lock
}

function listed(): VOActivityInfo[] {
  const now = Math.ceil(serverSeconds())
  return VOActivityControl.getInstance()
    .getVOActivitys()
    .map(entry => entry.getRealVOActivityInfo())
    .filter(({ m_activityTableData: { preview, condCreateDayBegin: firstDay }, endTime }) => {
      const isHeldBack = firstDay && TimeUtils.getUTCCountByCreatTime(firstDay) > now
      return preview !== Listed.never && now < endTime && !isHeldBack
    })
    .sort((a, b) => a.m_activityTableData.order - b.m_activityTableData.order)
}
