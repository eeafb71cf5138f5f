import { ButtonPrice } from '../basic_component/ButtonPrice'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemAward } from './ItemAward'

/** Prizes of which each purchase wins one. */
export const ViewSongOfSun = eventPage(
  {
    face: { colour: '#f2742c', host: 'sun', picture: 'sunflower', motif: ['musical-notes', 'sunflower'] },
    title: 'event_10080',
    line: ['八份礼物，绝不重复！', 'Eight gifts, never the same one twice!'],
    lineName: 'txt_info',
    help: true,
    controllers: { allow_charge: ['buying closed', 'buying open'] },
  },
  <column grow={1} justify="center" gap={28}>
    <Caption name="txt_state" sample="seven_day_prizes" size={28} width={600} height={40} />
    <list
      name="list_awards"
      of={ItemAward}
      layout="grid"
      align="center"
      gap={12}
      scroll={false}
      selection="none"
      height={332}
      sample={8}
    />
    <Foot>
      <ButtonPrice
        name="btn_buy"
        forMoney
        width={320}
        sample={{ title: '¥6' }}
        on={{ allow_charge: { 'buying closed': { grayed: true } } }}
      />
    </Foot>
  </column>,
)
