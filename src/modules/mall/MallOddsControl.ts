/*
 * Works out the chance of each prize of an activity's draw and lists them. open stores the
 * activity before it shows the scene, because draw reads it from there.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewMallOdds } from '@/guicode/viewuicode/game_mall'
import {
  ActivityLuckDrawGroupTableDataUtils,
  ActivityLuckDrawPoolTableDataUtils,
} from '@/modules/utils/draws'
import { single } from '@/utils/single'
import { mallScenes } from './scenes'
import { itemOfDrop } from './shelves/wares'

/** Lists the prizes of a draw with their chances, from the rows by which the server draws. */
export class MallOddsControl extends PanelControl<UI_ViewMallOdds> {
  static readonly getInstance = single(() => new MallOddsControl(UI_ViewMallOdds, mallScenes.odds))

  private activityID = 0

  open(activityID: number): void {
    this.activityID = activityID
    this.scene.showScene()
  }

  protected override draw(): void {
    // An activity without groups gives an empty list. The sum is 0 then, but nothing is divided by
    // it.
    const groups = ActivityLuckDrawGroupTableDataUtils.getGroupVec(this.activityID) ?? []
    const all = groups.reduce((sum, { probability }) => sum + probability, 0)
    const chances = groups.flatMap(({ pool, probability }) => {
      const prizes = ActivityLuckDrawPoolTableDataUtils.getPoolPrize(pool) ?? []
      const weights = prizes.reduce((sum, { weight }) => sum + weight, 0)
      // The chance of the group times the share of the prize in its pool. With groups of 30 and 70
      // and a pool of weights 1 and 3 in the first, the prize of weight 1 gets 100 * 30 * 1 / 100
      // / 4 = 7.5 percent.
      return prizes.map(prize => ({ prize, percent: (100 * probability * prize.weight) / all / weights }))
    })
    this.view.m_list_odds.fill(chances, (row, { prize, percent }) => {
      const item = itemOfDrop(prize)
      const amount = item?.expiryDays ? word('mall_days', item.expiryDays) : `x${prize.dropNum}`
      row.c_quality.selectedIndex = item?.baseData?.quality ?? 0
      // Number drops the zeros that toFixed leaves: 7.50 is shown as 7.5.
      row.m_txt_info.text = `${item?.getName()} ${amount}   ${Number(percent.toFixed(2))}%`
    })
  }
}
