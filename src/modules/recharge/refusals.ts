import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import { game } from '@/modules/utils/game'

/** Whether money can be spent here. If not, the player is told. */
export function takesMoney(): boolean {
  if (!game.mayRecharge()) hint('common_prompt_no_top_up')
  return game.mayRecharge()
}

/** Whether this host takes no payments now. The player is told why. */
export function hostRefuses(): boolean {
  const isUnderReview = Number(PageGlobals.getLoginParams().examine) === 1
  if (PageGlobals.isOnIOS() && PageGlobals.isQucikGame())
    AlertControl.getInstance().alertOnlyText(word('quick_game_no_ad'), AlertButtons.confirm)
  else if (PageGlobals.isOnIOS() && isUnderReview && browser.miniGameType() !== MiniGame.toutiao)
    hint('recharge_unlock')
  else return !takesMoney()
  return true
}
