import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonReduce } from '../basic_component/ButtonReduce'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { SliderCommon } from '../basic_component/SliderCommon'
import { Amount } from '../theme/Amount'
import { Contender } from '../theme/contenders'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

const Outcome = ({ text, name }: { text: 'win' | 'lose'; name: string }) => (
  <Card grow={1} gap={0} padding={[8, 8, 16, 8]} align="center" look={text === 'win' ? 'warm' : 'dull'}>
    <Note text={`match_guessing_text_support_${text}`} size={22} color={theme.colours.ink} />
    <Amount
      width={180}
      picture={icon('sports-medal', 40)}
      text={name}
      sample="180"
      size={28}
      color={theme.colours.ink}
    />
  </Card>
)

/** How many tickets to stake on a player. */
export const ViewMatchGuessSupport = component(
  { width: 580, height: 660 },
  <Panel fill title={['支持选手', 'Back this player']} gap={12}>
    <Contender width={400} alignSelf="center" />
    <ProgressCommon name="progress_hot" width={320} alignSelf="center" sample={{ title: '8.2K fans' }} />
    <row gap={12}>
      <Outcome text="win" name="txt_success" />
      <Outcome text="lose" name="txt_lose" />
    </row>
    <row justify="center" gap={8}>
      <ButtonReduce name="btn_reduce" />
      <SliderCommon name="sliderSupport" width={360} />
      <ButtonAdd name="btn_add" />
    </row>
    <Note name="txt_tip" text="match_guessing_text_support_tip" size={19} align="center" height={30} />
    <Foot>
      <ButtonCost name="btn_support" width={280} />
    </Foot>
  </Panel>,
)
