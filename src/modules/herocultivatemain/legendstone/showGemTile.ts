import type { UI_ItemStoneFigthShow } from '@/guicode/viewuicode/game_pve'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showGemLight } from '@/modules/items/showLegendGem'
import type { PTCL_T_GemIndexData } from '@/modules/protocol/records'
import { openLegendGem } from './gemWays'
import { VOItemLegendGemData } from './vos/VOItemLegendGemData'

/** The gem that a player takes into a battle. Of another one's it isn't said what is in effect. */
export function showGemTile(tile: UI_ItemStoneFigthShow, told: PTCL_T_GemIndexData, isOwn = true): void {
  const { gemID } = told
  // It may have grown since the server has told of the team.
  const held = isOwn ? VOItemControl.getInstance().getItemByStaticId(gemID) : undefined
  const { level, star } = held?.serverData ?? told
  const gem = VOItemFactory.createItemDataBy(gemID, false, 1, level, star)
  tile.visible = !!gem
  if (!gem) return
  gem.isMe = isOwn
  tile.c_quality.selectedIndex = gem.baseData.quality
  tile.m_loader_icon.url = gem.baseData.bigBodyImage
  showGemLight(tile.m_bonebase, gem.baseData.quality)
  tile.m_list_star.fill(new VOItemLegendGemData(gem).stars, (mark, isAwakened) =>
    mark.c_awaken.pageIf('awakened star', isAwakened),
  )
  tile.setClick(tile, () => openLegendGem(gem, isOwn ? 'worn' : undefined))
}
