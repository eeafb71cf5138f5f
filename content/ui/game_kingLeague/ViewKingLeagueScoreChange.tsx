import { component, type Step } from '#views'
import { gradeBadge } from '../../art/badges'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Backdrop } from '../theme/Page'
import { Caption, Quiet, Title } from '../theme/texts'
import { PanelDan } from './PanelDan'

const arrive = (scale: number): Step[] => [
  { child: 'item_dan', property: 'scale', ms: 500, from: [scale, scale], to: [1, 1], ease: 'backOut' },
  { child: 'item_dan', property: 'alpha', ms: 250, from: [0], to: [1] },
]

const changed = { dan: ['higher', 'lower'] }

/** What a match has done to the season level. A new tier stands beside the old one. */
export const ViewKingLeagueScoreChange = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { state: ['stars only', 'protected', 'needs points'], dan: ['same', ...changed.dan] },
    sample: [{}, { pages: { dan: 'higher' } }],
    transitions: { dan_up: arrive(2.2), dan_down: arrive(0.4) },
  },
  <column fill justify="center" align="center" gap={30}>
    <Backdrop name="rays" />
    <Title
      text={['晋级！', 'Promoted!']}
      size={56}
      color={theme.tints.gold[0]}
      width={580}
      height={80}
      show={changed}
      on={{ dan: { lower: { text: ['段位下降', 'You dropped a tier'], color: theme.colours.white } } }}
    />
    <row live justify="center" align="center" gap={14} width={608} height={340}>
      <column width={170} align="center" show={changed}>
        <loader
          name="loader_old"
          width={130}
          height={130}
          alpha={0.7}
          sample={gradeBadge('#c9814a', 'dagger', 0)}
        />
        <Quiet name="txt_old" sample="Knight I" size={26} align="center" width={170} height={44} />
      </column>
      <image src={mark('right', 64)} show={changed} />
      <PanelDan name="item_dan" />
    </row>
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
