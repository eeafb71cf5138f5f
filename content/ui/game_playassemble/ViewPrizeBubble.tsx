import { component } from '#views'
import { theme } from '../../theme'
import { Bubble } from '../theme/Bubble'
import { ItemSlot } from '../theme/cells'
import { Heading, Note } from '../theme/texts'

/** What a prize for wins is, above its cell. */
export const ViewPrizeBubble = component(
  {},
  <Bubble>
    <row gap={14}>
      <stack width={theme.cell.size} height={theme.cell.size}>
        <ItemSlot />
      </stack>
      <column width={190}>
        <Note name="txt_wins" sample="Wins: 12" height={28} />
        <Heading name="txt_name" sample={['黄金宝箱', 'Golden chest']} size={24} height={34} />
      </column>
    </row>
  </Bubble>,
)
