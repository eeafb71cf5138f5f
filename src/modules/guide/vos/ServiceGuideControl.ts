/*
 * Turns the running guide's current step into one number for the server, which the host gets told
 * of too inside the conch app, and reports the step's `id` to the statistics. The step comes from
 * VOGuideControlManager, so the report belongs before `nextGuide` drops it. Without a step, or
 * past `LAST_RECORDED_GUIDE`, nothing is sent.
 */
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendRole } from '@/modules/protocol/role'
import { TalkingDataControl } from '@/modules/talkingData/TalkingDataControl'
import { PER_GUIDE } from '@/modules/utils/CSVGuideTableDataUtils'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { LAST_RECORDED_GUIDE } from '../guideKinds'
import { VOGuideControlManager } from './VOGuideControlManager'

const BEGUN = 100
const FINISHED = 500

/** Tells the server, and the host's statistics, how far the player has come. */
export class ServiceGuideControl {
  static readonly getInstance = single(() => new ServiceGuideControl())

  private hasToldStart = false

  requestRecordGuideId(): void {
    const lines = VOGuideControlManager.getInstance()
    const [step] = lines.getVOGuides()
    if (!step || step.guideTableData.guideid > LAST_RECORDED_GUIDE) return
    const { id, subid } = step.guideTableData
    // The last step counts as a full guide: with a PER_GUIDE of 100, step 20 of guide 4 gives 420,
    // and its last step 400 + 100 = 500, which equals `FINISHED`.
    const guide = PER_GUIDE * lines.m_curGuideId + (step.isThisLinkFinal ? PER_GUIDE : subid)
    TalkingDataControl.getInstance().reportGuide(id)
    if (guide === FINISHED) PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_TUTORIAL_FINISH)
    if (browser.isConchApp) this.tellApp(guide)
    SendRole.__cs__p_role_setguide({ guide })
  }

  private tellApp(guide: number): void {
    const host = PlatformSdkControl.getInstance()
    const track = (token: 'guide_adjust_start' | 'guide_adjust_end'): void =>
      void host.adjustTrack(settingText(token), MeControl.getInstance().voRole.strId)
    if (guide === FINISHED) {
      track('guide_adjust_end')
      host.vkPrintInfo('guideEnd')
    } else if (guide === BEGUN) host.talkingToTalkingData('guide_start')
    else if (!this.hasToldStart) {
      // Set for the life of this single instance, so later steps don't send the start again.
      this.hasToldStart = true
      track('guide_adjust_start')
    }
  }
}
