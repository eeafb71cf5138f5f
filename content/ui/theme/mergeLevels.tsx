import type { CommonProps } from '#views'
import { BADGE, levelBadge, MERGE_LEVELS } from '../../art/pieces'
import { theme } from '../../theme'
import { numbered, pageLooks } from './pages'
import { Count } from './texts'

export const levels = numbered('level', MERGE_LEVELS)

/** The badge of a merge level, by the controller "level". */
export const LevelBadge = (props: CommonProps) => (
  <image
    name="badge"
    src={levelBadge(1)}
    on={pageLooks('level', levels, (_, i) => ({ src: levelBadge(i + 1) }))}
    {...props}
  />
)

/** The number on the disc of a badge that stands at the same place. */
export const LevelNumber = (props: CommonProps & { color?: string }) => (
  <Count
    sample="7"
    size={20}
    stroke={[3, theme.colours.night]}
    align="center"
    width={BADGE.height}
    height={BADGE.height}
    {...props}
  />
)
