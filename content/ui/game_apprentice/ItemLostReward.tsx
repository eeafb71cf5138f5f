import { component } from '#views'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** What a master gets for a step that a lost apprentice has reached. */
export const ItemLostReward = component(
  { width: 520, height: 124 },
  <Card fill row padding={[10, 16, 16, 20]}>
    <Heading name="txt_title" sample="apprentice_score" size={24} grow={1} height={44} />
    <DropList width={200} />
  </Card>,
)
