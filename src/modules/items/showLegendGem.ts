import { word } from '@/globals/word'
import type { UI_ItemBoneBase, UI_ItemLegendStone } from '@/guicode/viewuicode/basic_component'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { ownedOf } from '@/modules/utils/owned'
import { ItemLegendGemTableData } from '@/staticdata/gems'

/** The light of its quality behind a gem that somebody owns. */
export function showGemLight(place: UI_ItemBoneBase, quality: number | undefined): void {
  const light = quality === undefined ? undefined : ItemLegendGemTableDataUtils.getFragmentConfig(quality)
  const bone = place as ItemBoneBase
  if (light) bone.update(light.skeleton)
  else bone.recover()
}

/** A legend gem with its stars; without one the slot is empty. `withBar` adds the way to its next star. */
export function showLegendGem(cell: UI_ItemLegendStone, gem: RealItem | undefined, withBar = false): void {
  cell.c_gem.pageIf('gem set', gem)
  cell.c_levelup.page = 'no bar'
  cell.c_compound.page = 'cannot be composed'
  showGemLight(cell.m_bonebase, gem?.isMe ? gem.baseData.quality : undefined)
  if (!gem) return
  const { level, star } = gem.serverData
  const row = ItemLegendGemTableDataUtils.getGemDataByStar(gem.id, star)
  const length = Math.min(star, ItemLegendGemTableData.getData(gem.id)?.awakeLevel ?? 0)
  cell.c_background.page = 'shown'
  cell.c_own.pageIf('owned', gem.isMe)
  cell.c_quality.selectedIndex = gem.baseData.quality
  cell.m_loader_icon.url = gem.baseData.bigBodyImage || gem.getIcon()
  cell.m_txt_name.text = `${word('common_level', level)} ${gem.getName()}`
  cell.m_list_star.fill(
    Array.from({ length }, (_, at) => at < (row?.awaken ?? 0)),
    (mark, isAwakened) => mark.c_awaken.pageIf('awakened star', isAwakened),
  )
  if (!withBar || !row) return
  const cost = ItemLegendGemTableDataUtils.getGemDataByStar(gem.id, star + 1) && row.cost.at(0)
  const held = cost ? ownedOf(cost) : 0
  cell.c_levelup.page = !cost
    ? 'highest star'
    : held >= cost.dropNum
      ? 'enough, green bar'
      : 'material short, blue bar'
  for (const bar of [cell.m_bar_blue, cell.m_bar_green]) {
    bar.max = cost?.dropNum ?? 1
    bar.value = held
  }
}
