import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { PvpEndGoldLeagueControl } from './PvpEndGoldLeagueControl'

export function plugIn(): void {
  const screen = PvpEndGoldLeagueControl.getInstance()
  const gold = VOGoldLeagueControl.getInstance()
  const king = VOKingLeagueControl.getInstance()
  // The league may have ended during the battle, and its store knows of the next one: the balance tells the score.
  endScreens[FightType.goldLeague] = ({ extraData }) =>
    screen.showPvpEndGoldLeague(
      gold.oldScore,
      extraData.getObj(0)?.kingsLeagueScore ?? gold.getGoldLeagueServerData().score,
    )
  endScreens[FightType.kingsLeague] = ({ extraData }) =>
    screen.showPvpEndGoldLeague(king.scorelevel[0], extraData.getObj(0)?.kingsLeagueScore ?? 0)
}
