import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { itemGodOfWealth as God } from './itemGodOfWealth'

/** The three gods of wealth. */
export const ViewActivityBeless = eventPage(
  {
    face: { colour: '#e0392f', host: 'monk', picture: 'red-paper-lantern', motif: ['red-envelope', 'coin'] },
    title: 'event_10122',
    line: 'benediction_word_tips_2',
    lineName: 'txt_source',
    lineForMoney: true,
    help: true,
    purse: (
      <Amount
        held
        width={220}
        icon="loader_prop_icon"
        picture={icon('blessing-token', 36)}
        text="txt_prop_num"
        sample="3"
      />
    ),
  },
  <column grow={1} justify="around" align="center">
    <row gap={4}>
      <God name="item_god_1" />
      <God name="item_god_2" />
      <God name="item_god_3" />
    </row>
    <column align="center">
      <Title name="txt_tips" text="benediction_word_tips" size={34} width={600} height={50} />
      <Caption
        text={[
          '每次10钻石，三位财神分别返还5、10、30倍',
          '10 diamonds each: one god gives ×5, one ×10, one ×30',
        ]}
        size={24}
        width={600}
        height={36}
      />
    </column>
    <row live justify="center" width={600} height={44} gap={12}>
      <Caption text={['累计获得', 'Won so far']} size={24} />
      <Amount held picture={icon('gem-stone', 36)} text="txt_award_num" sample="450" />
    </row>
    <column align="center" gap={6}>
      <Foot>
        <ButtonMain name="btn_recharge" forMoney title={['去充值', 'Top up']} width={300} />
      </Foot>
      <Caption
        name="txt_get_num"
        forMoney
        sample={['今日还可获得祈福令：3', 'Tokens left to earn today: 3']}
        size={22}
        width={600}
        height={32}
      />
    </column>
  </column>,
)
