import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** One tip of the handbook. */
export const ItemGameAdvance = component(
  { width: 532, height: 132 },
  <Card fill row gap={16} padding={[12, 18, 18, 18]}>
    <loader name="loader_icon" width={84} height={84} sample={icon('sparkles', 84)} />
    <column grow={1} gap={2}>
      <Heading name="txt_title" sample="handbook_merge" height={36} />
      <Note
        name="txt_content"
        sample="handbook_merge_details"
        fit={undefined}
        valign={undefined}
        height={62}
      />
    </column>
  </Card>,
)
