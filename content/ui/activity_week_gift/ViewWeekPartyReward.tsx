import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { eventPage } from '../theme/events'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** What each battle brings on top, and how many of today's have done so. */
export const ViewWeekPartyReward = eventPage(
  {
    face: {
      colour: '#d943b0',
      host: 'drummer',
      picture: 'party-popper',
      motif: ['balloon', 'confetti-ball'],
    },
    title: 'entrance_weekParty',
    line: 'activity_weekend_party_info',
    lineName: 'txt_info',
    help: true,
    alone: true,
    controllers: { left: ['more', 'none'] },
  },
  <>
    <stack grow={1}>
      <image center src={rays(theme.colours.white, 240)} width={520} height={520} />
      <row gap={10} align="end">
        <image src={icon('party-popper', 130)} />
        <image src={icon('birthday-cake', 240)} />
        <image src={icon('wrapped-gift', 130)} />
      </row>
    </stack>
    <Card padding={[20, 40, 32, 40]} gap={12}>
      <Heading text={['每场额外奖励', 'Extra per battle']} align="center" />
      <DropList align="center" on={{ left: { none: { alpha: 0.5 } } }} />
      <Note text={['今日场次', 'Battles today']} align="center" />
      <ProgressCommon name="pro_bar" alignSelf="stretch" height={40} sample={{ title: '2/5' }} />
    </Card>
    <Foot margin={[16, 0, 30, 0]}>
      <ButtonSecond name="btn_cooperate" title={['去合作', 'Co-op']} width={270} />
      <ButtonMain name="btn_battle" title={['去对战', 'Versus']} width={270} />
    </Foot>
  </>,
)
