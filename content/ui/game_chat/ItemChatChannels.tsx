import { component } from '#views'
import { panel } from '../../art/frames'
import { ItemChatChannel } from './ItemChatChannel'

/** The drawer with the channels and conversations. */
export const ItemChatChannels = component(
  { width: 412, height: 1020 },
  <>
    <image left={-40} right={0} top={0} bottom={0} src={panel()} />
    <list
      name="list_channel"
      of={ItemChatChannel}
      left={12}
      right={20}
      top={20}
      bottom={34}
      gap={8}
      selection="none"
      sample={3}
    />
  </>,
)
