import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'
import { Count } from '../theme/texts'

/** The text of the level, by the qualities that show it. */
const LEVELS = { white: ['none', 'white'], blue: ['blue'], purple: ['purple'], orange: ['orange', 'red'] }

/** One hero of the deck in a result panel. */
export const ItemPvpEndDiceInfo = component(
  {
    width: 80,
    height: 80,
    controllers: { quality: qualities, show_equipment: ['no equipment', 'equipment level shown'] },
    sample: [
      { pages: { quality: 'blue' } },
      { pages: { quality: 'orange', show_equipment: 'equipment level shown' } },
    ],
  },
  <>
    <QualityFrame pages={qualities} />
    <CellPicture name="loader_icon" sample={icon('ninja', 70)} />
    {Object.entries(LEVELS).map(([name, quality]) => (
      <Count
        name={`txt_lv_${name}`}
        sample={['12级', 'Lv.12']}
        size={18}
        left={4}
        right={6}
        bottom={4}
        height={24}
        show={{ quality }}
      />
    ))}
    <stack left={-4} top={-6} width={38} height={30} show={{ show_equipment: 'equipment level shown' }}>
      <image fill src={plate('gold')} />
      <Count name="txt_equipment_lv" sample="8" size={18} align="center" width={32} height={24} />
    </stack>
  </>,
)
