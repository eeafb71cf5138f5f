import { Sprite } from '@/engine/Sprite'
import { root } from '@/uikit/root'
import { BattleScreen } from '../BattleScreen'

/** From the top of the screen down to where the bar over the field ends. */
const TOP_BAR = 108

const LAYERS = ['bones', 'bars', 'numbers'] as const

/** What lies over all units, in map points. Each kind has a layer, so that it is drawn at once and never sorted. */
export const overField = {
  ...(Object.fromEntries(LAYERS.map(name => [name, new Sprite()])) as Record<
    (typeof LAYERS)[number],
    Sprite
  >),
  /** What must be read stays below this height, and between 0 and this width. */
  ceiling: 0,
  width: 0,

  enter(): void {
    const field = BattleScreen.getInstance().m_viewPveContainer
    // The field stands in the middle of the screen.
    this.ceiling = (field.height - root.height) / 2 + TOP_BAR
    this.width = field.width
    for (const name of LAYERS) Object.assign(field.addToTopLayer(this[name]), { name, touchable: false })
  },

  exit(): void {
    for (const name of LAYERS) this[name].removeSelf()
  },
}
