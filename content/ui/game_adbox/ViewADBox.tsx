import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemADBOXSignInReward } from './ItemADBOXSignInReward'

/** A week of boxes for watched videos. */
export const ViewADBox = component(
  { width: 600, controllers: { is_get: ['not yet', 'claimable', 'claimed'] } },
  <Panel width={600} title="entrance_adBox" tint="purple">
    <list
      name="list_ad_reward"
      of={ItemADBOXSignInReward}
      layout="grid"
      gap={12}
      align="center"
      height={340}
      scroll={false}
      selection="none"
      sample={7}
    />
    <stack>
      <Body
        align="center"
        text={['今天看够视频，就能领取今天的奖励', "Watch today's videos to claim today's reward"]}
        show={{ is_get: ['not yet', 'claimable'] }}
      />
      <Body align="center" text={['明天再来吧！', 'See you tomorrow!']} show={{ is_get: 'claimed' }} />
    </stack>
    <row gap={10}>
      <image src={icon('clapper-board', 56)} />
      <ProgressCommon name="progress_bar" grow={1} />
    </row>
    <Foot live>
      <ButtonSecond name="btn_leave" forMoney title={['月卡', 'Month card']} />
      <ButtonMain name="btn_adbox_info" title={['去看视频', 'Find videos']} show={{ is_get: 'not yet' }} />
      <ButtonMain name="btn_get" title={['领取', 'Claim']} show={{ is_get: 'claimable' }} />
    </Foot>
  </Panel>,
)
