import { Sprite } from '@/engine/Sprite'
import { CAMPS } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { BattleScreen } from '../BattleScreen'

/** How far above the highest stretch of a path there is room, before the bar of a short screen begins. */
const HEADROOM = 38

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
    const points = CAMPS.flatMap(camp => PveMapControl.getInstance().getMonsterPathPoints(camp) ?? [])
    this.ceiling = Math.min(...points.map(point => point.y)) - HEADROOM
    this.width = field.width
    for (const name of LAYERS) Object.assign(field.addToTopLayer(this[name]), { name, touchable: false })
  },

  exit(): void {
    for (const name of LAYERS) this[name].removeSelf()
  },
}
