/*
 * Shows one gain as a framed picture with its name below, and adds extras by page. The type
 * controller brings in the expression for 'emote' and the extra frame loader for 'head'; the other
 * kinds use the plain picture alone. item_bone is an empty point at the centre of the frame,
 * placed before it, to which code can attach an effect.
 */
import { component } from '#views'
import { icon } from '../../art/icons'
import { star } from '../../art/marks'
import { theme } from '../../theme'
import { ItemExpression } from '../basic_component/ItemExpression'
import { CellCount, QualityFrame } from '../theme/cells'
import { NewMark } from '../theme/newMark'
import { allQualities, itemKinds, numbered, pageLooks } from '../theme/pages'
import { Caption } from '../theme/texts'

/**
 * The heights add up to the component's 144: 112 for the frame, then 4 + 46 - 18 = 32 for the name
 * with its margins.
 */
const FRAME = 112
const markTints = ['gold', 'purple', 'red', 'blue', 'grey'] as const
/**
 * One page for each tint, in the same order: the third mark takes markTints[2], 'red'. Reordering
 * the tints recolours existing marks.
 */
const marks = numbered('mark', markTints.length)

/** A gain in the reward pop-ups: its cell, its name, and a shine behind the best ones. */
export const ItemReward = component(
  {
    width: 136,
    height: 144,
    controllers: {
      quality: allQualities,
      type: itemKinds,
      new: ['known', 'new'],
      identifying: ['no mark', ...marks],
    },
    sample: [
      { pages: { quality: 'purple' } },
      { pages: { quality: 'orange', new: 'new', identifying: marks[0] } },
    ],
  },
  <column align="center">
    <stack width={FRAME} height={FRAME}>
      <graph name="item_bone" center width={1} height={1} />
      <QualityFrame quality="none" pages={allQualities} />
      <loader name="loader_icon" left={10} right={10} top={7} bottom={15} sample={icon('gem-stone', 96)} />
      <ItemExpression name="item_expression" center show={{ type: 'emote' }} />
      <loader name="loader_frame" left={-8} right={-8} top={-8} bottom={-8} show={{ type: 'head' }} />
      <CellCount size={theme.text.body} height={32} bottom={8} right={9} />
      <image
        right={-6}
        top={-6}
        src={star('gold', 36)}
        show={{ identifying: marks }}
        on={pageLooks('identifying', marks, (_, i) => ({ src: star(markTints[i], 36) }))}
      />
      <NewMark left={-10} top={-10} show={{ new: 'new' }} />
    </stack>
    {/* A long name's second line stands between the rows. */}
    <Caption
      name="txt_name"
      sample={['双倍勋章卡', 'Moon Stone of Assault']}
      size={20}
      valign={undefined}
      width={136}
      height={46}
      margin={[4, 0, -18, 0]}
    />
  </column>,
)
