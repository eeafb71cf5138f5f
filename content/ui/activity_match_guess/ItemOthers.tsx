import { component } from '#views'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemRole } from './ItemRole'

/** The players of one stage. Code makes it as high as they need. */
export const ItemOthers = component(
  { width: 608, height: 218 },
  <Card fill gap={4} padding={[10, 18, 22, 18]}>
    <Heading name="txt_title" sample="match_guessing_text_state1" size={26} align="center" height={40} />
    <list
      name="list_others"
      of={ItemRole}
      layout="grid"
      align="center"
      gap={[8, 2]}
      scroll={false}
      selection="none"
      grow={1}
      sample={4}
    />
  </Card>,
)
