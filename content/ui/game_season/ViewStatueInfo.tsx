import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { NamedDropList } from '../theme/namedDrops'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A statue and what comes with it. */
export const ViewStatueInfo = component(
  { width: 580, height: 698, controllers: { state_type: ['preview', 'claim'] } },
  <Panel fill tint="purple" head={<loader name="loader_name" height={60} />}>
    <stack grow={1}>
      <image center src={glow()} width={340} height={300} />
      <loader name="loader_statue" width={230} height={230} />
    </stack>
    <Body text="UI_describe_121" align="center" />
    <NamedDropList align="center" />
    <stack height={76}>
      <ButtonSecond name="btn_confirm" title={['确定', 'OK']} width={260} show={{ state_type: 'preview' }} />
      <ButtonMain name="btn_get" title={['领取', 'Claim']} width={260} show={{ state_type: 'claim' }} />
    </stack>
  </Panel>,
)
