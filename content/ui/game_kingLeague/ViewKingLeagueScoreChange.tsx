import { component, type Step } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Backdrop } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { PanelDan } from './PanelDan'

const arrive = (scale: number): Step[] => [
  { child: 'item_dan', property: 'scale', ms: 500, from: [scale, scale], to: [1, 1], ease: 'backOut' },
  { child: 'item_dan', property: 'alpha', ms: 250, from: [0], to: [1] },
]

/** What a match has done to the season level. */
export const ViewKingLeagueScoreChange = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { state: ['stars only', 'protected', 'needs points'] },
    transitions: { dan_up: arrive(2.2), dan_down: arrive(0.4) },
  },
  <column fill justify="center" align="center" gap={30}>
    <Backdrop name="rays" />
    <PanelDan name="item_dan" />
    <stack width={560} height={120}>
      <column align="center" gap={8} show={{ state: 'protected' }}>
        <Title text="kings_league_txt_protect" />
        <Caption text="kings_league_txt_protect_info" />
      </column>
      <Caption
        name="txt_up"
        sample="Reach 40 points to rise to Duke I"
        width={560}
        height={80}
        show={{ state: 'needs points' }}
      />
    </stack>
    <ButtonMain name="btn_ok" title="common_ensure" width={320} height={84} />
  </column>,
)
