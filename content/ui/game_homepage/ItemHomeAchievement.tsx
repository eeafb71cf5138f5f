import { component } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ItemTrackPrize } from '../game_items/ItemTrackPrize'
import { Heading, Note } from '../theme/texts'

/** One step of the trophy road, with a reward for all and one for the pass. */
export const ItemHomeAchievement = component(
  {
    width: 140,
    height: 340,
    controllers: {
      state: ['not reached', 'reached'],
      next_progress: ['no bar', 'bar'],
      best_progress: ['no bar', 'bar'],
    },
  },
  <>
    <ProgressCommon
      name="progress_best"
      left={70}
      top={168}
      width={140}
      pages={{ tint: 'blue' }}
      show={{ best_progress: 'bar' }}
    />
    <ProgressCommon
      name="progress_current"
      left={70}
      top={168}
      width={140}
      pages={{ tint: 'gold' }}
      show={{ next_progress: 'bar' }}
      on={{ best_progress: { bar: { alpha: 0.7 } } }}
    />
    <ItemTrackPrize name="item_top" center="x" top={10} />
    <Heading
      name="txt_value"
      sample="1250"
      align="center"
      size={24}
      left={0}
      right={0}
      top={124}
      height={32}
    />
    <image
      center="x"
      top={160}
      src={icon('trophy', 48)}
      on={{ state: { 'not reached': { grayed: true } } }}
    />
    <Note
      name="txt_best"
      sample={['最高 1250', 'Best 1250']}
      align="center"
      size={18}
      left={0}
      right={0}
      top={206}
      height={24}
    />
    <ItemTrackPrize name="item_bottom" center="x" top={232} />
  </>,
)
