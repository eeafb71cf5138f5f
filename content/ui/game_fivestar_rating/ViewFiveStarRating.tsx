import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** The request for a rating. */
export const ViewFiveStarRating = component(
  { width: 560, height: 530, controllers: { reward_state: ['not yet', 'claimable'] } },
  <Panel fill title={['喜欢这个游戏吗？', 'Enjoying the game?']}>
    <Message
      text={['告诉我们你的想法，还有一份小礼物', 'Tell us what you think and get a small gift']}
      over={
        <row>
          {[1, 2, 3, 4, 5].map(() => (
            <image src={icon('star', 84)} />
          ))}
        </row>
      }
    >
      <DropList width={400} align="center" />
    </Message>
    <Foot live>
      <ButtonSecond name="btn_repulse" title={['不用了', 'No, thanks']} show={{ reward_state: 'not yet' }} />
      <ButtonMain name="btn_good_reputation" title={['去评分', 'Rate']} show={{ reward_state: 'not yet' }} />
      <ButtonMain name="btn_get" title={['领取', 'Claim']} width={280} show={{ reward_state: 'claimable' }} />
    </Foot>
  </Panel>,
)
