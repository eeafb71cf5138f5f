import { component } from '#views'
import { HostBelow } from '../theme/Host'
import { ItemMatchGuess } from './ItemMatchGuess'
import { ItemMatchGuessFinal } from './ItemMatchGuessFinal'
import { ItemMatchGuessPanelStage } from './ItemMatchGuessPanelStage'

const final = { result: 'final' }

export const ViewMatchGuess = component(
  { width: 608, height: 650, controllers: { result: ['pairs', 'final'] } },
  <column fill gap={8}>
    <ItemMatchGuessPanelStage name="panel_stage" />
    <stack grow={1} align="stretch" justify="start">
      <list
        name="list_match_guess"
        of={ItemMatchGuess}
        selection="none"
        fill
        gap={8}
        sample={2}
        show={{ result: 'pairs' }}
      />
      <HostBelow hero="drummer" thing="trophy" bottom={24} show={final} />
      <ItemMatchGuessFinal name="panel_final" show={final} />
    </stack>
  </column>,
)
