import { showRedPoint } from '@/common/scene/showRedPoint'
import type { Inner } from '@/common/scene/ViewControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewChatEntrance } from '@/guicode/viewuicode/basic_component'
import type { HomePart } from '@/modules/homepage/panel_homepage/homeParts'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { cutToWidth } from '@/utils/textWidth'
import { openChat } from './chatWays'
import { textOf } from './lineText'
import { newestLine } from './openChannels'
import { VOChatControl } from './vos/VOChatControl'

/** So much of a line has room. */
const WIDTH = 38
const ENDLESS = -1

const isWanted = (): boolean =>
  !PageGlobals.isShieldShareAndChat() && NewOpenFunctionControl.getInstance().checkOpen(FunctionId.chat)

/** The chat opens where the line that is shown lies. */
const openNewest = (): void => openChat(newestLine()?.childChannel)

/** The same line under the list of timed modes. */
export function hubEntrance(view: UI_ViewChatEntrance): Inner {
  const store = VOChatControl.getInstance()
  const draw = (): void => update(view)
  view.onClick(view, openNewest)
  return {
    onShown() {
      view.visible = isWanted()
      store.on('CHAT_CHANGE', view, draw)
      draw()
    },
    onClosed: () => store.off('CHAT_CHANGE', view, draw),
  }
}

/** The newest public line on the home page. It flashes while a private one waits. */
export function chatEntrance(): HomePart<UI_ViewChatEntrance> {
  const store = VOChatControl.getInstance()
  let entrance: UI_ViewChatEntrance | undefined
  // A line redraws the entrance alone, and not the whole page.
  store.on('CHAT_CHANGE', store, () => entrance && update(entrance))
  return {
    view: UI_ViewChatEntrance,
    wanted: isWanted,
    init(view) {
      entrance = view
      view.onClick(view, openNewest)
    },
    update,
  }
}

function update(view: UI_ViewChatEntrance): void {
  const store = VOChatControl.getInstance()
  const line = newestLine()
  const text = line ? textOf(line) : word('UI_describe_27')
  const cut = cutToWidth(text, WIDTH)
  const isWaiting = store.isPrivateChatList()
  view.m_txt_name.text = line?.name || word('chat_title')
  view.m_txt_content.text = cut === text ? text : `${cut}…`
  showRedPoint(view, isWaiting)
  if (isWaiting === view.t_flashing.playing) return
  if (isWaiting) view.t_flashing.play(null, ENDLESS)
  else view.t_flashing.stop()
}
