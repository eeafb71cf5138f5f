import { HintControl } from '@/modules/hint/HintControl'
import type { Controller } from '@/uikit/Controller'
import { endHooks } from '../endHooks'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

// `button` is a screen's controller `show_pig`.

/** After a win the piggy bank opens by itself if it has grown since the player saw it. Else its button shows. */
export function checkGoldPig(button: Controller): void {
  const { goldPig } = endHooks
  if (!VOPvpEndControl.getInstance().m_serviceData?.bWin) return
  const activity = goldPig?.runningActivity()
  const filling = activity ? goldPig?.fillingOf(activity) : undefined
  if (!goldPig || !filling) return
  const { rechargeGroup, battleCount } = goldPig.lastSeen()
  if (rechargeGroup === filling.rechargeGroup && battleCount === filling.battleCount) button.selectedIndex = 1
  else openGoldPig(button)
}

export function openGoldPig(button: Controller): void {
  const activity = endHooks.goldPig?.runningActivity()
  if (!activity) {
    button.selectedIndex = 0
    HintControl.getInstance().hint('activity_impact_gold_pig_close_tips')
    return
  }
  endHooks.goldPig?.open(activity, isDone => {
    button.selectedIndex = isDone ? 0 : 1
  })
}
