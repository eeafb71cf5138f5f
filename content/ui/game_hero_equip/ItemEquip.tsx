/*
 * Draws one square cell whose look is set by three independent controllers: state picks locked,
 * empty or filled, pos picks which faint outline a vacant cell shows, and choice adds a tick or a
 * highlight. One table of positions feeds both the pages of pos and their pictures, so the two
 * stay in step. The plus, the small lock, the new mark and the reduce button start hidden, and no
 * controller here reveals them.
 */
import { button } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { done, mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonReduce } from '../basic_component/ButtonReduce'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { ItemSlot } from '../theme/cells'
import { NewMark } from '../theme/newMark'
import { pageLooks } from '../theme/pages'
import { Count } from '../theme/texts'

/**
 * Key order matters: it sets the order of the pos pages and the index into outlines.
 */
const positions = { weapon: 'dagger', armour: 'coat', helmet: 'military-helmet', boots: 'hiking-boot' }
/**
 * Same order as the keys, so helmet, the third page, takes outlines[2], the military-helmet icon.
 */
const outlines = Object.values(positions).map(name => icon(name, 60))
/**
 * A locked cell keeps its outline, with the large lock drawn over it.
 */
const vacant = { state: ['locked', 'empty'] }

/** A piece of equipment, a position for one, or a kind of experience. */
export const ItemEquip = button(
  {
    width: 100,
    height: 100,
    controllers: {
      state: ['locked', 'empty', 'filled'],
      pos: Object.keys(positions),
      choice: ['plain', 'chosen', 'shown'],
    },
    sample: [{ pages: { state: 'filled', choice: 'chosen' } }, { pages: { state: 'empty' } }, {}],
  },
  <>
    <image left={-2} right={-2} top={-2} bottom={-2} src={cellHighlight()} show={{ choice: 'shown' }} />
    <ItemSlot center />
    <image
      center
      src={outlines[0]}
      alpha={0.35}
      grayed
      show={vacant}
      on={pageLooks('pos', Object.keys(positions), (_, at) => ({ src: outlines[at] }))}
    />
    <image center src={icon('locked', 44)} show={{ state: 'locked' }} />
    <image name="img_add" center src={mark('plus', 48, theme.tints.green[0])} hidden />
    <image name="img_lock" left={0} bottom={6} src={icon('locked', 30)} hidden />
    <NewMark name="mark_new" left={-10} top={-10} hidden />
    <image center src={done(52)} show={{ choice: 'chosen' }} />
    <Count name="txt_num" sample="" size={19} align="center" left={4} right={4} bottom={10} height={26} />
    <graph name="click" fill opacity={0} />
    <ButtonReduce name="btn_choose" right={-12} top={-12} hidden />
    {/* The piece's level stands at the right. */}
    <ViewTipRedPoint name="redpoint" left={-6} top={-6} />
  </>,
)
