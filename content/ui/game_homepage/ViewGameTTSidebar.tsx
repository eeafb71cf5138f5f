import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemTTSidebarAward } from './ItemTTSidebarAward'

/** Reward for entering the game from the host's side bar. */
export const ViewGameTTSidebar = component(
  {
    width: 580,
    height: 560,
    controllers: { receive: ['to do', 'can be claimed', 'claimed'] },
    sample: [{}, { pages: { receive: 'can be claimed' } }],
  },
  <Panel fill titleName="txt_title" title={['侧边栏奖励', 'Sidebar reward']}>
    <image src={icon('mobile-phone-with-arrow', 110)} alignSelf="center" />
    <Body
      name="txt_info"
      text={['从侧边栏进入游戏即可领取', 'Enter from the sidebar to claim']}
      on={{
        receive: {
          'can be claimed': { text: ['奖励可以领取了', 'Your reward is ready'] },
          claimed: { text: ['奖励已领取', "You've claimed this reward"] },
        },
      }}
      align="center"
      grow={1}
    />
    <list
      name="list_award"
      of={ItemTTSidebarAward}
      layout="row"
      align="center"
      gap={12}
      selection="none"
      height={96}
      sample={2}
    />
    <Foot>
      <ButtonMain
        name="btn_link"
        title={['前往', 'Go']}
        width={260}
        on={{
          receive: { 'can be claimed': { text: ['领取', 'Claim'] }, claimed: { text: ['知道了', 'OK'] } },
        }}
      />
    </Foot>
  </Panel>,
)
