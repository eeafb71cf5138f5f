import { AssetType } from '@/common/assets/AssetType'
import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { leagueCoins } from '@/modules/leagues/leagueCoins'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { BattleFiles } from '../../loading/BattleFiles'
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

/** What every match of a league brings is to be seen as soon as it ends. */
export function laterFiles() {
  const wanted = new BattleFiles()
  const { typeMod } = VOPveControl.getInstance()
  if (typeMod === FightType.goldLeague || typeMod === FightType.kingsLeague)
    for (const coin of VODropItemControl.getInstance().getVOItemArrayByRewardItem(leagueCoins(true)))
      wanted.add(coin.getIcon(true), AssetType.picture)
  return wanted.list
}
