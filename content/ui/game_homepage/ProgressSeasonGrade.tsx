import { progress } from '#views'
import { SEASON_BAR, seasonPiece } from './art'

/** Gold for the trophies now, blue for the season's best. */
export const ProgressSeasonGrade = progress(
  { width: 26, height: SEASON_BAR.height - 2 * SEASON_BAR.rim, controllers: { kind: ['now', 'best'] } },
  <image name="bar" fill src={seasonPiece('gold')} on={{ kind: { best: { src: seasonPiece('blue') } } }} />,
)
