import { eventPage, HubHost } from '../theme/events'
import { TaskList } from '../theme/shelves'
import { Caption } from '../theme/texts'
import { ItemChristmasSignUp } from './ItemChristmasSignUp'

export const ViewChristmas = eventPage(
  {
    face: { colour: '#1f8a5b', host: 'santa', picture: 'christmas-tree', motif: ['snowflake', 'bell'] },
    title: 'event_15402',
    line: ['圣诞礼物送到，任务奖励还能翻倍！', 'Presents for you, and task rewards you can double!'],
    lineName: 'txt_line',
  },
  <>
    <HubHost hero="penguin" thing="snowman" />
    <ItemChristmasSignUp name="item_sign_up" />
    <Caption text="activity_christmas_info_text2" height={40} />
    <TaskList name="list_tasks" />
  </>,
)
