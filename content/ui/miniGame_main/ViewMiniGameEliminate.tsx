import { component } from '#views'
import { theme } from '../../theme'
import { riseAndFade } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Tally } from '../theme/Tally'
import { Caption, Count } from '../theme/texts'
import { dawnHills } from './art'
import { card_group_hero as Row } from './card_group_hero'
import { ItemBoard } from './ItemBoard'
import { ItemMiniGameHead } from './ItemMiniGameHead'

/** The eliminate game: the two sides and their points above the board. */
export const ViewMiniGameEliminate = component(
  {
    ...theme.stage,
    controllers: { isShowStep: ['shown', 'hidden'] },
    transitions: { points: riseAndFade({ child: 'txt_add_integral', ms: 900 }) },
  },
  <>
    <Backdrop name="night" />
    <stack left={0} right={0} top={60} height={292}>
      <graph left={0} right={0} top={150} height={142} color="#4f9a55" />
      <image left={0} top={-150} src={dawnHills()} />
    </stack>
    <Row name="own_card_group" left={16} top={136} />
    <Row name="other_card_group" right={16} top={136} />
    <row left={24} right={24} top={284} justify="between">
      <Tally name="txt_role_integral" drawing="crossed-swords" />
      <stack width={172} height={56} show={{ isShowStep: 'shown' }}>
        <Tally name="txt_step" drawing="counterclockwise-arrows-button" />
      </stack>
      <Tally name="txt_other_integral" drawing="shield" />
    </row>
    <stack center {...theme.stage}>
      <stack center="x" top={366} width={564} height={672}>
        <graph fill radius={24} color={theme.colours.nightDeep} opacity={0.7} />
        <ItemBoard name="board" />
      </stack>
    </stack>
    <Count
      name="txt_add_integral"
      left={40}
      top={240}
      width={160}
      size={44}
      align="center"
      color={theme.tints.gold[0]}
      sample="+130"
    />
    <Caption
      name="txt_guide"
      center="x"
      bottom={36}
      width={600}
      size={26}
      text={['交换任意两个英雄连成三个，分数超过对手', 'Swap any two to line up three. Outscore your rival!']}
    />
    <ItemMiniGameHead name="item_head" left={0} right={0} top={0} />
  </>,
)
