import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList, TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { GearShelf, TaskList } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** For who is back after a long time: gifts by the day, a box, prizes for friends, and tasks. */
export const ViewRegression = eventPage(
  {
    face: {
      colour: '#e07b39',
      host: 'hen',
      picture: 'house-with-garden',
      motif: ['sparkling-heart', 'sunflower'],
    },
    title: 'event_51007',
    line: 'comeback_welcome',
    lineName: 'txt_away',
    time: false,
    head: <TimeLeft name="txt_left" width={320} sample={['剩余时间：6天23小时', 'Time left: 6d 23h']} />,
    alone: true,
    controllers: { tab: ['signIn', 'vip', 'gift', 'task'] },
  },
  <>
    <TabList titles={['comeback_tab_signIn', 'comeback_tab_vip', 'comeback_tab_gift', 'comeback_tab_task']} />
    <stack grow={1}>
      <DayGiftList fill show={{ tab: 'signIn' }} />
      <column fill gap={20} show={{ tab: 'vip' }}>
        <image src={icon('wrapped-gift', 240)} alignSelf="center" margin={[30, 0, 0, 0]} />
        <Caption name="txt_once" text={['只为归来的你，限购一次', 'Just for you, and only once']} size={30} />
        <GearShelf />
      </column>
      <column fill gap={12} show={{ tab: 'gift' }}>
        <Caption
          name="txt_invite"
          text={[
            '活动期间邀请新玩家。有人在结束前首次达到\n以下奖杯数时，奖励会发到你的邮箱。',
            'Invite new players now. When the first of them reaches these\ntrophies before the event ends, your reward comes by mail.',
          ]}
          size={24}
          height={80}
        />
        <DayGiftList name="list_share" />
        <Foot margin={[0, 0, 30, 0]}>
          <ButtonMain name="btn_invite" title={['邀请好友', 'Invite a friend']} width={320} />
        </Foot>
      </column>
      <HostBelow hero="owl" thing="scroll" bottom={12} show={{ tab: 'task' }} />
      <TaskList fill show={{ tab: 'task' }} />
    </stack>
  </>,
)
