import { button } from '#views'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'
import { Note } from '../theme/texts'

/** The bag before or after the one that is shown. */
export const ButtonNextBag = button(
  { width: 150, height: 150, controllers: { quality: qualities } },
  <column align="center">
    <stack width={92} height={92}>
      <QualityFrame pages={qualities} />
      <CellPicture name="icon" sample={icon('penguin')} />
    </stack>
    <Note
      name="txt_name"
      sample={['专属礼包', 'Training pack']}
      size={20}
      align="center"
      width={150}
      height={28}
    />
    <Note name="txt_time" sample="11:59:59" size={20} align="center" width={150} height={26} />
    <ViewTipRedPoint name="redpoint" right={21} top={-8} />
  </column>,
)
