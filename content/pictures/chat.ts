import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { channelIcon, subChannels } from '../chat'

export default Object.fromEntries(
  Object.values(subChannels).map(({ id, drawing }) => [channelIcon(id), () => icon(drawing, 72)]),
) satisfies Pictures
