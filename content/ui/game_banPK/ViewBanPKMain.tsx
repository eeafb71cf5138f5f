import { component } from '#views'
import { banner } from '../../art/frames'
import { title } from '../../art/titles'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { HeroRow } from '../theme/HeroRow'
import { DuelGround, duelStart } from '../theme/leagues'
import { TabList, TimeLeft } from '../theme/lists'
import { popIn } from '../theme/motion'
import { Backdrop, Foot } from '../theme/Page'
import { Caption, Count, Title } from '../theme/texts'
import { ItemBanPKRoleInfo } from './ItemBanPKRoleInfo'

/** So much the own role and the buttons cover. */
const ROLES = 230

const meeting = { step: 'show' }
const choosing = { step: ['ban', 'pick'] }

/** The rival above, the player below; between them the heroes to ban or to pick, and at last both teams. */
export const ViewBanPKMain = component(
  {
    ...theme.stage,
    controllers: {
      step: ['ban', 'pick', 'show'],
      lockFinish: ['open', 'locked'],
      otherLockFinish: ['open', 'locked'],
    },
    transitions: {
      step: popIn({ child: 'txt_step' }),
      show: duelStart('team_other', 'versus'),
    },
  },
  <column fill padding={16} gap={8}>
    <Backdrop name="castle" foot={ROLES} />
    <DuelGround show={meeting} />
    <ItemBanPKRoleInfo name="roleInfo_other" pages={{ side: 'other' }} />
    <Count
      text={['对手已锁定', 'Your rival is locked in']}
      right={150}
      top={124}
      width={260}
      height={28}
      show={{ step: 'pick', otherLockFinish: 'locked' }}
    />
    <stack grow={1} align="stretch">
      <column fill gap={8} show={choosing}>
        <row height={70} gap={8}>
          <Title name="txt_step" sample="banPK_turn_own" size={30} align={undefined} grow={1} />
          <TimeLeft name="txt_countdown" sample="20" width={110} />
          <ButtonClose name="btn_close" />
        </row>
        <TabList name="list_quality" titles={['common_all']} />
        <list
          name="list_hero"
          of={ItemHeroIcon}
          layout="grid"
          align="center"
          gap={[8, 12]}
          selection="none"
          grow={1}
          sample={15}
        />
      </column>
      <column fill justify="between" align="center" show={meeting}>
        <group name="team_other" width={608} height={160}>
          <image fill src={banner('red')} />
          <HeroRow name="list_select_other" left={0} right={0} top={14} />
        </group>
        <image name="versus" src={title('VS', 160, 'latin')} />
        <Caption text="UI_describe_172" height={36} margin={[0, 0, 14, 0]} />
      </column>
    </stack>
    <stack height={122} show={{ step: ['pick', 'show'] }}>
      <image left={0} right={0} top={-14} bottom={-24} src={banner('blue')} show={meeting} />
      <HeroRow name="list_select_me" left={0} right={0} top={0} />
    </stack>
    <ItemBanPKRoleInfo name="roleInfo_me" margin={[18, 0, 0, 0]} />
    <Foot>
      <stack>
        <ButtonMain name="btn_disable" title={['禁用', 'Ban']} width={300} show={{ step: 'ban' }} />
        <ButtonMain
          name="btn_lockHero"
          title={['锁定阵容', 'Lock in']}
          width={300}
          show={{ step: 'pick', lockFinish: 'open' }}
        />
        <Caption
          text={['已锁定，等待对手…', 'Locked in. Waiting for your rival…']}
          show={{ step: 'pick', lockFinish: 'locked' }}
        />
      </stack>
    </Foot>
  </column>,
)
