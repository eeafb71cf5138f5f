/*
 * Ties a button to an entrance's record and paints the entrance's present state on it.
 * `bindButton` sets what comes from the table row and the tap, while `drawButton` sets what can
 * change and may run again at any time, such as on each tick of a countdown. The two meet in
 * `record.button` and `button.data`, which must point at each other before anything is drawn.
 */
import { word } from '@/globals/word'
import type { UI_ButtonArea } from '@/guicode/viewuicode/basic_component'
import { TimeUtils } from '@/utils/TimeUtils'
import type { VOButtonArea } from '../vos/VOButtonArea'
import type { Entrance } from './Entrance'
import { EntranceId } from './EntranceId'

/**
 * Turned round, from id to name. An id that has no name here shows up in the button's name as its
 * number.
 */
const names = new Map<number, string>(Object.entries(EntranceId).map(([name, id]) => [id, name]))

/** Gives a button to an entrance. It takes the entrance's name, by which guides and tests find it. */
export function bindButton(button: UI_ButtonArea, record: VOButtonArea, entrance: Entrance): void {
  const { btnName, url } = record.m_buttonAreaTableData
  record.button = button
  button.data = record
  button.name = `entrance_${names.get(record.m_id) ?? record.m_id}`
  button.icon = url
  button.title = word(btnName)
  button.m_progress.title = ''
  button.setClick(record, () => entrance.open(record))
}

/** Shows how an entrance stands now, if it has a button. */
export function drawButton(record: VOButtonArea, entrance: Entrance, hasRedPoint: boolean): void {
  const { button, m_buttonAreaTableData: row } = record
  // A button bound to another record since then holds that one in `data`, so a late tick can't
  // paint over it. A record that was never bound stops here too.
  if (button?.data !== record) return
  button.m_redpoint.c_isShow.pageIf('shown', hasRedPoint)
  if (record.m_isShowEffect) button.c_show_animontion.page = 'shining'
  else button.c_show_animontion.selectedIndex = row.tipType
  button.c_lock.pageIf('locked', entrance.isLocked?.())
  button.c_show_type.selectedIndex = row.showType
  const format = entrance.countdown?.format ?? TimeUtils.formater2
  button.m_txt_time.text = record.m_leftSecond > 0 ? format(record.m_leftSecond) : ''
  const { value = 0, max = 0 } = entrance.progress?.() ?? {}
  Object.assign(button.m_progress, { max, value })
  button.m_txt_progress.text = `${value}/${max}`
  // Without `progress` both numbers are 0, and 0 >= 0 would count as full if `max` weren't checked
  // first.
  const isFull = max > 0 && value >= max
  button.c_progres_color.pageIf('yellow', isFull)
  button.m_progress.c_tint.pageIf('gold', isFull)
}
