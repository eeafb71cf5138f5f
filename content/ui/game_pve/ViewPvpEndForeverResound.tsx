import { component } from '#views'
import { theme } from '../../theme'
import { EndButtons, endPages, endStart, RewardCard } from '../theme/endings'
import { popIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Quiet } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndResult } from './ItemPvpEndResult'

const results = { page: 'results' }
const resound = { is_foreverResound: 'forever resound' }

/** The end of a fight in the guilds' forever resound: both results, then the rewards in the opponent's place. */
export const ViewPvpEndForeverResound = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { ...endPages, page: ['results', 'rewards'] },
    transitions: { start: endStart('result_other', 'result_me'), show: popIn({ child: 'list_reward' }) },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[90, 0, 0, 0]} gap={24}>
      <ItemPvpEndBanner name="item_banner" margin={[0, 0, 30, 0]} />
      <ItemPvpEndResult name="result_me" pages={resound} />
      <stack height={200} margin={[24, 0, 0, 0]}>
        <ItemPvpEndResult
          name="result_other"
          pages={{ ...resound, camp_type: 'other side' }}
          show={results}
        />
        <RewardCard left={0} right={0} top={0} show={{ page: 'rewards' }} />
      </stack>
      <Quiet
        name="text_other_show_id"
        sample={['对手ID：10482913', 'Rival ID: 10482913']}
        size={18}
        align="center"
        height={26}
        show={results}
      />
      <EndButtons />
    </column>
  </>,
)
