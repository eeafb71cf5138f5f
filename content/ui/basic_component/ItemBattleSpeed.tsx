import { component } from '#views'
import { Caption } from '../theme/texts'
import { ButtonHelp } from './ButtonHelp'
import { ButtonSecond } from './ButtonSecond'
import { CheckBoxCommon } from './CheckBoxCommon'

/** Switch for sped-up battles: a check box for card holders, a buy button for the others. */
export const ItemBattleSpeed = component(
  {
    width: 400,
    height: 76,
    passThrough: true,
    controllers: {
      is_has_battleSpeed: ['shown', 'hidden'],
      is_open_battleSpeed: ['card missing', 'card owned'],
    },
    sample: [{}, { pages: { is_open_battleSpeed: 'card owned' } }],
  },
  <row gap={8} show={{ is_has_battleSpeed: 'shown' }}>
    <ButtonHelp name="btn_detail" />
    <Caption text={['战斗加速', 'Fast battles']} align={undefined} grow={1} height={40} />
    <stack width={150} height={64}>
      <ButtonSecond
        name="btn_buy"
        title={['开通', 'Get it']}
        width={150}
        height={64}
        show={{ is_open_battleSpeed: 'card missing' }}
      />
      <CheckBoxCommon
        name="checkbox_coop"
        sample={{ title: '' }}
        width={58}
        show={{ is_open_battleSpeed: 'card owned' }}
      />
    </stack>
  </row>,
)
