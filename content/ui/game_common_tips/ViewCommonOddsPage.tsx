import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemOddsTxt } from './ItemOddsTxt'

/** Odds of a draw activity, one line for each quality. */
export const ViewCommonOddsPage = component(
  { width: 580, height: 660, controllers: { type: ['odds'] } },
  <Panel fill title="luck_raffle_text_help_info">
    <list
      name="item_list"
      of={ItemOddsTxt}
      gap={8}
      align="center"
      grow={1}
      sample={[
        { pages: { quality: 'red' }, txt_info: ['红色品质', 'Red quality'], txt_rate: '0.5%' },
        { pages: { quality: 'orange' }, txt_info: ['橙色品质', 'Orange quality'], txt_rate: '2.5%' },
        { pages: { quality: 'purple' }, txt_info: ['紫色品质', 'Purple quality'], txt_rate: '12%' },
        { pages: { quality: 'blue' }, txt_info: ['蓝色品质', 'Blue quality'], txt_rate: '85%' },
      ]}
    />
  </Panel>,
)
