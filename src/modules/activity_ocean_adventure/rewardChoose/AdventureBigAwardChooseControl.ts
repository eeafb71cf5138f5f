import { word } from '@/globals/word'
import { UI_ViewAdventureBigAwardChoose } from '@/guicode/viewuicode/activity_ocean_adventure'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { heroLevelOf } from '@/modules/gameItems/showOption'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VoOceanAdventureControl } from '../main/VoOceanAdventureControl'
import { oceanScenes } from '../scenes'

/** The prizes that may stand on top of the pyramid. */
export class AdventureBigAwardChooseControl extends EventPage<UI_ViewAdventureBigAwardChoose> {
  static readonly getInstance = single(
    () => new AdventureBigAwardChooseControl(UI_ViewAdventureBigAwardChoose, oceanScenes.wishes),
  )

  protected override draw(): void {
    const ocean = VoOceanAdventureControl.getInstance().oceanAdventureData
    const chosen = ocean?.voBigReward?.prizeID
    this.view.m_list_wish.fill(
      ocean?.allWishRewardList ?? [],
      (row, { prizeID, reward, left, isLocked, condRound }) => {
        row.name = `wish_${prizeID}`
        row.c_state.page = !left ? 'used up' : isLocked ? 'locked' : prizeID === chosen ? 'chosen' : 'open'
        const item = showItem(row, reward)?.data.database
        const stock = Number.isFinite(left) ? word('ocean_wish_left', left) : word('ocean_wish_endless')
        row.m_txt_name.text = item?.getName() ?? ''
        row.m_txt_left.text = [stock, heroLevelOf(item)].filter(Boolean).join(' · ')
        row.m_txt_lock.text = word('ocean_wish_locked', condRound)
        row.m_mask_lock.setClick(row, () => hint('ocean_wish_locked', condRound))
        row.m_btn_choose.setClick(row, () => {
          this.hideScene()
          SendActivity.__cs__p_activity_luckytroupe_setspecialprize({
            activityID: this.activityID,
            specialPrizeID: prizeID,
          })
        })
      },
    )
  }
}
