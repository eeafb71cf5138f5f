import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { SkipBox } from '../theme/drawing'
import { Caption } from '../theme/texts'
import { ItemTreasureHuntCellList } from './ItemTreasureHuntCellList'
import { ItemTreasureHuntRound } from './ItemTreasureHuntRound'

/** The prizes of three rounds, the board, and the buttons that draw. */
export const ViewTreasureHuntDraw = component(
  { width: 608, height: 728, controllers: { enter: ['hunting', 'next round', 'all done'] } },
  <column fill justify="between">
    <row justify="between" padding={[0, 16, 0, 0]}>
      <list
        name="list_totalPrize"
        of={ItemTreasureHuntRound}
        layout="row"
        gap={8}
        scroll={false}
        selection="none"
        width={470}
        height={140}
        sample={3}
      />
      <ButtonIcon name="btn_award_show" title={['奖励', 'Prizes']} icon={icon('clipboard', 76)} />
    </row>
    <ItemTreasureHuntCellList name="board" alignSelf="center" />
    <stack height={76}>
      <row gap={10} show={{ enter: 'hunting' }}>
        <SkipBox name="btn_skip" width={160} />
        <ButtonDrawCost name="btn_once" width={210} />
        <ButtonDrawCost name="btn_several" width={210} />
      </row>
      <ButtonMain
        name="btn_enter"
        title={['进入下一层', 'Next floor']}
        width={320}
        show={{ enter: 'next round' }}
      />
      <Caption
        text={['所有宝藏都找到了！', "You've found all the treasures!"]}
        size={32}
        show={{ enter: 'all done' }}
      />
    </stack>
  </column>,
)
