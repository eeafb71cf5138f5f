import type { ListProps } from '#views'
import { ItemListConvert } from '../activity_common_convert/ItemListConvert'
import { ItemTask } from '../basic_component/ItemTask'
import { ItemGear } from '../game_activity/ItemGear'

// The lists that most events are made of. Each takes the room that its page has left.

const shelf = { selection: 'none', grow: 1, gap: 10 } as const

/** For `showGears`. */
export const GearShelf = (list: ListProps) => (
  <list
    name="list_gear"
    of={ItemGear}
    stretch
    padding={[8, 0, 0, 0]}
    sample={[{ pages: { state: 'free' } }, {}, {}]}
    {...shelf}
    {...list}
  />
)

/** For `showGoods`. */
export const GoodsShelf = (list: ListProps) => (
  <list name="list_goods" of={ItemListConvert} layout="grid" sample={5} {...shelf} {...list} />
)

/** For `showTasks`. */
export const TaskList = (list: ListProps) => (
  <list name="list_task" of={ItemTask} stretch sample={3} {...shelf} {...list} />
)
