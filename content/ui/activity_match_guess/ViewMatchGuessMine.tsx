import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { HostBelow } from '../theme/Host'
import { Caption } from '../theme/texts'
import { ItemMatchGuessPanelStage } from './ItemMatchGuessPanelStage'
import { ItemMyGuess } from './ItemMyGuess'

export const ViewMatchGuessMine = component(
  { width: 608, height: 650, controllers: { type: ['none', 'none yet', 'stakes'] } },
  <column fill gap={8}>
    <ItemMatchGuessPanelStage name="panel_stage" />
    <HostBelow hero="drummer" thing="trophy" bottom={24} show={{ type: 'stakes' }} />
    <list name="list_my_guess" of={ItemMyGuess} selection="none" grow={1} gap={8} />
    <column center align="center" gap={16} show={{ type: ['none', 'none yet'] }}>
      <image src={icon('guess-ticket', 150)} />
      <Caption text={['这里没有你的竞猜', 'You have no guesses here']} width={560} height={40} />
      <ButtonMain
        name="btn_go"
        title={['去竞猜', 'Guess now']}
        width={280}
        margin={[18, 0, 0, 0]}
        show={{ type: 'none yet' }}
      />
    </column>
  </column>,
)
