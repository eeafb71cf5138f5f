import { component } from '#views'
import { skinGroups } from '../theme/battle'
import { ProgressThin } from './ProgressThin'

/** Gauge of a hero's timed skill, on its card. */
export const ItemHeroSkillProgress = component(
  { width: 98, height: 16, controllers: { skinGroupID: skinGroups } },
  <ProgressThin name="progress_skill" fill />,
)
