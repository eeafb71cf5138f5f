import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { Amount } from '../theme/Amount'
import { Title } from '../theme/texts'
import { TAB } from './sizes'

/** The ring of prizes, with the button that draws in its middle. */
export const ViewActivityWinterLottery = component(
  { ...TAB, controllers: { show_reset: ['hidden', 'shown'] } },
  <column fill justify="center" align="center" gap={6}>
    <stack width={608} height={564}>
      <image fill src={groove()} />
      <ItemContainer name="draw_plant" width={580} height={540} />
      <column center live align="center" justify="center" gap={12} width={320} height={310}>
        <Title name="txt_round" sample={['第1/2轮', 'Round 1/2']} size={34} width={300} height={50} />
        <Amount
          held
          width={180}
          icon="loader_icon"
          picture={icon('snow-ticket', 36)}
          text="txt_tickets"
          sample="30"
        />
        <ButtonDrawCost name="btn_play" width={260} />
        <ButtonSecond
          name="btn_reset"
          title={['下一轮', 'Next round']}
          width={260}
          show={{ show_reset: 'shown' }}
        />
      </column>
    </stack>
    <CheckBoxMiddle
      name="checkbox_skip"
      title="activity_battle_pass_word_skip"
      width={250}
      pages={{ ground: 'dark' }}
    />
  </column>,
)
