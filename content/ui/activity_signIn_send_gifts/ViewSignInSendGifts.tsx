import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonMakeUp } from '../game_activity/ButtonMakeUp'
import { eventPage } from '../theme/events'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemSignInLastGift } from './ItemSignInLastGift'
import { ItemSignInSendGifts } from './ItemSignInSendGifts'

/** A prize for each day, on a free track and on one that is bought. */
export const ViewSignInSendGifts = eventPage(
  {
    face: {
      colour: '#7a52d9',
      host: 'professor',
      picture: 'fountain-pen',
      motif: ['wrapped-gift', 'glowing-star'],
    },
    title: 'event_51010',
    line: 'SigInSendGift_5',
    lineName: 'txt_line',
    help: true,
    alone: true,
    controllers: { signInState: ['open', 'signed'] },
  },
  <>
    <TabList titles={['sign_in_gifts_free', 'sign_in_gifts_premium']} />
    <Caption name="txt_period" sample={['12月21日 - 12月27日', '21 Dec - 27 Dec']} height={50} />
    <list
      name="list_day"
      of={ItemSignInSendGifts}
      layout="grid"
      align="center"
      gap={12}
      padding={[6, 0, 0, 0]}
      selection="none"
      height={312}
      sample={6}
    />
    <ItemSignInLastGift name="item_last" alignSelf="center" />
    <column grow={1} />
    <ButtonSecond
      name="btn_unlock"
      title={['解锁尊享签到', 'Unlock premium']}
      width={280}
      alignSelf="center"
    />
    <Foot live margin={[0, 0, 24, 0]}>
      <ButtonMakeUp name="btn_retroactive" width={280} />
      <ButtonMain
        name="btn_sign"
        title="sign_in_today"
        width={280}
        on={{ signInState: { signed: { grayed: true } } }}
      />
    </Foot>
  </>,
)
