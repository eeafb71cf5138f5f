import { icon } from '../../art/icons'
import { QualityFrame } from '../theme/cells'
import { oddsLine } from '../theme/odds'
import { allQualities } from '../theme/pages'

/** What a draw of rune stones gives: stones of a quality, or the dust that they are remade with. */
export const ItemExtractTxt = oddsLine(
  <stack width={50} height={50}>
    <QualityFrame quality="none" pages={allQualities} />
    <image
      center
      src={icon('rune-stone', 30)}
      margin={[0, 0, 4, 0]}
      on={{ quality: { none: { src: icon('rune-dust', 30) } } }}
    />
  </stack>,
)
