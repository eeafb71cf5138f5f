import { component, type ListProps } from '#views'
import { banner } from '../../art/frames'
import { title } from '../../art/titles'
import { type Tint, theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DuelGround, duelStart } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Backdrop, Foot } from '../theme/Page'
import { Caption, Count, Title } from '../theme/texts'
import { ItemBattleArrayHero } from './ItemBattleArrayHero'
import { ItemBattleArrayRoleInfo } from './ItemBattleArrayRoleInfo'
import { ItemBattleArraySelect } from './ItemBattleArraySelect'

const choosing = { state: 'selection' }
const meeting = { state: 'versus' }

const Teams = (list: ListProps) => (
  <list
    of={ItemBattleArraySelect}
    gap={2}
    scroll={false}
    selection="none"
    height={346}
    sample={3}
    {...list}
  />
)

const Team = ({ tint, ...list }: ListProps & { tint: Tint }) => (
  <stack width={608} height={164}>
    <image fill src={banner(tint)} />
    <list
      of={ItemBattleArrayHero}
      layout="row"
      gap={8}
      align="center"
      scroll={false}
      selection="none"
      scale={1.22}
      left={64}
      top={32}
      width={480}
      height={88}
      sample={5}
      {...list}
    />
  </stack>
)

/** Before each round: both players' teams, and then the two that meet. */
export const ViewBattleArraySelect = component(
  {
    ...theme.stage,
    controllers: { state: ['selection', 'versus'], lock: ['open', 'locked'], otherLock: ['open', 'locked'] },
    transitions: { versus: duelStart('team_other', 'sign') },
  },
  <column fill padding={[12, 16, 12, 16]} gap={6}>
    <Backdrop name="night" />
    <DuelGround show={meeting} />
    <ItemBattleArrayRoleInfo name="roleInfo_other" pages={{ side: 'other' }} />
    <stack grow={1} align="stretch">
      <column fill justify="between" show={choosing}>
        <Teams name="list_array_other" />
        <row height={56} gap={12}>
          <Title name="txt_round" sample="Round 1" size={34} align={undefined} grow={1} />
          <Count
            text={['对手已锁定', 'Your rival is locked in']}
            width={240}
            show={{ otherLock: 'locked' }}
          />
          <TimeLeft name="txt_countdown" sample="17" width={110} />
        </row>
        <Teams name="list_array_me" />
      </column>
      <column fill justify="around" align="center" show={meeting}>
        <group name="team_other">
          <Team tint="red" name="list_select_other" />
        </group>
        <column align="center">
          <Title name="txt_round_vs" sample="Round 1" width={400} height={60} />
          <image name="sign" src={title('VS', 160, 'latin')} />
        </column>
        <Team tint="blue" name="list_select_me" />
      </column>
    </stack>
    <ItemBattleArrayRoleInfo name="roleInfo_me" />
    <Foot show={choosing}>
      <ButtonSecond name="btn_quit" title={['认输', 'Give up']} />
      <stack width={340}>
        <ButtonMain name="btn_comfirm" title={['出战', 'Fight']} width={340} show={{ lock: 'open' }} />
        <Caption text={['等待对手…', 'Waiting for your rival…']} show={{ lock: 'locked' }} />
      </stack>
    </Foot>
  </column>,
)
