import { onDemand } from '@/common/subloading/onDemand'
import { VoImpactGoldPigControl } from '@/modules/activity_impact_pig/vos/VoImpactGoldPigControl'
import { hint } from '@/modules/hint/hint'
import type { Controller } from '@/uikit/Controller'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

// `button` is a screen's controller `show_pig`.

const withPopUp = onDemand(() => import('@/modules/activity_impact_pig/ImpactGoldPigControl'))
const pigs = VoImpactGoldPigControl.getInstance

/** After a win the piggy bank opens by itself if it has grown since the player saw it. Else its button shows. */
export function checkGoldPig(button: Controller): void {
  const pig = pigs().pigOf(pigs().refreshActivityGoldPigShowOrHide())
  if (!pig || !VOPvpEndControl.getInstance().m_serviceData?.bWin) return
  const { rechargeGroup, battleCount } = pigs().m_lastGroupCount
  if (rechargeGroup === pig.rechargeGroup && battleCount === pig.battleCount) button.selectedIndex = 1
  else openGoldPig(button)
}

export function openGoldPig(button: Controller): void {
  const activity = pigs().refreshActivityGoldPigShowOrHide()
  if (!activity) {
    button.selectedIndex = 0
    hint('activity_impact_gold_pig_close_tips')
    return
  }
  withPopUp(({ ImpactGoldPigControl }) =>
    ImpactGoldPigControl.getInstance().openScene(activity, isGone => {
      button.selectedIndex = isGone ? 0 : 1
    }),
  )
}
