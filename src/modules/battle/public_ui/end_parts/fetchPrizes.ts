import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { BattleFiles } from '../../loading/BattleFiles'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

/** The pictures of what a battle has paid come while its last blow and its result are shown. */
export function fetchPrizes({ bWin, ...of }: PTCL_S_Role_FightBalance): void {
  const sides = [
    ...of.battle.values.map(({ winner, loster }) => (bWin ? winner : loster)),
    ...[...of.foreverResound.values, ...of.godDemon.values].map(({ winner, loser }) =>
      bWin ? winner : loser,
    ),
    ...of.coopration.values,
    ...of.kingsLeague.values,
    ...of.bossRewardOrder.values,
    ...of.roguelike.values,
    ...of.huntingMatch.values,
  ]
  const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(
    sides.flatMap(({ prize }) => prize),
  )
  const pictures = new BattleFiles()
  for (const item of VOPvpEndControl.getInstance().updateRewardTotalList(items))
    pictures.add(item.getIcon(true), AssetType.picture)
  AssetControl.getInstance().fetchAhead(pictures.list)
}
