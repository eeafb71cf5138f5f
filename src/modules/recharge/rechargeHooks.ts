import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'

/** What paying has to know of the checks of a player's age. They put their answers here. */
export const rechargeHooks = {
  /** The limits on minors' play time hold for this player. */
  isBIndulge: (): boolean => false,
  /** Tells a minor why they can't pay; with the yuan that are left this month, if they may spend any. */
  showLimitAlert: (text: string, left?: number): void => {
    const amount = left === undefined ? '' : `\n${word('recharge_month_left', left)}`
    AlertControl.getInstance().alertOnlyText(text + amount, AlertButtons.confirm)
  },
}
