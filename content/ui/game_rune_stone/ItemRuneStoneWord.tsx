import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** One thing that stones give. */
export const ItemRuneStoneWord = component(
  { width: 532, height: 136 },
  <Card row fill padding={[8, 14, 14, 14]} gap={10}>
    <loader name="loader_icon" width={56} height={56} sample={icon('fire')} />
    <column live grow={1} justify="center">
      <Heading name="txt_name" sample="Trainer attack" size={22} height={32} />
      <Body
        name="txt_info"
        sample="+1% ~ +6%"
        size={20}
        color={theme.tints.green[2]}
        valign={undefined}
        height={78}
        fit="height"
        most={78}
      />
    </column>
  </Card>,
)
