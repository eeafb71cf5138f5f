import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { endStart, RewardTiles } from '../theme/endings'
import { ModeMark } from '../theme/modes'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { results } from '../theme/results'
import { Heading, Note, Title } from '../theme/texts'
import { Bag, Stars, starPages } from '../theme/trials'

const aboveStars = Object.fromEntries(
  starPages.slice(1).map(page => [page, { move: [0, -70] as [number, number] }]),
)

/** The end of a roguelike battle. */
export const ViewPveFightOver = component(
  {
    ...theme.stage,
    controllers: { result: results, stars: starPages, rewards: ['none', 'rewards'] },
    transitions: { start: endStart('txt_time') },
    sample: { pages: { rewards: 'rewards', stars: '2 stars' } },
  },
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.9} />
    <column center width={600} gap={16} align="center">
      <stack width={600} height={250}>
        <image center="x" top={-280} src={rays('#7fa4ff')} width={900} height={900} />
        <graph name="itemResult" center="x" top={172} width={1} height={1} on={{ stars: aboveStars }} />
        <Stars size={64} center="x" bottom={-4} show={{ stars: starPages.slice(1) }} />
      </stack>
      <stack width={460} height={100}>
        <image fill src={banner('gold')} on={{ result: { lost: { src: banner('blue') } } }} />
        <Title
          name="txt_time"
          sample="02:48"
          size={58}
          stroke={[8, theme.colours.night]}
          center="x"
          bottom={12}
          width={400}
          height={84}
        />
        <ModeMark left={-10} text={['生存时间', 'Time survived']} tint="red" />
      </stack>
      <Bag name="list_equip" width={540} />
      <Card width={580} height={230}>
        <Heading text={['奖励', 'Rewards']} align="center" height={36} />
        <RewardTiles />
        <Note
          name="txt_no_rewards"
          sample="trial_no_rewards"
          size={24}
          align="center"
          left={20}
          right={20}
          top={80}
          height={80}
          show={{ rewards: 'none' }}
        />
      </Card>
      <Foot margin={[16, 0, 0, 0]}>
        <ButtonSecond name="btn_damage" title={['伤害统计', 'Damage']} width={220} height={88} />
        <ButtonMain name="btn_ensure" title="common_ensure" width={320} height={88} />
      </Foot>
    </column>
  </>,
)
