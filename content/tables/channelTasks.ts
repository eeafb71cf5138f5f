import { ChannelTask, CLUB_TASKS, HOME_PAGE_TASK } from '../../src/modules/channel_extras/channelTasks'
import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { gold } from '../prizes'
import { item } from '../rows'
import { type TaskRule, tasks } from '../tasks'

const diamonds = (count: number) => [item(ItemId.diamond, count)]
const reported = { counts: 'client', finishCount: 1 } as const

/** WeChat and Alipay each have their own show types. */
const clubTasks = Object.values(CLUB_TASKS).flatMap(({ exclusive, daily, general }): TaskRule[] => [
  {
    id: 810100 + exclusive,
    showType: exclusive,
    ...reported,
    info2: 'gameclub_task_join',
    prize: diamonds(30),
  },
  {
    id: 810100 + daily,
    showType: daily,
    ...reported,
    renews: 'daily',
    info2: 'gameclub_task_visit',
    prize: [gold(100)],
  },
  {
    id: 810100 + general,
    showType: general,
    counts: { deed: 'won' },
    finishCount: 10,
    info2: 'gameclub_task_win',
    prize: diamonds(20),
  },
])

export const [channelTasks, channelPrizes] = tasks([
  { id: 810001, showType: ChannelTask.desktop, ...reported, prize: diamonds(50) },
  { id: 810002, showType: ChannelTask.rating, ...reported, prize: diamonds(50) },
  {
    id: 810003,
    clientType: HOME_PAGE_TASK,
    counts: { deed: 'pinnedGame' },
    finishCount: 1,
    prize: diamonds(50),
  },
  ...clubTasks,
])
