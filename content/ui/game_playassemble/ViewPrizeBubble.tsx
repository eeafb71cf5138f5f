import { component } from '#views'
import { bubble } from '../../art/frames'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'
import { Heading, Note } from '../theme/texts'

/** What a prize for wins is, above its cell. */
export const ViewPrizeBubble = component(
  {},
  <row padding={[16, 20, 22, 18]} gap={14}>
    <image fill src={bubble('light')} />
    <stack width={theme.cell.size} height={theme.cell.size}>
      <ItemSlot />
    </stack>
    <column width={190}>
      <Note name="txt_wins" sample="Wins: 12" height={28} />
      <Heading name="txt_name" sample={['黄金宝箱', 'Golden chest']} size={24} height={34} />
    </column>
  </row>,
)
