import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/** Tab with label or picture and a red point. Tabs stand side by side in a `TabBar`. */
export const TabCommon = button(
  {
    width: 140,
    height: 66,
    mode: 'radio',
    controllers: { lock: ['open', 'locked'] },
    sample: [
      { title: ['日常', 'Daily'], pages: { button: 'on' } },
      { title: ['成就', 'Achievements'], redpoint: { pages: { isShow: 'shown' } } },
      { title: ['圣物', 'Relics'], pages: { lock: 'locked' } },
    ],
  },
  <>
    <image fill src={face('blue')} show={{ button: 'on' }} />
    <row live left={9} right={9} top={0} bottom={8} gap={4} justify="center">
      <loader name="icon" width={44} height={44} />
      <Caption
        name="title"
        color={theme.colours.mist}
        stroke={[4, theme.colours.night]}
        on={{ button: { on: { color: theme.colours.white } } }}
      />
    </row>
    <image right={2} top={0} src={icon('locked', 30)} show={{ lock: 'locked' }} />
    <ViewTipRedPoint name="redpoint" right={-4} top={-8} />
  </>,
)
