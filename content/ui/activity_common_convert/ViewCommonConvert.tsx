import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { GoodsShelf } from '../theme/shelves'

/** The plain shop of an event. */
export const ViewCommonConvert = eventPage(
  {
    face: { colour: '#7a4fe0', picture: 'circus-tent', motif: ['dizzy', 'sparkles'] },
    titleSample: 'event_10042',
    line: 'merry_christmas_activity_text_info',
    lineName: 'text_info',
    time: 'text_time',
    help: true,
    head: (
      <Amount
        held
        width={220}
        icon="loader_cap_icon"
        picture={icon('dizzy', 36)}
        text="cap_text_num"
        sample="300"
      />
    ),
  },
  <>
    <GoodsShelf name="convert_list" />
    <Foot>
      <ButtonSecond name="btn_get" title={['去充值', 'Top up']} width={200} />
      <ButtonMain
        name="btn_confirm"
        title={['去战斗', 'To battle']}
        icon={icon('crossed-swords', 42)}
        width={300}
      />
    </Foot>
  </>,
)
