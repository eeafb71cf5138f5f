import { component } from '#views'
import { ItemIconInfo } from '../basic_component/ItemIconInfo'
import { Sheet } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** Explains a few things of the key's level. It grows with their number. */
export const ViewMythicPlusMainTip = component(
  { width: 548, height: 216 },
  <Sheet fill gap={8} close="btn_close">
    <Heading name="txt_title" sample={['5级任务', 'Level 5 tasks']} align="center" height={44} />
    <list name="list_tip" of={ItemIconInfo} scroll={false} selection="none" grow={1} sample={1} />
  </Sheet>,
)
