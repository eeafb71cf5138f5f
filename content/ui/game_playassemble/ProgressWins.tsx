import { progress } from '#views'
import { theme } from '../../theme'

/** A stretch of the line below the prizes for wins. Its ends are straight, so that stretches side by side are one line. */
export const ProgressWins = progress(
  { width: 98, height: 7 },
  <>
    <graph fill color={theme.colours.line} />
    <graph name="bar" left={0} right={0} top={0} bottom={0} color={theme.tints.gold[1]} />
  </>,
)
