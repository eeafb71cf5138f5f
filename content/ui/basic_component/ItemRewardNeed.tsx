import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { itemKinds } from '../theme/pages'
import { Lacking } from '../theme/texts'
import { ItemExpression } from './ItemExpression'

/** One reward or cost as a picture; the count has a normal and a red text. */
export const ItemRewardNeed = component(
  { width: theme.cell.size, height: theme.cell.size, controllers: { type: itemKinds } },
  <>
    <QualityFrame />
    <CellPicture name="loader_icon" sample={icon('scroll')} />
    <ItemExpression name="item_expression" left={8} right={8} top={6} bottom={12} show={{ type: 'emote' }} />
    <CellCount name="txt_num_enough" />
    <Lacking
      name="txt_num_lack"
      size={theme.text.small}
      align="right"
      left={4}
      right={7}
      bottom={6}
      height={26}
    />
  </>,
)
