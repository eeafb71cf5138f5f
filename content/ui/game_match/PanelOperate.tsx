import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonReduce } from '../basic_component/ButtonReduce'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

const withCard = { privilege: 'luxury card' }
const without = { privilege: 'no luxury card' }

/** How many rewards one battle is to pay: a choice for whoever holds the luxury card. */
export const PanelOperate = component(
  {
    width: 576,
    height: 92,
    controllers: { privilege: ['no luxury card', 'luxury card'], diamond_cost: ['free', 'costs diamonds'] },
    sample: [{}, { pages: { ...withCard, diamond_cost: 'costs diamonds' } }],
  },
  <Card fill>
    <row left={16} right={16} top={8} bottom={14} gap={10} show={without}>
      <image src={icon('crown', 52)} />
      <Note
        name="txt_card"
        sample={[
          '豪华月卡：每天可用钻石多领2份奖励，一局可领多份',
          'Luxury card: 2 more rewards a day for diamonds, several per battle if you like',
        ]}
        size={20}
        grow={1}
        height={60}
      />
      <ButtonSecond name="btn_card" title={['查看', 'View']} width={120} height={60} />
    </row>
    <row left={8} right={12} top={8} bottom={14} gap={4} show={withCard}>
      <ButtonHelp name="loader_info" />
      <Body
        name="txt_tips"
        sample="cooperation_today_reward_zero_times_tips"
        size={20}
        grow={1}
        height={56}
      />
      <row width={86} gap={2} show={{ diamond_cost: 'costs diamonds' }}>
        <image src={icon('gem-stone', 30)} />
        <Body name="txt_cost" sample="120" size={22} width={52} height={32} />
      </row>
      <ButtonReduce name="btn_down" />
      <Heading name="txt_multiple" sample="x2" align="center" width={52} height={40} />
      <ButtonAdd name="btn_up" />
    </row>
  </Card>,
)
