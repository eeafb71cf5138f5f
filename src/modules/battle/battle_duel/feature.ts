import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { FightType } from '../base/fightTypes'
import { CAMPS } from '../base/kinds'

/** It loads at the start, unlike the duel's event: a login may take a battle up again before home. */
export function plugIn(): void {
  matchHooks.setup[FightType.duelMatch] = () => {
    const match = VOGameMatchControl.getInstance()
    const [own, other] = CAMPS.map(camp => match.getDuelMatchFigthValue(camp)?.fightPower.toNumber() ?? 0)
    return { duel: { evilId: match.getDuelMatchData()?.evilId ?? 0, fightPower: own + other } }
  }
}
