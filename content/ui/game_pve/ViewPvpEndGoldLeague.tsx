import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemMoney } from '../basic_component/ItemMoney'
import { SideButton } from '../theme/leagues'
import { fadeIn, popIn } from '../theme/motion'
import { Backdrop, Foot } from '../theme/Page'
import { Caption, Quiet, Title } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndGoldeLeagueResult } from './ItemPvpEndGoldeLeagueResult'

/** A finger that is still summoning must not press the confirm button. */
const CONFIRM_AT = 600

/** The end of a league battle: the points, both results, the coins. */
export const ViewPvpEndGoldLeague = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { show_pig: ['hidden', 'piggy-bank button shown'] },
    transitions: {
      start: [
        ...fadeIn({ ms: 200 }),
        ...popIn({ child: 'result_other', at: 250 }),
        ...popIn({ child: 'result_me', at: 350 }),
        { child: 'btn_ensure', property: 'visible', at: CONFIRM_AT, ms: 0, from: [0], to: [1] },
        ...popIn({ child: 'btn_ensure', at: CONFIRM_AT }),
      ],
    },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[4, 0, 16, 0]} gap={10} justify="between">
      <ItemPvpEndBanner name="item_banner" />
      <row live justify="center" gap={12} height={80}>
        <Caption text="goldLeague_word_11" size={30} />
        <Title name="txt_score" sample="240" size={60} />
        <Caption name="txt_add" sample="+20" size={38} color={theme.tints.green[0]} />
        <Caption name="txt_score_add" sample="+4" size={38} color={theme.tints.gold[0]} />
      </row>
      <ItemPvpEndGoldeLeagueResult name="result_other" pages={{ camp_type: 'other side' }} />
      <ItemPvpEndGoldeLeagueResult name="result_me" />
      <row live justify="center" gap={12} height={48}>
        <ItemMoney name="item_coin" sample={{ loader_icon: icon('fleur-de-lis', 36) }} />
        <ItemMoney name="item_partner" />
      </row>
      <Quiet name="text_other_show_id" sample="ID: 10482913" size={18} align="center" height={26} />
      <Foot gap={30}>
        <SideButton name="btn_hurtSummary" title={['伤害统计', 'Damage']} picture="bar-chart" />
        <ButtonMain name="btn_ensure" title="common_ensure" width={320} height={84} />
        <SideButton name="btn_report" title={['举报', 'Report']} picture="triangular-flag" />
      </Foot>
      <SideButton
        name="btn_pig"
        title={['存钱罐', 'Piggy bank']}
        picture="pig-face"
        right={8}
        top={70}
        show={{ show_pig: 'piggy-bank button shown' }}
      />
    </column>
  </>,
)
