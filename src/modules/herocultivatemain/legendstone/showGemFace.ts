import { word } from '@/globals/word'
import type { UI_ItemLegendFace } from '@/guicode/viewuicode/game_hero_cultivate'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { settingText } from '@/modules/utils/setting'
import type { VOItemLegendGemData } from './vos/VOItemLegendGemData'

export function showGemFace(face: UI_ItemLegendFace, { m_item: item, stars }: VOItemLegendGemData): void {
  face.c_quality.selectedIndex = item.baseData.quality
  face.m_loader_icon.url = item.baseData.bigBodyImage
  face.m_txt_name.text = `${word('common_level', item.serverData.level)} ${item.getName()}`
  face.m_list_star.fill(stars, (mark, isAwakened) => mark.c_awaken.pageIf('awakened star', isAwakened))
}

function coloured(text: string, isOwn: boolean): string {
  const colour = settingText(isOwn ? 'legend_gem_color_is_own' : 'legend_gem_color_not_own')
  return text && `[color=${colour}]${text}[/color]`
}

/** The first star has two lines, for its active and its passive skill; each further star one. */
export function skillLines({ m_item: { id, isMe, serverData } }: VOItemLegendGemData, isWorn: boolean) {
  const length = ItemLegendGemTableDataUtils.maxStarObj[id] ?? 1
  const rows = Array.from(
    { length },
    (_, at) => ItemLegendGemTableDataUtils.getGemDataByStar(id, at + 1) ?? [],
  ).flat()
  return rows.flatMap(({ star, awaken, activeSkillInfo: active, passiveSkillInfo: passive }) => {
    const isReached = serverData.star >= star
    const line = (title: string, text: string) => ({
      star: awaken || star,
      isAwakened: awaken > 0,
      isActive: isMe && isReached,
      title,
      text: coloured(text, star > 1 ? isReached : isMe),
    })
    if (star > 1) return line('', [word(active), word(passive)].filter(Boolean).join('<br>'))
    return [
      line(
        word(`legend_stone_info_text_active_${!active ? 'none' : isWorn ? 'upon' : 'down'}`),
        word(active),
      ),
      line(word(`legend_stone_info_text_passive_${isMe ? 'unlock' : 'lock'}`), word(passive)),
    ]
  })
}
