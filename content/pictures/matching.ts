import type { Pictures } from '../../tools/building/pictures'
import { headFrame } from '../art/headFrames'
import { icon } from '../art/icons'
import { settings } from '../settings'

export default {
  [settings.goldLeague_other_head_png.value]: () => icon('bust-in-silhouette', 96),
  [settings.goldLeague_other_head_frame_png.value]: () => headFrame('none'),
} satisfies Pictures
