import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage } from '../theme/events'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'

/** Three tiers, each with rewards for three days. */
export const ViewUserNewFirstCharge = eventPage(
  {
    face: { colour: '#12a594', host: 'princess', picture: 'ribbon', motif: ['gem-stone', 'wrapped-gift'] },
    title: 'event_51002',
    line: ['每一档都分三天领好礼！', 'Each tier brings three days of gifts!'],
    time: false,
    alone: true,
  },
  <>
    <TabList titles={['¥6', '¥30', '¥68']} />
    <DayGiftList />
    <Foot live margin={[0, 0, 70, 0]}>
      <ButtonPrice
        name="btn_one_key"
        forMoney
        width={300}
        sample={{ title: ['三档全买 ¥88', 'All tiers ¥88'] }}
      />
      <ButtonPrice name="btn_buy" forMoney width={260} sample={{ title: '¥6' }} />
    </Foot>
  </>,
)
