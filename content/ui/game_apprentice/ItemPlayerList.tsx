import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** A master or an apprentice: who they are, when they play, and what they say. */
export const ItemPlayerList = component(
  {
    width: 560,
    height: 156,
    controllers: { btn_state: ['button', 'words'] },
    sample: [{}, { pages: { btn_state: 'words' } }],
  },
  <Card fill gap={4} padding={[14, 14, 16, 18]}>
    <row gap={14}>
      <ItemHead name="item_head" />
      <column grow={1} gap={4}>
        <row live gap={6} height={36}>
          <Body name="txt_name" sample="小火龙勇士" size={25} />
          <ItemGender name="item_gender" />
        </row>
        <row live gap={6} height={34}>
          <ItemLv name="itemLv" />
          <image src={icon('trophy', 28)} />
          <Body name="txt_score" sample="2400" size={21} />
          <Note name="txt_time" sample="apprentice_active_time_2" size={19} />
        </row>
      </column>
      <stack width={140}>
        <ButtonMain
          name="btn_apply"
          width={140}
          height={68}
          sample={{ title: 'apprentice_apply_1' }}
          show={{ btn_state: 'button' }}
        />
        <Note
          name="txt_state"
          sample="apprentice_not_sent"
          align="center"
          width={140}
          height={68}
          show={{ btn_state: 'words' }}
        />
      </stack>
    </row>
    <Note name="txt_message" sample="apprentice_says_1" size={20} height={36} />
  </Card>,
)
