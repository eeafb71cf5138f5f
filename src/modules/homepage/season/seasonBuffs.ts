import { onDemand } from '@/common/subloading/onDemand'
import { Camp } from '@/modules/battle/base/kinds'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { SeasonTableData } from '@/staticdata/leagues'
import type { UIObject } from '@/uikit/UIObject'

const withTip = onDemand(() => import('@/modules/items/ItemBuffTipControl'))

export const openBuffTip = (anchor: UIObject): void =>
  withTip(({ ItemBuffTipControl }) => ItemBuffTipControl.getInstance().createBuffTip(anchor))

/** From the match's records alone, so that both partners compute the same battle. */
export function seasonBuffsOfMatch(): readonly number[] | undefined {
  const seasons = [Camp.own, Camp.other].map(
    camp => VOGameMatchControl.getInstance().getRoleAbstract(camp).fightSeasonData.getObj(0) ?? 0,
  )
  return SeasonTableData.getData(Math.max(...seasons))?.buffID
}
