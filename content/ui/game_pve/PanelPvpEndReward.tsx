import { component } from '#views'
import { ItemEndReward } from '../basic_component/ItemEndReward'
import { fadeIn } from '../theme/motion'
import { Sheet } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemPvpEndReward } from './ItemPvpEndReward'

const pages = ['reward grid', 'daily limit reached'] as const

/** What a win brought, and where it came from. */
export const PanelPvpEndReward = component(
  {
    width: 600,
    height: 332,
    controllers: { special: pages },
    transitions: {
      show: [{ property: 'move', ms: 320, from: [0, 240], to: [0, 0], ease: 'cubicOut' }, ...fadeIn()],
    },
    sample: pages.map(special => ({ pages: { special } })),
  },
  <Sheet fill padding={[12, 20, 16, 20]} gap={0}>
    <Heading text={['战斗奖励', 'Battle rewards']} align="center" height={38} />
    <stack height={149}>
      <list
        name="list_reward"
        of={ItemEndReward}
        layout="row"
        align="center"
        gap={0}
        scroll="horizontal"
        selection="none"
        padding={[12, 0, 0, 0]}
        fill
        sample={5}
        show={{ special: pages[0] }}
      />
      <Body
        name="txt_max"
        sample="match_view_max_times_result_tips"
        align="center"
        width={500}
        height={110}
        show={{ special: pages[1] }}
      />
    </stack>
    <list
      name="list_details"
      of={ItemPvpEndReward}
      gap={2}
      selection="none"
      grow={1}
      sample={[
        { pages: { reward_num: '2 rewards' } },
        { pages: { type: 'win streak', reward_num: '1 reward' } },
      ]}
    />
  </Sheet>,
)
