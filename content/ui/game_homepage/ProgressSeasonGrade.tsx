import { progress } from '#views'
import { theme } from '../../theme'

/** Gold for the trophies now, blue for the season's best. */
export const ProgressSeasonGrade = progress(
  { width: 26, height: 20, controllers: { kind: ['now', 'best'] } },
  <graph
    name="bar"
    fill
    color={theme.tints.gold[1]}
    on={{ kind: { best: { color: theme.tints.blue[0] } } }}
  />,
)
