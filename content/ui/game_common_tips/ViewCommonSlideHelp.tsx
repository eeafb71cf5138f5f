import { component } from '#views'
import { Card, Panel } from '../theme/Panel'
import { Title } from '../theme/texts'
import { ItemSildeHelpContent } from './ItemSildeHelpContent'

/** Help panel with a long rule text that scrolls. */
export const ViewCommonSlideHelp = component(
  { width: 600, height: 800, controllers: { show_tital: ['standard title', 'second title'] } },
  <Panel
    fill
    head={
      <Title
        text={['规则说明', 'Rules']}
        on={{ show_tital: { 'second title': { text: ['活动说明', 'About this event'] } } }}
      />
    }
  >
    <Card grow={1} padding={[16, 20, 22, 20]}>
      <ItemSildeHelpContent name="txt_content" grow={1} alignSelf="stretch" />
    </Card>
  </Panel>,
)
