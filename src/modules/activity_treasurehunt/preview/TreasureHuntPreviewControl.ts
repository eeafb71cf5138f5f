import { word } from '@/globals/word'
import { UI_ViewTreasureHuntPreview } from '@/guicode/viewuicode/activity_treasurehunt'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { itemsOf, showDrops, showItem } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { ActivityLayerDrawTableDataUtils } from '@/modules/utils/draws'
import { single } from '@/utils/single'
import { treasureHuntScenes } from '../scenes'
import { VoTreasureHuntControl } from '../VoTreasureHuntControl'

export const claimRound = (activityID: number, round: number): void =>
  SendActivity.__cs__p_activity_layerdraw_receiveroundprize({ activityID, round })

/** The prizes of all rounds, the best above them. Those of earlier rounds can be claimed here. */
export class TreasureHuntPreviewControl extends EventPage<UI_ViewTreasureHuntPreview> {
  static readonly getInstance = single(
    () => new TreasureHuntPreviewControl(UI_ViewTreasureHuntPreview, treasureHuntScenes.preview),
  )

  protected override draw(): void {
    const { view, activityID } = this
    const store = VoTreasureHuntControl.getInstance()
    view.m_list_important.fill(
      ActivityLayerDrawTableDataUtils.getImportDataByActivityID(activityID) ?? [],
      (cell, row) => {
        showItem(cell, row.roundPrize[0])
        cell.m_txt_info.text = word('txt_lucky_star_reward_floorNum', row.round)
      },
    )
    view.m_list_round.fill(store.rounds, (row, { round, roundPrize, companionDropId }) => {
      row.name = `prizes_${round}`
      row.m_txt_round.text = word('txt_lucky_star_reward_floorNum', round)
      row.c_state.page = store.stateOf(round)
      row.c_is_first.pageIf('first', round === store.rounds[0].round)
      row.c_rate.pageIf('with a partner', companionDropId)
      showDrops(row.m_list_reward, [
        ...roundPrize,
        ...(companionDropId ? itemsOf(companionDropId).slice(0, 1) : []),
      ])
      row.m_btn_receive.setClick(row, () => claimRound(activityID, round))
    })
    const next = store.rounds.findIndex(({ round }) => store.stateOf(round) !== 'claimed')
    view.m_list_round.turnTo(next, true)
  }
}
