import { word } from '@/globals/word'
import { UI_ViewLuckyStarRewardItem } from '@/guicode/viewuicode/activity_lucky_star'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { showItem } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { ActivityLayerPosLuckTableDataUtils } from '@/modules/utils/draws'
import { single } from '@/utils/single'
import { luckyStarScenes } from '../scenes'
import { VoLuckyStarControl } from '../vos/VoLuckyStarControl'

const PER_LINE = 5

/** All floors of a board with their prices and prizes. It opens on the player's own. */
export class ActivityLuckyStarRewardControl extends EventPage<UI_ViewLuckyStarRewardItem> {
  static readonly getInstance = single(
    () => new ActivityLuckyStarRewardControl(UI_ViewLuckyStarRewardItem, luckyStarScenes.floors),
  )

  protected override draw(): void {
    const list = this.view.m_item_list
    const floors = ActivityLayerPosLuckTableDataUtils.getActivityLayerPosLuckByID(this.activityID)
    const own = VoLuckyStarControl.getInstance().floorOf(this.activityID)?.m_LuckPosTableData
    list.fill(floors, (row, floor, at) => {
      const { layer, floorName, cost, rewardItemDrop, obtainDropItem } = floor
      const isLast = at === floors.length - 1
      const number = word(`txt_lucky_star_reward_floorNum${isLast ? '1' : ''}`, layer)
      row.m_txt_floor_num.text = floorName ? `${word(floorName)} · ${number}` : number
      row.m_loader_icon.url = iconOf(cost[0])
      row.m_txt_icon_num.text = `x${cost[0].dropNum}`
      row.c_current.pageIf('own floor', floor === own)
      row.m_item_list.fill(rewardItemDrop, (cell, prize) => {
        showItem(cell, prize)
        cell.m_txt_piece.text = `x${prize.pieceNum}`
        cell.c_is_great_prize.pageIf(
          'grand',
          obtainDropItem.some(({ dropID }) => dropID === prize.dropID),
        )
      })
      const moreLines = Math.ceil(rewardItemDrop.length / PER_LINE) - 1
      row.height = row.designHeight + moreLines * row.m_item_list.getChildAt(0)!.height
    })
    fitToList(this.view, list)
    if (own) list.turnTo(floors.indexOf(own))
  }
}
