import { component } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'

/** Help panel with a rule text. */
export const ViewCommonHelp = component(
  {
    width: 600,
    height: 650,
    controllers: { type: ['standard', 'second look'] },
  },
  <Panel fill title={['规则说明', 'Rules']}>
    <Card grow={1} padding={[16, 20, 22, 20]} looks={{ type: { 'second look': { src: card('lit') } } }}>
      <richtext
        name="txt_content"
        grow={1}
        size={26}
        color={theme.colours.ink}
        lineGap={8}
        sample="union_day_goodgift_help"
      />
    </Card>
    <Foot>
      <ButtonMain name="btn_i_know" title={['知道了', 'Got it']} width={260} />
    </Foot>
  </Panel>,
)
