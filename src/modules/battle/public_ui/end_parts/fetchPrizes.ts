import { AssetControl } from '@/common/assets/AssetControl'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { all } from '@/modules/utils/shapes'
import { ActivityTableData } from '@/staticdata/activities'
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
  pictures.addIcons(VOPvpEndControl.getInstance().updateRewardTotalList(items))
  AssetControl.getInstance().fetchAhead(pictures.list)
}

/** Tokens of running events, which a victory brings: they are known before it. */
export function tokensOfWin(): VOItemBase[] {
  const events = VOActivityControl.getInstance()
  const running = all(ActivityTableData).filter(({ id }) => events.getVOActivityInfo(id)?.m_bBegin)
  return VODropItemControl.getInstance().getVOItemArrayByRewardItem(
    running.flatMap(({ winPrize }) => winPrize),
  )
}
