import { component } from '#views'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'
import { ItemMatchGuess } from './ItemMatchGuess'
import { ItemMatchGuessPanelStage } from './ItemMatchGuessPanelStage'

export const ViewMatchGuess = component(
  { width: 608, height: 650, controllers: { result: ['pairs', 'final'] } },
  <column fill gap={8}>
    <ItemMatchGuessPanelStage name="panel_stage" />
    <list name="list_match_guess" of={ItemMatchGuess} selection="none" grow={1} gap={8} sample={2} />
    <column center="x" top={480} align="center" show={{ result: 'final' }}>
      <image src={icon('trophy', 120)} />
      <Caption name="txt_date" sample="2026/12/26" width={400} height={36} />
    </column>
  </column>,
)
