import { progress } from '#views'
import { theme } from '../../theme'

/** A stretch of the track of medals. */
export const ProgressUnionTrack = progress(
  { width: 22, height: 190, direction: 'up' },
  <>
    <graph fill color={theme.colours.nightDeep} />
    <graph name="bar" left={4} right={4} top={0} bottom={0} color={theme.tints.gold[1]} />
  </>,
)
