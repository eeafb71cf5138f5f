import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { type VoTimeBox, VoTimeBoxControl } from '@/modules/mall/vo/VoTimeBoxControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { single } from '@/utils/single'
import { VIDEO_BOX } from './taskKinds'

// The time box of the task panel, which a video opens.

const BOX_REMINDER = { type: 3, groupID: 1 }

/** The host is told that a reward pop-up has just closed. */
const AFTER_REWARDS = 1

const role = single(() => perRole(() => ({ m_isTimeBoxClick: false, m_is_Pull_Up_Subscribe_Messag: false })))

export const videoBox = (): VoTimeBox | undefined =>
  VoTimeBoxControl.getInstance().boxes.find(({ positionID }) => positionID === VIDEO_BOX)

export const isUsedUp = (box: VoTimeBox): boolean => box.m_dayNum >= box.m_timeBoxTableData.maxNum

export function openVideoBox(box: VoTimeBox): void {
  if (isUsedUp(box)) hint('common_prompt_box_over')
  else if (!box.m_boxNum) hint('common_prompt_box_cooling')
  else if (role().m_isTimeBoxClick && maySayNothing()) {
    AlertControl.getInstance().alertOnlyText(word('quick_game_no_ad'), AlertButtons.confirm)
    releaseVideoBox()
  } else {
    role().m_isTimeBoxClick = true
    VideoAdControl.getInstance().showVideAd((isWatched: boolean) => {
      role().m_is_Pull_Up_Subscribe_Messag = isWatched
      if (isWatched) VoTimeBoxControl.getInstance().claim(box)
      else releaseVideoBox()
    }, VideoPlace.taskBox)
  }
}

/** Quick games on iOS may show no video, and not say so. Elsewhere the next tap asks for another one. */
const maySayNothing = (): boolean => PageGlobals.isQucikGame() && PageGlobals.isOnIOS()

/** No video is asked for any more. */
export function releaseVideoBox(): void {
  role().m_isTimeBoxClick = false
}

/** When the box's prize has been seen, WeChat offers to tell the player of the next one. */
export function offerReminder(): void {
  if (!role().m_is_Pull_Up_Subscribe_Messag) return
  role().m_is_Pull_Up_Subscribe_Messag = false
  if (PageGlobals.isWeChatGame())
    PlatformSdkControl.getInstance().pullUpSubscribeMessage(BOX_REMINDER, AFTER_REWARDS)
}
