import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A boss that the hunters will meet. */
export const ItemHuntingMonster = component(
  { width: 540, height: 140 },
  <Card row fill padding={[10, 16, 16, 14]}>
    <loader name="loader_icon" width={96} height={96} sample={icon('ogre', 96)} />
    <column live grow={1} justify="center">
      <Heading name="txt_name" sample="boss_name_304" height={38} />
      <Note name="txt_info" sample="boss_info_304" size={20} fit="height" most={72} />
    </column>
  </Card>,
)
