import { component } from '#views'
import { icon } from '../../art/icons'
import { Contender } from '../theme/contenders'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

export const ItemChampion = component(
  { width: 608, height: 214 },
  <Card row fill look="warm" justify="around" padding={[12, 24, 22, 24]}>
    <column align="center">
      <image src={icon('trophy', 120)} />
      <Heading text={['冠军', 'Champion']} size={32} />
    </column>
    <Contender width={260} />
  </Card>,
)
