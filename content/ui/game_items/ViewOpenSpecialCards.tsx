import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { RewardGrid } from '../theme/gains'
import { fadeIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Title } from '../theme/texts'

/** The cards of ten chests, turned one by one. */
export const ViewOpenSpecialCards = component(
  {
    width: 640,
    height: 1136,
    controllers: { state: ['turning', 'all turned'] },
    transitions: { show: fadeIn() },
  },
  <>
    <Backdrop name="rays" />
    <graph name="mask" fill color="#000000" opacity={0.2} />
    <column live fill justify="center" align="center" gap={24}>
      <Title text={['十连开启', 'Ten chests']} width={500} height={60} touchable={false} />
      <RewardGrid name="list_card" height={774} sample={10} />
      <stack>
        <ButtonSecond name="btn_skip" title="UI_describe_147" width={260} show={{ state: 'turning' }} />
        <ButtonMain name="btn_confirm" title="common_ensure" width={260} show={{ state: 'all turned' }} />
      </stack>
    </column>
  </>,
)
