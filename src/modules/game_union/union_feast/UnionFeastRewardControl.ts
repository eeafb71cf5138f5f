/*
 * Lists the reward tiers of the feast value and marks the one that the day's value has reached,
 * all worked out anew on each draw from the store's server data.
 */
import { word } from '@/globals/word'
import { UI_ViewUnionFeastReward } from '@/guicode/viewuicode/game_union'
import { showDrops } from '@/modules/panels/drops'
import { SociatyDinnerTableDataUitls } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { FeastPanel } from './FeastPanel'

/** What a day's feast value brings. */
export class UnionFeastRewardControl extends FeastPanel<UI_ViewUnionFeastReward> {
  static readonly getInstance = single(
    () => new UnionFeastRewardControl(UI_ViewUnionFeastReward, guildScenes.feastRewards),
  )

  protected override draw(): void {
    const { dinnerValue } = this.feast.serverdata
    const tiers = SociatyDinnerTableDataUitls.rewardMap.values
    // This needs the tiers in ascending order of `id`. Below the first threshold nothing is found,
    // and no row is marked.
    const current = tiers.findLast(({ id }) => id <= dinnerValue)
    this.view.m_txt_feast_value.text = word('union_feast_word_value', dinnerValue)
    this.view.m_list_feast_reward.fill(tiers, (row, tier, at) => {
      // Holds one number or none: with thresholds 100 and 300 the first row ends at 299, while the
      // last row has no upper end.
      const upTo = tiers.slice(at + 1, at + 2).map(next => next.id - 1)
      row.c_current.pageIf('reached', tier === current)
      row.m_loader_icon.url = tier.icon
      row.m_loader_title.url = tier.title
      row.m_txt_num.text = at + 1
      row.m_txt_range.text = word(tier.showNum, tier.id, ...upTo)
      showDrops(row.m_list_reward, tier.prize)
    })
  }
}
