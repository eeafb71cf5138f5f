import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

const brackets = {
  first: ['第1名', '1st place'],
  'first ten': ['第2至10名', '2nd to 10th place'],
  listed: ['上榜奖励', 'For ranked players'],
  others: ['参与奖励', 'For taking part'],
} as const

/** What a place brings. */
export const ViewAnniAwardPreview = component(
  { width: 560, height: 490, controllers: { rank: Object.keys(brackets) } },
  <Panel fill tint="gold" title={['排名奖励', 'Rank reward']}>
    <stack height={44}>
      {Object.entries(brackets).map(([rank, text]) => (
        <Heading key={rank} text={text} size={32} align="center" show={{ rank }} />
      ))}
    </stack>
    <column live grow={1} justify="center" gap={4}>
      <Body name="txt_info" sample="txt_anniversary_recharge_infos" size={22} align="center" height={60} />
      <Body name="txt_least" sample="recharge_rank_least" size={22} align="center" height={60} />
    </column>
    <DropList align="center" />
    <Foot>
      <ButtonMain name="btn_confirm" title={['确定', 'OK']} />
    </Foot>
  </Panel>,
)
