/*
 * Once plugged in, battles of this type end on the event's own result page.
 */
import { FightType } from '@/modules/battle/base/fightTypes'
import { endScreens } from '@/modules/battle/base/seams/endScreens'
import { GodVsDemonResultControl } from './GodVsDemonResultControl'

export function plugIn(): void {
  endScreens[FightType.godVsDemon] = () => GodVsDemonResultControl.getInstance().scene.showScene()
}
