import type { Inner } from '@/common/scene/ViewControl'
import type { UI_ViewChatEntrance } from '@/guicode/viewuicode/basic_component'

export const hubHooks: {
  /** Takes charge of the hub's line of the chat, which is hidden until then. */
  chatEntrance?: (view: UI_ViewChatEntrance) => Inner
} = {}
