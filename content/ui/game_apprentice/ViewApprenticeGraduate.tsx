import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { theme } from '../../theme'
import { Host } from '../theme/Host'
import { Card } from '../theme/Panel'
import { Body, Title } from '../theme/texts'
import { ItemRoleLoader } from './ItemRoleLoader'

/** A master's well-earned rest. */
export const ViewApprenticeGraduate = component(
  { width: 608, height: 830 },
  <column fill justify="center" align="center" gap={20}>
    <stack height={300}>
      <image center src={rays(theme.tints.gold[0], 420)} />
      <Host hero="sage" thing="teacup-without-handle" height={230} />
    </stack>
    <Title text={['桃李满天下', 'A mentor to many']} />
    <Card look="warm" align="center" width={480} padding={[20, 16, 26, 16]}>
      <ItemRoleLoader name="item_playerInfo" />
      <Body name="txt_rest_info" sample="apprentice_graduate_max" align="center" width={440} height={40} />
    </Card>
  </column>,
)
