import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'

/** The switch of faster co-op battles. Whoever lacks the privilege is offered it. */
export const PanelSpeedUp = component(
  { width: 280, height: 60, controllers: { state: ['privilege missing', 'privilege owned'] } },
  <>
    <ButtonHelp name="btn_detail" left={0} top={4} />
    <CheckBoxCommon name="check_speedup" title="coop_recharge_text_open_speedup" right={0} width={222} />
    <image
      src={icon('locked', 30)}
      left={65}
      top={13}
      touchable={false}
      show={{ state: 'privilege missing' }}
    />
  </>,
)
