import { UI_ViewActivityLuckRaffleInfo } from '@/guicode/viewuicode/activity_luck_raffle'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { countText } from '@/modules/items/ItemGoods'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { fitToList } from '@/modules/panels/fitToList'
import { SortFunCollection } from '@/utils/SortFunCollection'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { raffleScenes } from './scenes'
import { wheelOf } from './vos/VoLuckRaffleData'

/** The odds, from the rows by which the server draws. */
export class ActivityLuckRaffleInfoControl extends EventPage<UI_ViewActivityLuckRaffleInfo> {
  static readonly getInstance = single(
    () => new ActivityLuckRaffleInfoControl(UI_ViewActivityLuckRaffleInfo, raffleScenes.info),
  )

  protected override draw(): void {
    const prizes = wheelOf(this.activityID).toSorted(SortFunCollection.sortOrderWeight)
    const all = sumOf(prizes, ({ weight }) => weight)
    this.view.m_list_rate.fill(prizes, (row, { prize: [prize], weight }) => {
      const item = itemOfDrop(prize)
      row.m_loader_icon.url = item?.getIcon(true) ?? ''
      row.m_txt_name.text = `${item?.getName()} ${countText(prize.dropNum)}`
      row.m_txt_rate.text = `${Number(((100 * weight) / all).toFixed(2))}%`
    })
    fitToList(this.view, this.view.m_list_rate)
  }
}
