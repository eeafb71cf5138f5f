import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemSlot } from '../theme/cells'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemEveryDaySignInLegendReward } from './ItemEveryDaySignInLegendReward'
import { ItemEveryDaySignInReward } from './ItemEveryDaySignInReward'

const extra = { today: ['both wait', 'extra waits'] }

/** The daily sign-in: a prize each day, and one more for a video. */
export const ViewEveryDaySignIn = component(
  { width: 590, height: 780, controllers: { today: ['both wait', 'extra waits', 'done', 'all done'] } },
  <Panel fill tint="purple" title="entrance_dailySignIn" gap={12}>
    <list
      name="list"
      of={ItemEveryDaySignInReward}
      layout="grid"
      scroll={false}
      gap={12}
      align="center"
      selection="none"
      height={348}
      sample={6}
    />
    <ItemEveryDaySignInLegendReward name="item_last" alignSelf="center" />
    <row live grow={1} justify="center" gap={12}>
      <ItemSlot name="item_ad" show={extra} />
      <ButtonAd name="btn_AD_get" title={['多领一份', 'Get more']} width={220} show={extra} />
      <ButtonMain name="btn_ordinary" title={['签到', 'Sign in']} width={190} show={{ today: 'both wait' }} />
      <Heading text={['明天再来吧！', 'See you tomorrow!']} show={{ today: 'done' }} />
      <Heading text={['已全部领完！', 'You have them all!']} show={{ today: 'all done' }} />
    </row>
  </Panel>,
)
