import { component } from '#views'
import { card } from '../../art/frames'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

/** The stage that is shown, how it stands, and the present of the day. */
export const ItemMatchGuessPanelStage = component(
  {
    width: 608,
    height: 140,
    controllers: { reward_state: ['open', 'finished', 'taken'], group: ['one', 'several'] },
  },
  <Card row fill padding={[8, 16, 18, 20]} looks={{ reward_state: { finished: { src: card('gold') } } }}>
    <column grow={1}>
      <Heading name="txt_name" sample="match_guessing_text_state1" size={26} height={44} width={270} />
      <Body
        name="txt_time"
        sample={['竞猜剩余：1天2小时', 'Guessing closes in 1d 2h']}
        size={21}
        height={32}
      />
      <Note name="txt_refresh" text="match_guessing_text_refresh_time" size={19} height={28} />
    </column>
    <ButtonDropDown name="combobox" right={128} top={8} width={170} height={54} show={{ group: 'several' }} />
    <ItemRewardCell name="click" />
  </Card>,
)
