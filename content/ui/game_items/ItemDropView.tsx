import { button } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'
import { allQualities } from '../theme/pages'
import { Body } from '../theme/texts'

/** One share of a chest: money, or cards of one quality. A tap on cards unfolds their heroes. */
export const ItemDropView = button(
  {
    width: 104,
    height: 128,
    controllers: {
      quality: allQualities,
      kind: ['item', 'heroes'],
      show_preview: ['folded', 'heroes shown'],
    },
  },
  <column align="center" gap={2}>
    <stack width={92} height={92}>
      <QualityFrame pages={allQualities} />
      <CellPicture name="loader_icon" sample={icon('coin')} show={{ kind: 'item' }} />
      <image src={icon('white-question-mark', 58)} margin={[0, 0, 8, 0]} show={{ kind: 'heroes' }} />
      <image
        left={-5}
        right={-5}
        top={-5}
        bottom={-5}
        src={cellHighlight()}
        show={{ show_preview: 'heroes shown' }}
      />
    </stack>
    <Body name="txt_num" sample="600-900" size={22} align="center" width={104} height={32} />
  </column>,
)
