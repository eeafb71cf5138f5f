import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemTask } from '../basic_component/ItemTask'
import { itemRankPage as Pager } from '../basic_component/itemRankPage'
import { Panel } from '../theme/Panel'
import { Heading, Sentences } from '../theme/texts'

/** Advice for whoever gets no further, page by page, each with a prize for following it. */
export const ViewGameStuck = component(
  { width: 590, height: 680 },
  <Panel fill title="setting_menu_game_stuck" gap={12}>
    <loader name="loader_icon" alignSelf="center" width={130} height={130} sample={icon('sparkles', 84)} />
    <Heading name="txt_title" sample="stuck_title_1" size={32} align="center" height={46} />
    <stack height={120}>
      <Sentences name="txt_content" sample="stuck_content_1" size={24} valign="middle" most={120} />
    </stack>
    <ItemTask name="item_task" alignSelf="center" />
    <Pager name="item_page" alignSelf="center" />
  </Panel>,
)
