import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VOBattleArraySelectControl } from './vos/VOBattleArraySelectControl'

export function plugIn(): void {
  VOGameMatchControl.getInstance().teamOfRound = camp =>
    VOBattleArraySelectControl.getInstance().teamOfRound(camp)
}
