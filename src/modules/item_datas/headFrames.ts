import { settingText } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { ItemType } from './itemKinds'

export const qualityFrameIcon = (quality: number): string =>
  settingText(`player_head_quality_resource_url${quality}`)

/** The picture of a frame around a head. Some frames take the colour of the head's quality. */
export function headFrameIcon(frameID: number, headID: number): string {
  const [frame, head] = [ItemTableData.getData(frameID), ItemTableData.getData(headID)]
  const usual = settingText('player_head_default_resource_url')
  if (head?.type === ItemType.framelessHead) return ''
  if (!frame) return usual
  if (!settingText('player_head_id_need_quality').split(',').includes(String(frameID))) return frame.icon
  return head ? qualityFrameIcon(head.quality) : usual
}
