import { component } from '#views'
import { picture } from '../../art/svg'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { trackPages } from '../theme/tracks'
import { ItemListAdvanceAward } from './ItemListAdvanceAward'
import { LEVEL_HEIGHT, TAB, TRACK } from './sizes'

/** From a page's end to the screen's, behind the tabs. */
const BELOW = 130
const FADE = 24

const foot = picture(
  'pass-foot',
  4,
  FADE + LEVEL_HEIGHT + BELOW,
  `<defs><linearGradient id="fade" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="${FADE}"><stop offset="0" stop-color="${theme.colours.night}" stop-opacity="0"/><stop offset="1" stop-color="${theme.colours.night}"/></linearGradient></defs><rect width="4" height="${FADE + LEVEL_HEIGHT + BELOW}" fill="url(#fade)"/>`,
)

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
          ...fadeIn({ child: 'ground' }),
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
    <list name="item_list" of={ItemListAdvanceAward} stretch selection="none" gap={4} grow={1} sample={5} />
    {/* Levels fade out above the one that stays, and don't look out behind its corners. */}
    <image
      name="ground"
      left={-16}
      right={-16}
      bottom={-BELOW}
      src={foot}
      height={foot.height}
      show={{ show_next_level_reward: 'shown' }}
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
