import { component } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemEndRewardOnDark } from '../basic_component/ItemEndRewardOnDark'
import { Amount } from '../theme/Amount'
import { BestHeroes, EndButtons, EndLight, endPages, endStart, FriendRequest } from '../theme/endings'
import { ModeMark } from '../theme/modes'
import { Backdrop } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { ItemHuntingResultLine } from './ItemHuntingResultLine'
import { panel_pvpendCamp as Camp } from './panel_pvpendCamp'

const inDuel = { mode: 'duel match' }

const FightValue = ({ name }: { name: string }) => (
  <Amount
    held
    right={14}
    top={58}
    width={126}
    height={42}
    size={22}
    picture={icon('crossed-swords', 32)}
    text={name}
    sample="12,680"
    show={inDuel}
  />
)

/** The end of a hunt or a duel match: its score, what that is made of, and who did what. */
export const ViewHuntingMatchResult = component(
  {
    ...theme.stage,
    clip: true,
    controllers: {
      ...endPages,
      state: ['counted', 'too short', 'not believed'],
      mode: ['hunt', 'duel match'],
      add_friend: ['hidden', 'friend request offered', 'request sent'],
    },
    transitions: { start: endStart('list_info', 'panel_camp_other', 'panel_camp_me') },
  },
  <>
    <Backdrop name="night" />
    <EndLight />
    <column center width={600} height={1136} padding={[4, 0, 0, 0]} gap={10}>
      <stack height={320}>
        <graph name="itemResult" center="x" top={116} width={1} height={1} />
        <image center="x" bottom={0} width={400} height={100} src={banner('gold')} />
        <BestHeroes />
        <Title
          name="txt_score"
          sample="2860"
          size={64}
          stroke={[8, theme.colours.night]}
          center="x"
          bottom={12}
          width={360}
          height={84}
        />
        <ModeMark left={80} top={200} text={['积分', 'Score']} tint="red" />
      </stack>
      <stack height={124}>
        <list
          name="list_info"
          of={ItemHuntingResultLine}
          layout="grid"
          gap={8}
          align="center"
          scroll={false}
          selection="none"
          fill
          top={6}
          sample={4}
        />
        <Caption
          text={['坚持到第二波才有积分', 'Reach the second wave to score points']}
          width={560}
          height={80}
          show={{ state: 'too short' }}
        />
        <Caption
          text={[
            '战斗数据异常，本局不计分',
            "Something went wrong with this battle's data, so it doesn't count",
          ]}
          width={560}
          height={80}
          show={{ state: 'not believed' }}
        />
      </stack>
      <stack height={200}>
        <Camp name="panel_camp_other" pages={{ camp_type: 'other side' }} />
        <FightValue name="txt_fighting_other" />
      </stack>
      <stack height={200}>
        <Camp name="panel_camp_me" />
        <FightValue name="txt_fighting_me" />
      </stack>
      <row live justify="center" gap={12} height={137}>
        <list
          name="list_reward"
          of={ItemEndRewardOnDark}
          layout="row"
          align="center"
          gap={10}
          selection="none"
          width={292}
          height={137}
          sample={1}
          show={inDuel}
        />
        <FriendRequest />
      </row>
      <EndButtons />
    </column>
  </>,
)
