import { component } from '#views'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { TimeLeft } from '../theme/lists'
import { popIn } from '../theme/motion'
import { Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { snowfall } from './art'
import { ItemThemeBox } from './ItemThemeBox'
import { ItemThemeBoxRewardTip } from './ItemThemeBoxRewardTip'

/** The season's track of rewards. */
export const ViewThemeBox = component(
  {
    width: 640,
    height: 1136,
    controllers: {
      season: ['winter', 'usual'],
      show_next_level_reward: ['tip hidden', 'tip shown'],
      charge: ['no VIP', 'VIP', 'VIP with super levels'],
      show_medal: ['none', 'double medals'],
    },
    transitions: { showreward: popIn({ child: 'show_reward_tip' }) },
  },
  <Page title="themebox_title" padding={0} gap={8} head={<TimeLeft name="txt_end_time" />}>
    <image fill src={snowfall()} show={{ season: 'winter' }} />
    <stack height={200}>
      <loader name="loader_bg" fill mode="fill" />
      <loader name="loader_title" left={20} top={10} width={340} height={66} />
      <Caption name="txt_tip" text="UI_describe_132" size={19} left={16} top={76} width={370} height={44} />
      <row left={20} bottom={20} gap={6}>
        <loader name="loader_exp" width={48} height={48} sample={icon('sports-medal')} />
        <ProgressCommon name="item_exp" width={240} pages={{ tint: 'gold' }} />
        <stack width={52} height={52}>
          <image src={roundButton('gold', 52)} />
          <Caption
            name="text_next_level"
            sample="12"
            size={22}
            width={44}
            height={34}
            margin={[0, 0, 6, 0]}
          />
        </stack>
      </row>
    </stack>
    <list
      name="list_theme"
      of={ItemThemeBox}
      grow={1}
      gap={6}
      padding={[0, 16, 8, 16]}
      selection="none"
      sample={5}
    />
    <column height={124} gap={4} padding={[0, 16, 0, 16]}>
      <row live height={28} gap={10} justify="center" show={{ show_medal: 'double medals' }}>
        <image src={icon('sports-medal', 28)} />
        <Quiet name="txt_time1" text="txt_double_medal_time1" size={19} />
        <Quiet name="txt_time" sample="Time left: 2d 23h" size={19} />
        <graph name="btn_double_medal" left={0} right={0} top={-14} bottom={-6} />
      </row>
      <row justify="between" height={80}>
        <group name="vip" forMoney width={380} height={76}>
          <ButtonMain
            name="btn_vip"
            fill
            title="themebox_pass"
            icon={icon('crown', 42)}
            show={{ charge: 'no VIP' }}
          />
          <ButtonSecond
            name="btn_isvip"
            fill
            title={['通行证已激活', 'Pass is active']}
            show={{ charge: 'VIP' }}
          />
          <ButtonMain
            name="btn_superVIP"
            fill
            title="themebox_super_pass"
            icon={icon('crown', 42)}
            show={{ charge: 'VIP with super levels' }}
          />
        </group>
        <ItemThemeBoxRewardTip name="show_reward_tip" show={{ show_next_level_reward: 'tip shown' }} />
      </row>
    </column>
  </Page>,
)
