import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { RoundMarks } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Backdrop } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'

/** The end of one round of a match with several teams. */
export const ViewPvpEndBattleArryGroup = component(
  { ...theme.stage, clip: true, controllers: { state_allEnd: ['goes on', 'over'] } },
  <column fill justify="center" align="center" gap={28}>
    <Backdrop name="night" />
    <ItemPvpEndBanner name="item_banner" />
    <Title name="txt_round" sample="Round 1" width={400} height={60} />
    <RoundMarks name="list_result" />
    <stack height={120}>
      <column align="center" gap={10} show={{ state_allEnd: 'goes on' }}>
        <Caption text={['下一套阵容即将出战', 'Your next team is up']} />
        <TimeLeft name="txt_countdown" sample="5" width={110} />
      </column>
      <ButtonMain
        name="btn_ensure"
        title="common_ensure"
        width={320}
        height={84}
        show={{ state_allEnd: 'over' }}
      />
    </stack>
  </column>,
)
