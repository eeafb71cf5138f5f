import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ClaimButton, claimLooks } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonSecond } from './ButtonSecond'
import { ProgressCommon } from './ProgressCommon'

const ways = ['none', 'leads somewhere', 'comes later', 'too late', 'not bought'] as const
const payable = ways.filter(way => way !== 'not bought')

/**
 * A goal in a low row: what to do and how far it is, its rewards, and one button. One that comes later shows no count: what
 * was done before its turn counts as well, but only the server knows it.
 */
export const ItemTask = component(
  {
    width: 540,
    height: 168,
    controllers: {
      state: ['open', 'can be claimed', 'claimed'],
      way: ways,
    },
    sample: [
      {},
      { pages: { way: 'leads somewhere' } },
      { pages: { way: 'comes later' } },
      { pages: { way: 'too late' } },
      { pages: { state: 'can be claimed' } },
      { pages: { state: 'can be claimed', way: 'not bought' } },
      { pages: { state: 'claimed' } },
    ],
  },
  <Card fill gap={6} padding={[12, 16, 18, 16]} looks={claimLooks}>
    <image fill src={card('dull')} show={{ state: 'open', way: 'comes later' }} />
    <image fill src={card()} show={{ state: 'can be claimed', way: 'not bought' }} />
    <row gap={12} height={38}>
      <Heading
        name="txt_title"
        sample={['赢得 3 场对战', 'Win 3 versus battles']}
        size={24}
        grow={1}
        height={38}
      />
      <ProgressCommon
        name="progress_task"
        width={150}
        height={30}
        sample={{ title: '2/3' }}
        show={{ state: 'open', way: ['none', 'leads somewhere', 'too late'] }}
      />
    </row>
    <row gap={12} grow={1}>
      <DropList grow={1} on={{ state: { claimed: { alpha: 0.5 } } }} />
      <stack width={150}>
        <ButtonSecond
          name="btn_goto"
          title="common_tips_goto"
          width={150}
          show={{ state: 'open', way: 'leads somewhere' }}
        />
        <image src={icon('locked', 56)} show={{ state: 'open', way: 'comes later' }} />
        <Note text={['已结束', 'Too late']} align="center" show={{ state: 'open', way: 'too late' }} />
        <ClaimButton width={150} show={{ state: 'can be claimed', way: payable }} />
        <image
          name="btn_locked"
          src={icon('locked', 56)}
          show={{ state: 'can be claimed', way: 'not bought' }}
        />
      </stack>
    </row>
  </Card>,
)
