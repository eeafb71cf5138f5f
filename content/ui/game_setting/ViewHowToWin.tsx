import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card, Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

const WAYS = [
  ['guide', 'open-book', 'how_to_win_text1'],
  ['recommend', 'puzzle-piece', 'how_to_win_text2'],
  ['assist_battle', 'light-bulb', 'how_to_win_text3'],
  ['get_card', 'flexed-biceps', 'how_to_win_text4'],
] as const

/** Four ways to get better, each with a button that leads there. */
export const ViewHowToWin = component(
  { width: 590, height: 720 },
  <Panel fill title="setting_menu_fightGuide" gap={12}>
    {WAYS.map(([name, drawing, text]) => (
      <Card row grow={1} padding={[6, 14, 12, 14]}>
        <image src={icon(drawing, 76)} />
        <Body name={`txt_${name}_content`} text={text} size={22} width={280} height={104} />
        <ButtonSecond name={`btn_${name}`} title="common_tips_goto" width={130} />
      </Card>
    ))}
  </Panel>,
)
