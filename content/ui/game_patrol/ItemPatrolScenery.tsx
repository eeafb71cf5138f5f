import { component } from '#views'
import { icon } from '../../art/icons'

const things = [
  ['deciduous-tree', 120],
  ['evergreen-tree', 104],
  ['evergreen-tree', 76],
  ['rock', 46],
  ['mushroom', 38],
  ['sunflower', 54],
] as const

/** A screen's width of what stands along the way. Code scatters the things. */
export const ItemPatrolScenery = component(
  { width: 640, height: 124, passThrough: true },
  things.map(([name, size], at) => (
    <image key={`${at}`} src={icon(name, size)} left={20 + at * 104} bottom={0} />
  )),
)
