import { component } from '#views'
import { icon } from '../../art/icons'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'

/** The switch of faster co-op battles. Whoever lacks the privilege is offered it. */
export const PanelSpeedUp = component(
  { width: 280, height: 60, controllers: { state: ['privilege missing', 'privilege owned'] } },
  <>
    <CheckBoxCommon name="check_speedup" title="coop_recharge_text_open_speedup" width={280} />
    <image
      src={icon('locked', 30)}
      left={28}
      top={30}
      touchable={false}
      show={{ state: 'privilege missing' }}
    />
  </>,
)
