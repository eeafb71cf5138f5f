import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { theme } from '../../theme'
import { CellCount, ItemSlot } from '../theme/cells'
import { Note } from '../theme/texts'

/** Item cell with name and count. */
export const ItemNameCell = component(
  {
    width: 116,
    height: 124,
    controllers: { select: ['not chosen', 'chosen'] },
    sample: [{}, { pages: { select: 'chosen' } }],
  },
  <column align="center" gap={4}>
    <stack width={theme.cell.size} height={theme.cell.size}>
      <ItemSlot />
      <CellCount />
      <image fill src={cellHighlight()} show={{ select: 'chosen' }} />
    </stack>
    <Note
      name="txt_name"
      sample={['钻石', 'Gems']}
      size={20}
      align="center"
      alignSelf="stretch"
      height={28}
    />
  </column>,
)
