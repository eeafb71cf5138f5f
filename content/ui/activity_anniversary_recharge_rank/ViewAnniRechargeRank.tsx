import { component } from '#views'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { RechargeStandings } from '../theme/rechargeRanks'
import { Quiet } from '../theme/texts'
import { ItemPodiumFan } from './ItemPodiumFan'

/** The ranking by what was spent, with a podium. */
export const ViewAnniRechargeRank = component(
  { ...theme.stage, clip: true },
  <Page
    title="event_10145"
    backdrop="rays"
    gap={6}
    padding={[12, 16, 24, 16]}
    head={
      <>
        <TimeLeft label="txt_anniversary_recharge_1" />
        <ButtonHelp name="btn_help" />
      </>
    }
  >
    <row justify="between" align="end">
      <ItemPodiumFan name="item_rank_2" pages={{ rank: 'second' }} />
      <ItemPodiumFan name="item_rank_1" height={290} />
      <ItemPodiumFan name="item_rank_3" pages={{ rank: 'third' }} />
    </row>
    <row gap={10} height={50}>
      <column grow={1}>
        <Quiet text="anni_total_recharge_rank_tip1" size={theme.text.least} height={25} />
        <Quiet text="anni_total_recharge_rank_tip2" size={theme.text.least} height={25} />
      </column>
      <ButtonSecond name="btn_go" title={['兑换手办', 'Figures']} width={160} height={50} />
    </row>
    <RechargeStandings />
  </Page>,
)
