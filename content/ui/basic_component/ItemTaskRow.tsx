import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { pageLooks } from '../theme/pages'
import { Heading, Note } from '../theme/texts'
import { ButtonMain } from './ButtonMain'
import { ButtonSecond } from './ButtonSecond'
import { ItemRewardCell } from './ItemRewardCell'
import { ProgressCommon } from './ProgressCommon'

const states = ['open', 'can be claimed', 'claimed'] as const
const cards = { open: card(), 'can be claimed': card('lit'), claimed: card('dull') }

/** One task or goal: title, progress, rewards, and a button to go there or to claim. */
export const ItemTaskRow = component(
  {
    width: 540,
    height: 214,
    controllers: { state: states, random: ['fixed task', 'random task'] },
    sample: [
      { progress_task: { title: '2/3' } },
      {
        pages: { state: 'can be claimed' },
        progress_task: { title: '3/3' },
        loader_icon: icon('handshake', 76),
      },
      { pages: { random: 'random task' }, loader_icon: icon('money-bag', 76) },
    ],
  },
  <Card
    fill
    gap={8}
    padding={[14, 16, 18, 16]}
    looks={pageLooks('state', states, page => ({ src: cards[page as 'open'] }))}
  >
    <row gap={12} height={76}>
      <loader name="loader_icon" width={76} height={76} sample={icon('crossed-swords', 76)} />
      <column grow={1} gap={4}>
        <row gap={10} height={36}>
          <Heading
            name="txt_title"
            sample={['赢得 3 场对战', 'Win 3 versus battles']}
            size={26}
            grow={1}
            height={36}
          />
          <Note name="txt_info" size={20} align="right" width={130} height={30} />
        </row>
        <ProgressCommon name="progress_task" alignSelf="stretch" height={32} />
      </column>
    </row>
    <row gap={12} grow={1}>
      <list
        name="list_reward"
        of={ItemRewardCell}
        layout="row"
        scroll={false}
        gap={8}
        grow={1}
        height={theme.cell.size}
        sample={[{ txt_info: '' }, { txt_info: '', txt_num: 'x50' }]}
      />
      <stack width={156}>
        <ButtonSecond
          name="btn_goto"
          title="common_tips_goto"
          width={156}
          show={{ state: 'open', random: 'fixed task' }}
        />
        <ButtonMain
          name="btn_receive"
          title={['领取', 'Claim']}
          width={156}
          show={{ state: 'can be claimed' }}
        />
        <image src={done(60)} show={{ state: 'claimed' }} />
        <ButtonSecond
          name="btn_refresh"
          title={['更换', 'Swap']}
          width={156}
          show={{ state: 'open', random: 'random task' }}
        />
      </stack>
    </row>
  </Card>,
)
