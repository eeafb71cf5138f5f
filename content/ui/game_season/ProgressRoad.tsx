import { progress } from '#views'
import { theme } from '../../theme'

/** A stretch of the road, filled from below: gold for the trophies now, blue for the season's best. */
export const ProgressRoad = progress(
  { width: 20, height: 100, direction: 'up', controllers: { kind: ['now', 'best'] } },
  <>
    <graph fill color={theme.colours.nightDeep} show={{ kind: 'best' }} />
    <graph
      name="bar"
      left={3}
      right={3}
      top={0}
      bottom={0}
      color={theme.tints.gold[1]}
      on={{ kind: { best: { color: theme.tints.blue[1] } } }}
    />
  </>,
)
