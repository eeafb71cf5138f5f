import { progress } from '#views'
import { theme } from '../../theme'

/** Gold for the trophies now, blue for the season's best. */
export const ProgressSeasonGrade = progress(
  { width: 26, height: 20, controllers: { kind: ['now', 'best'] } },
  <>
    <graph fill radius={4} color={theme.colours.night} show={{ kind: 'best' }} />
    <graph
      name="bar"
      left={2}
      right={2}
      top={2}
      bottom={2}
      color={theme.tints.gold[1]}
      on={{ kind: { best: { color: theme.tints.blue[0] } } }}
    />
  </>,
)
