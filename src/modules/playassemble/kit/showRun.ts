import { word } from '@/globals/word'
import type { UI_ItemRevival, UI_ItemWinRecord } from '@/guicode/viewuicode/game_playassemble'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { showCost } from '@/modules/activitys/kit/showCost'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { canPay } from '@/modules/mall/purchases'
import type { PTCL_T_Activity_Revivals } from '@/modules/protocol/records'
import { openThemePasses } from '@/modules/themebox/themeBoxWays'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { game } from '@/modules/utils/game'
import { LIVES, livesLeft, Revival, revivalCost } from '../lives'

/** A prize may come for taking part. */
export const winsLabel = (wins: number): string =>
  wins ? word('banPK_text_win', wins) : word('arena_taking_part')

export function showWinRecord(
  view: UI_ItemWinRecord,
  { winNum, failNum }: { winNum: number; failNum: number },
  mostWins: number,
  lives = LIVES,
): void {
  const left = livesLeft(failNum, lives)
  view.m_txt_win.text = `${winNum}/${mostWins}`
  view.m_list_life.fill(
    Array.from({ length: lives }, (_, at) => at < lives - left),
    (heart, isLost) => heart.c_life.pageIf('lost', isLost),
  )
}

/** The ways to new lives: once by an advert, once by the theme box's pass, and as often as the player pays. */
export function showRevival(
  view: UI_ItemRevival,
  { paid, byAdvert, free }: PTCL_T_Activity_Revivals,
  costs: readonly (readonly Drop[])[],
  revive: (type: number) => void,
): void {
  const cost = revivalCost(costs, paid)
  showCost(view.m_btn_cost, cost[0])
  view.m_btn_cost.setClick(view, () => canPay(cost) && revive(Revival.paid))
  view.m_btn_ad.visible = !byAdvert && VideoAdControl.getInstance().isOffered
  view.m_btn_ad.setClick(view, () => watchAd(VideoPlace.runRevival, () => revive(Revival.paid)))
  const hasPass = () => !!VoThemeBoxControl.getInstance().m_dataThemebox?.isRecharge
  view.m_btn_vip.visible = !free && (hasPass() || game.mayRecharge())
  view.m_btn_vip.setClick(view, () => (hasPass() ? revive(Revival.free) : openThemePasses()))
}

export const tellOfRuneChange = (): void =>
  AlertControl.getInstance().alertOnlyText(word('common_show_rune_change_tips'), AlertButtons.confirm)
