import { button } from '#views'
import { icon } from '../../art/icons'
import { ItemTrackPrize } from '../game_items/ItemTrackPrize'
import { claimLooks, trackStates } from '../theme/cells'
import { wiggle } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemSeasonStop } from './ItemSeasonStop'

/** A prize on the season road. The whole card takes the tap. */
export const ItemSeasonPrize = button(
  {
    width: 600,
    height: 140,
    press: 0.98,
    controllers: {
      state: trackStates,
      extra: ['none', 'more for a video'],
      season: ['none', 'season bonus'],
    },
    transitions: {
      shake: {
        auto: -1,
        page: ['state', 'can be claimed'],
        steps: wiggle({ child: 'item_prize', ms: 1400 }),
      },
    },
  },
  <>
    <ItemSeasonStop name="item_stop" left={0} top={0} bottom={0} />
    <Card row left={150} right={0} top={4} bottom={4} padding={[4, 16, 10, 14]} looks={claimLooks}>
      <ItemTrackPrize name="item_prize" touchable={false} />
      <column live grow={1} height={90} justify="center" gap={4}>
        <Heading name="txt_name" sample={['黄金宝箱', 'Golden chest']} width={290} height={40} />
        <group row name="group_extra" gap={6} show={{ extra: 'more for a video' }}>
          <image src={icon('popcorn', 30)} />
          <Note text={['可双倍领取', 'Can be doubled']} />
        </group>
        <group row name="item_seasonAdd" gap={6} show={{ season: 'season bonus' }}>
          <loader name="loader_seasonAdd" width={30} height={30} />
          <Note name="txt_seasonAdd" sample="chest_season_bonus" width={250} height={30} />
        </group>
      </column>
    </Card>
  </>,
)
