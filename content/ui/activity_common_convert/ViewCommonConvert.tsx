import { EventType } from '../../../src/modules/activitys/EventType'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Amount } from '../theme/Amount'
import { eventPage, facesBy } from '../theme/events'
import { Foot } from '../theme/Page'
import { GoodsShelf } from '../theme/shelves'

/** The plain shop of an event. Each market has a face of its own. */
export const ViewCommonConvert = eventPage(
  {
    ...facesBy('market', {
      [EventType.starMarket]: {
        colour: '#7a4fe0',
        host: 'joker',
        picture: 'circus-tent',
        motif: ['dizzy', 'sparkles'],
      },
      [EventType.shellMarket]: {
        colour: '#1f8fc4',
        host: 'captain',
        picture: 'oyster',
        motif: ['coral', 'bubbles'],
      },
      [EventType.harvestMarket]: {
        colour: '#e39a26',
        host: 'prankster',
        picture: 'basket',
        motif: ['tangerine', 'maple-leaf'],
      },
    }),
    titleSample: 'event_10042',
    line: 'merry_christmas_activity_text_info',
    lineName: 'text_info',
    time: 'text_time',
    help: true,
    purse: (
      <Amount
        held
        width={220}
        icon="loader_cap_icon"
        picture={icon('star-sand', 36)}
        text="cap_text_num"
        sample="300"
      />
    ),
  },
  <>
    <GoodsShelf name="convert_list" />
    <Foot>
      <ButtonSecond name="btn_get" forMoney title={['买钻石', 'Buy diamonds']} width={250} />
      <ButtonMain
        name="btn_confirm"
        title={['去战斗', 'To battle']}
        icon={icon('crossed-swords', 42)}
        width={300}
      />
    </Foot>
  </>,
)
