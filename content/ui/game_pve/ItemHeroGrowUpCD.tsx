import { component } from '#views'
import { ProgressTower } from './ProgressTower'

/** Bar over a piece: the time until it grows, gains a level or drains. */
export const ItemHeroGrowUpCD = component({}, <ProgressTower name="progress" />)
