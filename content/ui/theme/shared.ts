import { rays, sky } from '../../art/backgrounds'
import { band, banner, button, card, cell, groove, panel, plate, strip } from '../../art/frames'
import { type Quality, type Tint, theme } from '../../theme'

const tints = Object.keys(theme.tints) as Tint[]
const qualities = Object.keys(theme.quality) as Quality[]

/**
 * What many packages show. The common package carries these pictures, whether its own views show them or not, so that
 * each is delivered once.
 */
export const shared = [
  ...tints.flatMap(tint => [button(tint), button(tint, 'down'), plate(tint), banner(tint)]),
  ...qualities.map(cell),
  ...(['plain', 'lit', 'dull', 'gold'] as const).map(card),
  ...(['blue', 'gold', 'purple', 'red'] as const).map(panel),
  ...(['night', 'deep', 'day', 'ground'] as const).map(sky),
  ...[panel(), band(), groove(), strip('top'), strip('bottom'), rays('#7fa4ff')],
]
