import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'
import { Caption } from '../theme/texts'

const faint = { alpha: 0.35, grayed: true }

/** A fashion, or the slot for one. */
export const ItemEquipment = component(
  {
    width: 108,
    height: 122,
    controllers: { state: ['owned', 'missing', 'empty', 'closed'], quality: qualities },
  },
  <>
    <stack center="x" top={0} width={96} height={96}>
      <image fill src={emptyCell()} show={{ state: ['empty', 'closed'] }} />
      <QualityFrame pages={qualities} show={{ state: ['owned', 'missing'] }} />
      <CellPicture
        name="loader_icon"
        sample={icon('top-hat')}
        on={{ state: { missing: { grayed: true }, empty: faint, closed: faint } }}
      />
      <loader name="loader_position" left={-6} top={-6} width={34} height={34} sample={icon('glasses')} />
      <CellCount name="txt_lv" sample="Lv:3" size={18} />
      <image center src={icon('locked', 40)} show={{ state: 'closed' }} />
    </stack>
    <Caption name="txt_name" sample="Mortarboard" size={18} left={-4} right={-4} bottom={0} height={26} />
    <ViewTipRedPoint name="redpoint" right={0} top={-6} />
  </>,
)
