import { component } from '#views'
import { TabCommon } from '../basic_component/TabCommon'
import { Panel, TabBar } from '../theme/Panel'
import { ItemServe } from './ItemServe'

/** All zones by tabs; a tap chooses one. */
export const ViewServeList = component(
  { width: 580, height: 640 },
  <Panel fill titleName="txt_title" title="servechoose_txt_title" gap={10}>
    <TabBar>
      <list
        name="list_type"
        of={TabCommon}
        layout="row"
        gap={0}
        grow={1}
        height={66}
        selection="single"
        sample={[
          { title: 'servechoose_txt_recent', pages: { button: 'on' } },
          { title: 'servechoose_txt_recommend' },
          { title: ['全部', 'All'] },
        ]}
      />
    </TabBar>
    <list
      name="list_all"
      of={ItemServe}
      grow={1}
      gap={12}
      padding={[10, 0, 0, 0]}
      selection="none"
      sample={3}
    />
  </Panel>,
)
