import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Empty } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Title } from '../theme/texts'
import { ItemFigureCode } from './ItemFigureCode'

/** The player's figures, or those that were just won. */
export const ViewFigureGetPage = component(
  {
    width: 590,
    height: 510,
    controllers: { show_type: ['new', 'all'], no_list_tips: ['none', 'figures'] },
    sample: { pages: { no_list_tips: 'figures' } },
  },
  <Panel
    fill
    tint="purple"
    padding={16}
    head={
      <Title
        text={['获得手办！', 'A new figure!']}
        on={{ show_type: { all: { text: ['我的手办', 'My figures'] } } }}
      />
    }
  >
    <stack grow={1}>
      <list name="item_list" of={ItemFigureCode} gap={8} align="center" selection="none" fill sample={2} />
      <Empty picture="teddy-bear" text={['还没有手办', 'No figures yet']} show={{ no_list_tips: 'none' }} />
    </stack>
    <Foot live>
      <ButtonSecond name="btn_teach" title={['兑换教程', 'How to redeem']} width={260} />
      <ButtonMain name="btn_exchange" title={['去兑换', 'Redeem']} width={220} />
    </Foot>
  </Panel>,
)
