import { component } from '#views'
import { groundShadow } from '../../art/backgrounds'
import { emptyCell, medallion } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { CellPicture, QualityFrame } from '../theme/cells'
import { allQualities, numbered, pageLooks } from '../theme/pages'
import { Caption, Count } from '../theme/texts'
import { ItemBoneBase } from './ItemBoneBase'
import { ItemLegendStar } from './ItemLegendStar'
import { ProgressCommon } from './ProgressCommon'
import { ViewTipRedPoint } from './ViewTipRedPoint'

const teams = numbered('team', 10)
const set = { gem: 'gem set' }

/** Legend gem cell with stars, material bar and team mark; also the slot for a team's gem. */
export const ItemLegendStone = component(
  {
    width: 104,
    height: 150,
    controllers: {
      levelup: ['no bar', 'material short, blue bar', 'enough, green bar', 'highest star'],
      compound: ['cannot be composed', 'can be composed'],
      own: ['not owned', 'owned'],
      quality: allQualities,
      background: ['none', 'shown'],
      gem: ['empty slot', 'gem set'],
      select: ['not chosen', 'worn by a team', 'worn by a locked team'],
      team: teams,
      set: ['normal', 'gem missing'],
      open_type: ['open type 0', 'open type 1', 'open type 2', 'open type 3'],
    },
    sample: [
      { pages: { gem: 'gem set', own: 'owned', quality: 'orange', background: 'shown' } },
      {
        pages: {
          gem: 'gem set',
          quality: 'purple',
          background: 'shown',
          levelup: 'enough, green bar',
          select: 'worn by a team',
          own: 'owned',
        },
      },
      {},
    ],
  },
  <>
    <stack left={0} right={0} top={0} height={122}>
      <image
        fill
        src={emptyCell()}
        show={{ gem: 'empty slot' }}
        on={{ set: { 'gem missing': { alpha: 0.6 } } }}
      />
      <image center src={mark('plus', 48)} show={{ gem: 'empty slot' }} />
      {/* Beside five heroes a mere plus looks like room for a sixth. */}
      <Caption
        text={['宝石', 'Gem']}
        size={22}
        left={4}
        right={4}
        bottom={10}
        height={28}
        show={{ gem: 'empty slot' }}
      />
      <QualityFrame pages={allQualities} show={{ ...set, background: 'shown' }} />
      <loader
        name="loader_shadow"
        center="x"
        bottom={26}
        width={70}
        height={18}
        src={groundShadow(72)}
        show={set}
      />
      <ItemBoneBase name="bonebase" center="x" top={4} show={set} />
      <CellPicture
        name="loader_icon"
        sample={icon('gem-stone', 96)}
        show={set}
        on={{ own: { 'not owned': { grayed: true } } }}
      />
      <list
        name="list_star"
        of={ItemLegendStar}
        layout="row"
        scroll={false}
        align="center"
        gap={-5}
        left={4}
        right={4}
        top={4}
        height={22}
        show={set}
        sample={4}
        passThrough
      />
      <ProgressCommon
        name="bar_blue"
        pages={{ tint: 'blue' }}
        left={5}
        right={5}
        bottom={8}
        height={26}
        show={{ ...set, levelup: 'material short, blue bar' }}
        sample={{ title: '3/10' }}
      />
      <ProgressCommon
        name="bar_green"
        left={5}
        right={5}
        bottom={8}
        height={26}
        show={{ ...set, levelup: 'enough, green bar' }}
        sample={{ title: '10/10' }}
      />
      <Caption
        text="common_max"
        size={18}
        left={6}
        right={6}
        bottom={8}
        height={26}
        show={{ ...set, levelup: 'highest star' }}
      />
      <Caption
        text={['可合成', 'Combine']}
        size={18}
        left={4}
        right={4}
        bottom={34}
        height={26}
        show={{ ...set, compound: 'can be composed' }}
      />
      <image
        src={medallion(34)}
        left={4}
        bottom={34}
        show={{ select: ['worn by a team', 'worn by a locked team'] }}
      />
      <Count
        text={['1', '1']}
        size={20}
        left={4}
        bottom={38}
        width={34}
        height={26}
        align="center"
        show={{ select: ['worn by a team', 'worn by a locked team'] }}
        on={pageLooks('team', teams, (_, i) => ({ text: [`${i + 1}`, `${i + 1}`] }))}
      />
      <image src={icon('locked', 30)} right={4} bottom={34} show={{ select: 'worn by a locked team' }} />
      <ViewTipRedPoint name="redpoint" right={-8} top={-8} />
    </stack>
    <Caption name="txt_name" size={18} left={-18} right={-18} bottom={0} height={26} show={set} />
  </>,
)
