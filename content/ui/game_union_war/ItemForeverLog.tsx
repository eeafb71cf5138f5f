import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A match of the league, as the log tells it. */
export const ItemForeverLog = component(
  { width: 540, height: 92 },
  <Card row fill padding={[6, 16, 12, 16]}>
    <image src={icon('crossed-swords', 42)} />
    <Body
      name="txt_info"
      sample={'Ann played [Night Watch] Ben\nGuild points +25'}
      size={22}
      grow={1}
      height={64}
    />
  </Card>,
)
