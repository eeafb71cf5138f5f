import { component } from '#views'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Quiet } from '../theme/texts'
import { ItemClosetChoose } from './ItemClosetChoose'
import { ItemClosetStage } from './ItemClosetStage'
import { ItemClosetSuit } from './ItemClosetSuit'

/** All fashions of the game, to try on. */
export const ViewRoleClosetPreview = component(
  { width: 640, height: 1136, controllers: { page: ['suits', 'singles'], null: ['looks', 'none'] } },
  <Page title={['时装图鉴', 'All looks']} backdrop="castle" gap={8}>
    <ItemClosetStage name="item_stage" />
    <TabList titles={['closet_tab_suits', 'closet_tab_singles']} />
    <stack height={68}>
      <ProgressCommon name="progress" width={400} show={{ page: 'suits' }} sample={{ title: '2/6' }} />
      <list
        name="list_choose"
        of={ItemClosetChoose}
        layout="row"
        gap={5}
        scroll={false}
        fill
        sample={7}
        show={{ page: 'singles' }}
      />
    </stack>
    <stack grow={1}>
      <HostBelow hero="weaver" thing="thread" height={160} bottom={0} />
      <list name="list_suit" of={ItemClosetSuit} layout="grid" gap={10} fill sample={3} />
      <Quiet name="txt_null" text="fashion_show_txt_null" size={26} show={{ null: 'none' }} />
    </stack>
  </Page>,
)
