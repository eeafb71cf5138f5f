import { SoundId } from '@/common/sound/SoundId'
import { AnimationControl } from '@/common/tween/AnimationControl'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import type { UI_ItemPvpEndLogPanel } from '@/guicode/viewuicode/game_pve'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import type { TextField } from '@/uikit/TextField'
import { BattleState, Camp } from '../../base/kinds'
import { outside } from '../../base/seams/outside'
import { PveStateControl } from '../../base/state/PveStateControl'
import { ServiceBattleControl } from '../../service/ServiceBattleControl'
import { PvpHurtSummaryControl } from '../panel_pve_hurtSummary/PvpHurtSummaryControl'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

// What the screens at the end of all modes do alike.

export const EndSound = {
  opens: SoundId.result,
  won: SoundId.won,
  lost: SoundId.lost,
  rewards: SoundId.rewards,
  count: SoundId.count,
  rankUp: SoundId.promoted,
} as const

const RECORDS_ON_MS = 1200

const roleOf = (camp: number) => VOPvpEndControl.getInstance().getRoleInfo(camp).roleAbstract

/** The host records each battle between two players, until the verdict has been seen. */
export function endRecording(): void {
  const host = PlatformSdkControl.getInstance()
  timer.once(RECORDS_ON_MS, host, host.endGameRecorder)
}

export function openHurtSummary(won: boolean): void {
  PvpHurtSummaryControl.getInstance().openPvpHurtSummaryView(roleOf(Camp.own), roleOf(Camp.other), won)
}

/** The question names them as the screen does. */
export function reportOpponent(fightType: number, nickName = roleOf(Camp.other).nickName): void {
  const { roleID } = roleOf(Camp.other)
  // Only the match knows a robot.
  const { bRobot } = VOGameMatchControl.getInstance().getRoleAbstract(Camp.other)
  const tips = CommonTipsControl.getInstance()
  tips.openCommonTipsView(TypeCommonTips.Common_Tips_type_2)
  tips.setFightMsgData(fightType, { roleID, nickName, bRobot })
}

/** Counts to what the battle has made of a score, in some two seconds. "%s" in the format is the number. */
export function countScore(text: TextField, from: number, to: number, format = ''): void {
  AnimationControl.getInstance().animNumberChange(text, from, to, 3, 60, format)
}

export function showBattlePing(panel: UI_ItemPvpEndLogPanel): void {
  const delay = PageGlobals.getShowPvpEndPing()
    ? ServiceBattleControl.getInstance().averageNetDelay
    : undefined
  panel.c_state_show.pageIf('hidden', delay === undefined)
  if (delay !== undefined) panel.m_txt_ping.text = `${delay.toFixed(2)}ms`
}

/** The last confirm. What the battle has changed of the role is no longer held back. */
export function leaveBattle(screen: { hideScene(): void }): void {
  MeControl.getInstance().stopDelayRefreshData()
  screen.hideScene()
  PveStateControl.getInstance().switchState(BattleState.end)
  outside.goHome()
}
