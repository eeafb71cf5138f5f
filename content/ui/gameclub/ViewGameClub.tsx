import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemTask } from '../basic_component/ItemTask'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** The host's game club and its tasks. */
export const ViewGameClub = component(
  { width: 610, height: 700 },
  <Panel fill title="entrance_gameClub" tint="green" gap={10}>
    <TabList titles={['gameclub_tab_gift', 'gameclub_tab_task']} />
    <Body text="txt_game_club_guide_tips" align="center" height={64} />
    <stack grow={1}>
      <HostBelow hero="koala" thing="video-game" height={140} bottom={4} />
      <list name="list_task" of={ItemTask} fill gap={8} stretch selection="none" sample={3} />
    </stack>
    <Note name="txt_restar" text="txt_game_club_guide_tips_1" align="center" />
    <Foot>
      <ButtonMain name="btn_gameClub" title={['进入游戏圈', 'Visit the club']} width={300} />
    </Foot>
  </Panel>,
)
