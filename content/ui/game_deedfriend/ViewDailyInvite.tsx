import { component } from '#views'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ShownPrize } from '../theme/invitations'
import { wiggle } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** The day's prize for an invitation. */
export const ViewDailyInvite = component(
  {
    width: 540,
    controllers: { state_type: ['invite', 'claim', 'claimed'] },
    transitions: {
      reward_shake: {
        auto: -1,
        page: ['state_type', 'claim'],
        steps: wiggle({ child: 'loader_item', at: 700 }),
      },
    },
  },
  <Panel width={540} tint="purple" title={['每日邀请', 'Daily invitation']}>
    <ShownPrize name="loader_item">
      <image src={done(90)} show={{ state_type: 'claimed' }} />
    </ShownPrize>
    <Body name="txt_desc" text="daily_invite_desc" size={24} align="center" height={64} />
    <Foot live>
      <ButtonMain
        name="btn_invite"
        title="cond_share_btn_share"
        width={300}
        show={{ state_type: ['invite', 'claimed'] }}
      />
      <ButtonMain name="btn_get" title="cond_share_btn_get" width={300} show={{ state_type: 'claim' }} />
    </Foot>
  </Panel>,
)
