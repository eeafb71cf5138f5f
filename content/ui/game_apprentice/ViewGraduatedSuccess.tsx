import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { popIn, wiggle } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemRoleLoader } from './ItemRoleLoader'

/** A graduation. */
export const ViewGraduatedSuccess = component(
  {
    width: 590,
    height: 640,
    transitions: {
      cheer: { auto: 1, steps: [...popIn({ child: 'cap', at: 250 }), ...wiggle({ child: 'cap', at: 520 })] },
    },
  },
  <Panel fill tint="gold" title={['学成出师', 'Graduated']} close={false} gap={10}>
    <row justify="between" height={190}>
      <image center src={rays(theme.tints.gold[1], 260)} />
      <ItemRoleLoader name="teacher_info" />
      <image name="cap" src={icon('graduation-cap', 130)} />
      <ItemRoleLoader name="apprentice_info" />
    </row>
    <Heading name="txt_thanks" text="apprentice_graduation_thanks" align="center" height={44} />
    <Message name="txt_thanks_1" sample="apprentice_thanks_student" size={24} most={110} />
    <Note name="txt_info" text={['奖励已发送到邮箱', 'Your rewards are in your mail']} align="center" />
    <Foot>
      <ButtonMain name="btn_conform" title="common_ensure" width={260} />
    </Foot>
  </Panel>,
)
