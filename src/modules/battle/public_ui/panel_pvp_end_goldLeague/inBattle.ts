import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { PvpEndGoldLeagueControl } from './PvpEndGoldLeagueControl'

export function plugIn(): void {
  const screen = PvpEndGoldLeagueControl.getInstance()
  const gold = VOGoldLeagueControl.getInstance()
  endScreens[FightType.goldLeague] = () =>
    screen.showPvpEndGoldLeague(gold.oldScore, gold.getGoldLeagueServerData().score)
  endScreens[FightType.kingsLeague] = ({ extraData }) =>
    screen.showPvpEndGoldLeague(
      VOKingLeagueControl.getInstance().scorelevel[0],
      extraData.getObj(0)?.kingsLeagueScore ?? 0,
    )
}
