import { component } from '#views'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { guildBars } from '../theme/guild'
import { homeBars } from '../theme/home'
import { Backdrop } from '../theme/Page'
import { Title } from '../theme/texts'
import { PanelUnionFeastMain } from './PanelUnionFeastMain'
import { PanelUnionFeastTable } from './PanelUnionFeastTable'

/** The feast, over the guild's page. */
export const ViewUnionFeastMain = component(
  { ...theme.stage, controllers: { page: ['hall', 'table'] } },
  <column fill gap={4} padding={[homeBars.top, 16, guildBars.bottom + 4, 16]}>
    <Backdrop name="night" />
    <row gap={8} height={64} padding={[0, 0, 0, 6]}>
      <Title text={['公会宴会', 'Guild feast']} size={36} align={undefined} grow={1} />
      <ButtonHelp name="btn_info" />
      <ButtonClose name="btn_close" />
    </row>
    <stack grow={1}>
      <PanelUnionFeastMain name="panel_main" fill show={{ page: 'hall' }} />
      <PanelUnionFeastTable name="panel_table" fill show={{ page: 'table' }} />
    </stack>
  </column>,
)
