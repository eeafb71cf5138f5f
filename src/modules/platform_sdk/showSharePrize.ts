import type { UI_ViewStatueChange } from '@/guicode/viewuicode/game_season'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'

type View = Pick<UI_ViewStatueChange, 'c_isgetsharereward' | 'm_loader_share_reward' | 'm_txt_num'>

/** What a share from this screen still brings. Gives the screen's `m_isShareReward`. */
export function showSharePrize(view: View, prize: VOItemBase | undefined): number {
  view.c_isgetsharereward.pageIf('share reward shown', prize)
  view.m_loader_share_reward.url = prize?.getIcon(true) ?? ''
  view.m_txt_num.text = prize ? `x${prize.count}` : ''
  return Number(!!prize)
}
