import { component } from '#views'
import { itemRankPage as Pager } from '../basic_component/itemRankPage'
import { TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'

/** A picture book of tips for the battle. */
export const ViewFightGuide = component(
  { width: 590, height: 860 },
  <Panel fill title={['战斗指南', 'Battle guide']} gap={12}>
    <TabList titles={['UI_describe_93', 'UI_describe_94', 'UI_describe_95']} />
    <loader name="loder_icon" alignSelf="center" width={520} height={400} />
    <stack height={120}>
      <Sentences name="txt_words" sample="fight_guide_page_5" size={24} valign="middle" most={120} />
    </stack>
    <Pager name="item_page" alignSelf="center" />
  </Panel>,
)
