import { type BoxProps, component } from '#views'
import { banner } from '../../art/frames'
import { theme } from '../../theme'
import { ItemEndRewardOnDark } from '../basic_component/ItemEndRewardOnDark'
import { BestHeroes, EndButtons, EndLight, endPages, endStart, FriendRequest } from '../theme/endings'
import { ModeMark } from '../theme/modes'
import { Backdrop } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { panel_pvpendCamp as Camp } from './panel_pvpendCamp'

const rounds = { isUnionBoss: 'ordinary' }
const bosses = { isUnionBoss: ['guild boss alone', 'guild boss with a partner'] }
/** Without a partner's card, what follows comes up to the damage. */
const alone: BoxProps['on'] = { isUnionBoss: { 'guild boss alone': { move: [0, -110] } } }
const headline = { size: 58, center: 'x', bottom: 12, width: 420, height: 84 } as const
/** Under the medals, which come all the same. */
const reason = { size: 19, center: 'x', bottom: -8, width: 600, height: 52, on: alone } as const

/** The end of a co-op battle: how far the partners came, who did what, and the rewards. */
export const ViewPvpEndCoopration = component(
  {
    ...theme.stage,
    clip: true,
    controllers: {
      ...endPages,
      isUnionBoss: ['ordinary', ...bosses.isUnionBoss],
      record: ['no record', 'best so far'],
      rewards: ['rewards', 'round too low', 'none left today'],
      add_friend: ['hidden', 'friend request offered', 'request sent'],
    },
    transitions: { start: endStart('panel_camp_other', 'panel_camp_me', 'list_reward') },
    sample: {
      pages: { record: 'best so far', add_friend: 'friend request offered', rewards: 'none left today' },
    },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[4, 0, 0, 0]} gap={8}>
      <stack height={310}>
        <EndLight />
        <graph name="itemResult" center="x" top={116} width={1} height={1} />
        <image center="x" bottom={0} width={460} height={100} src={banner('gold')} />
        <BestHeroes />
        <Title
          name="txt_round"
          sample={['第 28 波', 'Wave 28']}
          {...headline}
          stroke={[8, theme.colours.night]}
          show={rounds}
        />
        <Title
          name="text_damage"
          sample="1,284,000"
          {...headline}
          stroke={[8, theme.colours.night]}
          show={bosses}
        />
        <ModeMark
          right={60}
          top={188}
          text={['最佳纪录', 'Your best!']}
          tint="red"
          show={{ record: 'best so far' }}
        />
        <ModeMark left={60} top={188} text={['首领伤害', 'Boss damage']} tint="red" show={bosses} />
      </stack>
      <stack height={200} margin={[10, 0, 0, 0]}>
        <Camp name="panel_camp_other" pages={{ camp_type: 'other side' }} />
      </stack>
      <Camp name="panel_camp_me" on={alone} />
      <stack height={176}>
        <list
          name="list_reward"
          of={ItemEndRewardOnDark}
          layout="row"
          align="center"
          gap={10}
          selection="none"
          fill
          top={10}
          sample={5}
          on={alone}
        />
        <Caption
          text={['坚持到第一波才有奖励', 'Survive the first wave to earn rewards']}
          {...reason}
          show={{ rewards: 'round too low' }}
        />
        <Caption
          name="txt_limit"
          sample="coor_prize_limit_max"
          {...reason}
          show={{ rewards: 'none left today' }}
        />
      </stack>
      <stack height={64}>
        <FriendRequest />
      </stack>
      <EndButtons />
    </column>
  </>,
)
