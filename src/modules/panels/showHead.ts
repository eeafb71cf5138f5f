import type { UI_ItemHead } from '@/guicode/viewuicode/basic_component'
import { headFrameIcon } from '@/modules/item_datas/headFrames'
import { settingText } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'

export interface Head {
  readonly headID: number
  readonly headUrl?: string
  readonly headFrameID?: number
}

export function showHead(view: UI_ItemHead, { headID, headUrl, headFrameID = 0 }: Head): void {
  view.m_loader_head.url = ItemUtils.getHeadPicture(headID, headUrl)
  view.m_loader_frame.url = ItemTableData.getData(headFrameID) ? headFrameIcon(headFrameID, headID) : ''
}

/** For opponents who stay anonymous. */
export function showUnknownHead(view: UI_ItemHead): void {
  view.m_loader_head.url = settingText('goldLeague_other_head_png')
  view.m_loader_frame.url = settingText('goldLeague_other_head_frame_png')
}
