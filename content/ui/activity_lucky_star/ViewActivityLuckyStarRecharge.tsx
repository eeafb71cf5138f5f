import { component } from '#views'
import { Empty, TimeLeft } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { GearShelf } from '../theme/shelves'

/** The packs that sell a board's coins. */
export const ViewActivityLuckyStarRecharge = component(
  {
    width: 610,
    height: 950,
    controllers: { isOver: ['no packs', 'packs'] },
    sample: { pages: { isOver: 'packs' } },
  },
  <Panel fill title={['补给站', 'Supplies']} tint="gold" padding={12} gap={10}>
    <group name="time_left" alignSelf="center">
      <TimeLeft />
    </group>
    <GearShelf />
    <Empty
      picture="shopping-bags"
      text={['暂时没有礼包', 'No packs right now']}
      show={{ isOver: 'no packs' }}
    />
  </Panel>,
)
