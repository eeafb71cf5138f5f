import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { TabCommon } from '../basic_component/TabCommon'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Card, TabBar } from '../theme/Panel'
import { GearShelf, TaskList } from '../theme/shelves'
import { Body, Caption, Heading } from '../theme/texts'
import { ViewLiveTvClub } from './ViewLiveTvClub'

export const ViewLiveTvActivity = eventPage(
  {
    face: { colour: '#d93d6b', host: 'mech', picture: 'movie-camera', motif: ['microphone', 'red-heart'] },
    title: ['直播间', 'Live TV'],
    line: ['开播做任务，直播币换好礼', 'Stream, earn coins, take your pick'],
    time: false,
    help: true,
    alone: true,
    controllers: { page: ['tasks', 'packs', 'gift', 'club'] },
    purse: (
      <Amount
        held
        width={220}
        icon="loader_coin"
        picture={icon('live-coin', 36)}
        text="txt_coin"
        sample="120"
      />
    ),
    head: <ButtonMain name="btn_display" title={['开播', 'Go live']} width={220} height={66} />,
  },
  <>
    <TabBar height={152}>
      <list
        name="list_tab"
        of={TabCommon}
        layout="grid"
        align="center"
        gap={[2, 6]}
        scroll={false}
        grow={1}
        height={136}
        sample={8}
      />
    </TabBar>
    <Caption name="txt_time" sample="live_tv_higher_locked" size={20} height={26} />
    <stack grow={1}>
      <HostBelow hero="unicorn" thing="microphone" bottom={24} show={{ page: ['tasks', 'packs', 'gift'] }} />
      <TaskList fill show={{ page: 'tasks' }} />
      <GearShelf fill show={{ page: 'packs' }} />
      <ViewLiveTvClub name="view_club" fill />
      <Card
        name="card_gift"
        left={0}
        right={0}
        top={0}
        align="center"
        padding={[24, 24, 36, 24]}
        gap={16}
        show={{ page: 'gift' }}
      >
        <image src={icon('wrapped-gift', 140)} />
        <Heading name="txt_info1" sample="live_tv_text8" size={34} align="center" width={540} height={48} />
        <Body
          name="txt_info2"
          sample="live_tv_gift_goal"
          align="center"
          fit="height"
          most={64}
          width={540}
          height={64}
        />
        <DropList name="list_prize" width={540} align="center" />
        <ButtonMain name="btn_receive" title={['领取', 'Claim']} width={280} />
      </Card>
    </stack>
  </>,
)
