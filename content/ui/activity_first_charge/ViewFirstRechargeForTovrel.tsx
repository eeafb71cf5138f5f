import { done } from '../../art/marks'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { ItemLargePrize } from './ItemLargePrize'

/** One pack, with its three prizes shown large. */
export const ViewFirstRechargeForTovrel = eventPage(
  {
    face: { colour: '#4456d6', host: 'moon', picture: 'comet', motif: ['star', 'crescent-moon'] },
    title: 'event_10041',
    line: ['每天可买一份！', 'One pack a day!'],
    lineName: 'txt_info',
    head: <TimeLeft name="txt_day_time" picture="sunrise" width={280} show={{ clock: 'runs' }} />,
    controllers: { bought: ['no', 'yes'], clock: ['runs', 'none'] },
  },
  <column grow={1} justify="center" gap={48}>
    <list
      name="list_reward"
      of={ItemLargePrize}
      layout="row"
      align="center"
      gap={12}
      scroll={false}
      selection="none"
      height={270}
      sample={3}
    />
    <stack>
      <ButtonPrice name="btn_buy" forMoney width={340} sample={{ title: '¥6' }} show={{ bought: 'no' }} />
      <image name="img_bought" src={done(76)} show={{ bought: 'yes' }} />
    </stack>
  </column>,
)
