import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemTask } from '../basic_component/ItemTask'
import { Note } from '../theme/texts'

/** A day's task; until its day has come it says when it opens. */
export const ItemHeroRoadTask = component(
  { width: 608, height: 168, controllers: { lock: ['open', 'locked'], special_tab: ['usual', 'special'] } },
  <>
    <ItemTask name="item_task" fill />
    <image left={-4} top={-10} src={icon('glowing-star', 34)} show={{ special_tab: 'special' }} />
    <Note
      name="txt_str"
      sample="txt_open_last_task"
      align="right"
      right={170}
      top={88}
      width={220}
      height={30}
      show={{ lock: 'locked' }}
    />
  </>,
)
