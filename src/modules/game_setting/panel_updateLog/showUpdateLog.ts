import { word } from '@/globals/word'
import type { UI_ItemUpdateLog } from '@/guicode/viewuicode/basic_component'
import { UpdateLogTableDataUtils } from '@/modules/utils/home'
import { setting } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

export function showUpdateLog(list: UIList<UI_ItemUpdateLog>): void {
  const space = setting('updateLog_item_addHeight')
  list.fill(UpdateLogTableDataUtils.getAllData(), (row, { titleWord, contentWord }) => {
    row.m_txt_title.text = word(titleWord)
    row.m_txt_content.text = word(contentWord)
    row.height = row.m_txt_title.height + row.m_txt_content.height + space
  })
}
