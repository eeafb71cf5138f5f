import { component } from '#views'
import { panel } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Title } from '../theme/texts'

/** Which team fights the next round. */
export const ViewGameBattleSelectBattleArray = component(
  { width: 440, height: 520 },
  <column padding={[0, 28, 30, 28]} gap={16}>
    <image fill src={panel('purple')} />
    <Title text={['选择阵容', 'Choose a team']} width={380} height={theme.panel.head} />
    {[1, 2, 3].map(team => (
      <ButtonMain name={`btn_${team}`} title={[`阵容${team}`, `Team ${team}`]} />
    ))}
    <ButtonSecond name="btn_giveup" title={['认输', 'Give up']} />
  </column>,
)
