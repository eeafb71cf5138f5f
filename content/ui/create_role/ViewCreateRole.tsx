import { component } from '#views'
import { eveningShade } from '../../load/opening'
import pictures from '../../pictures/shared'
import { theme } from '../../theme'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonStart } from '../basic_component/ButtonStart'
import { Field } from '../theme/Field'
import { Scenery } from '../theme/Scenery'
import { Caption, Title } from '../theme/texts'
import { ButtonDice } from './ButtonDice'
import { ButtonMan } from './ButtonMan'
import { ButtonWoman } from './ButtonWoman'

/** A new player chooses who they are and what they are called. */
export const ViewCreateRole = component(
  { ...theme.stage, controllers: { sex: ['man', 'woman'] } },
  <>
    <Scenery sample={pictures['__dynamics/kesvo_loading.jpg']()} />
    <image left={0} right={0} bottom={0} height={520} src={eveningShade()} />
    <ButtonLeft name="btn_back" left={16} top={20} />
    <stack center width={theme.stage.width} height={theme.stage.height} touchable={false}>
      <Title
        name="txt_title"
        size={54}
        text="createRolePanel_title"
        center="x"
        top={64}
        width={480}
        height={84}
      />
    </stack>
    <column left={0} right={0} bottom={56} align="center" gap={20}>
      <row margin={[0, 0, 24, 0]}>
        <ButtonMan name="btn_man" tab={['sex', 'man']} />
        <ButtonWoman name="btn_woman" tab={['sex', 'woman']} />
      </row>
      <Caption size={28} width={520} text={['勇士，怎么称呼你？', 'What shall we call you?']} />
      <row width={520} gap={12}>
        <Field
          name="txt_name"
          grow={1}
          height={84}
          size={34}
          align="center"
          prompt="createRolePanel_input_tip"
          sample={['勇敢的骑士', 'ThunderCaptain']}
        />
        <ButtonDice name="btn_random" />
      </row>
      <ButtonStart name="btn_create" title="createRolePanel_btn_create" margin={[16, 0, 0, 0]} />
    </column>
  </>,
)
