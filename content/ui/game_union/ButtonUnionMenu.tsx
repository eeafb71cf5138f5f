import { button } from '#views'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A tile of the guild's menu. */
export const ButtonUnionMenu = button(
  { width: 168, height: 156, press: 0.95 },
  <Card fill align="center" gap={2} padding={[14, 6, 16, 6]}>
    <loader name="icon" width={80} height={80} />
    <Body name="title" size={22} align="center" width={152} height={40} />
  </Card>,
)
