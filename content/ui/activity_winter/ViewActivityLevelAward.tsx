import { component } from '#views'
import { fadeIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { trackPages } from '../theme/tracks'
import { ItemListAdvanceAward } from './ItemListAdvanceAward'
import { LEVEL_HEIGHT, TAB, TRACK } from './sizes'

/** So much of the list gives way to the level under it. */
const PINNED = LEVEL_HEIGHT - 2

/** The track of levels. The next milestone stays in sight under it. */
export const ViewActivityLevelAward = component(
  {
    ...TAB,
    controllers: { show_next_level_reward: ['hidden', 'shown'], tracks: trackPages },
    transitions: {
      slideIn: {
        auto: 1,
        page: ['show_next_level_reward', 'shown'],
        steps: [
          {
            child: 'show_next_reward',
            property: 'move',
            ms: 260,
            from: [0, 120],
            to: [0, 0],
            ease: 'cubicOut',
          },
          ...fadeIn({ child: 'show_next_reward' }),
        ],
      },
    },
  },
  <column fill gap={4}>
    <row height={32} show={{ tracks: 'both' }}>
      <Caption text={['等级', 'Level']} size={22} width={TRACK.level} height={32} />
      <Caption text={['免费', 'Free']} size={22} width={TRACK.free} height={32} />
      <Caption text={['高级', 'Advanced']} size={22} grow={1} height={32} />
    </row>
    <list
      name="item_list"
      of={ItemListAdvanceAward}
      stretch
      selection="none"
      gap={4}
      grow={1}
      sample={5}
      on={{ show_next_level_reward: { shown: { extend: [0, -PINNED] } } }}
    />
    <ItemListAdvanceAward
      name="show_next_reward"
      left={0}
      right={0}
      bottom={-6}
      show={{ show_next_level_reward: 'shown' }}
    />
  </column>,
)
