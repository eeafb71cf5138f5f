import type { UI_ButtonArea } from '@/guicode/viewuicode/basic_component'
import type { ButtonAreaTableData } from '@/staticdata/home'

/** What is known of one entrance. */
export class VOButtonArea {
  /** From its first show on. */
  declare m_buttonAreaTableData: ButtonAreaTableData
  m_leftSecond = 0
  m_isShowRedPoint = false
  m_isShowEffect = false
  /** A reward is ready. */
  m_canFetchFlag = false
  /** It stood on the screen after the last refresh of its area. */
  m_isShow = false
  m_clientActivityType = 0
  /** The button that showed it last; as a row of a list it may show another one by now. */
  button: UI_ButtonArea | undefined
  /** The countdown that it follows. */
  cdType = ''

  constructor(readonly m_id: number) {}
}
