import { browser } from '@/engine/browser'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { AdjustEventTableData } from '@/staticdata/player'
import { MeControl } from './MeControl'

// What hosts want to hear of the player's progress.

/** A player who was away so many days counts as won back. */
const DAYS_AWAY = 14
const LAST_REPORTED_STEP = 22
/** The publisher's number for a report of progress. */
const PROGRESS = '4'

export function reportRoleId(): void {
  if (PageGlobals.isWeChatGame()) callPage('set_roleID', MeControl.getInstance().voRole.strId)
}

export function reportAttribute(index?: number): void {
  const { level, currTime, logoutTime } = MeControl.getInstance().voRole
  if (index === Attr.ROLE_ATTR_LEVEL) {
    if (browser.isConchApp) PlatformSdkControl.getInstance().levelUpReport(String(level))
    PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_UPDATE_LEVEL, String(level))
  }
  // A player who has never logged out has not been away.
  const wasLongAway = logoutTime > 0 && GameConfig.getDiffDay(logoutTime, currTime) >= DAYS_AWAY
  if (index === Attr.ROLE_ATTR_LOGOUTTIME && wasLongAway && PageGlobals.isWxGame())
    PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_RE_ACTIVE, String(DAYS_AWAY))
}

export function reportRisenScore(): void {
  const { score, strId, level } = MeControl.getInstance().voRole
  const step = RoleScoreTableDataUtils.getRoleScoreDataByScore(score)?.scoreLevel ?? 0
  if (step < 1 || step > LAST_REPORTED_STEP) return
  const host = PlatformSdkControl.getInstance()
  if (browser.isConchApp) host.vkPrintInfo('levelUp')
  if (!isOverseas()) return
  const event = AdjustEventTableData.getData(step)
  if (event) host.adjustTrack(event.eventId, strId)
  if (browser.isConchApp) host.sorbeReport(PROGRESS, strId, String(level))
}
