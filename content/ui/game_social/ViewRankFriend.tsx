import { component } from '#views'
import { card } from '../../art/frames'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'

/** The host draws the ranking of the player's friends over `panel_wx`. */
export const ViewRankFriend = component(
  { width: 608, height: 910 },
  <column fill gap={12}>
    <TabList titles={['social_rank_trophies', 'social_rank_cooperation']} />
    <image name="panel_wx" src={card('dull')} grow={1} alignSelf="stretch" />
    <Foot live>
      <ButtonSecond name="btn_attention" title={['关注', 'Follow']} />
      <ButtonMain name="btn_share_invite" title="cond_share_btn_share" width={280} />
    </Foot>
  </column>,
)
