/*
 * Sets up the reroll button for either treasure and sends the requests to reroll or to take one.
 * The number left is worked out from the synced data at each call, so nothing is counted here and
 * a reroll shows only once new data has come.
 */
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { SendRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import type { Button } from '@/uikit/Button'
import { Treasure, type TreasureSide } from '../mythicRules'
import { VOMythicPlusControl } from '../vos/VOMythicPlusControl'

const store = VOMythicPlusControl.getInstance

/**
 * With 3 rerolls from the card and 1 used, 2 are left. Without the card the allowance is 0, so the
 * result is never above 0.
 */
const rerollsLeft = (): number =>
  (store().privileges?.mysticRealmWeeklyRefreshNum ?? 0) -
  (store().mythicPlusData?.lastWeekData.refreshCount ?? 0)

/** `then` runs once the request has left. */
export function showReroll(button: Button, side: TreasureSide, then?: () => void): void {
  button.visible = !!store().privileges || game.mayRecharge()
  button.title = word('mythic_rerolls', rerollsLeft())
  button.grayed = rerollsLeft() <= 0
  button.setClick(button, () => {
    // Counted again at the click, since the data may have changed after the button was drawn. The
    // refusal depends on whether the card is owned.
    if (rerollsLeft() <= 0)
      return void hint(store().privileges ? 'refusal_limit' : 'mythic_reroll_needs_card')
    SendRole.__cs__p_role_mysticrealmrefreshlastweekprize({ type: Treasure[side] })
    then?.()
  })
}

export const takeTreasure = (side: TreasureSide, isExtra: boolean): void =>
  void SendRole.__cs__p_role_mysticrealmconfirmlastweekprize({ type: Treasure[side], isExtra })
