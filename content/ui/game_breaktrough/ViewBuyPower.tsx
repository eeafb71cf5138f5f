import { type Children, component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const Offer = ({ kind, size, children }: { kind: string; size: number; children: Children }) => (
  <Card grow={1} align="center" gap={6} padding={[16, 12, 22, 12]}>
    <stack height={130} width={200}>
      <image center src={glow()} width={170} height={170} />
      <image center src={icon('high-voltage', size)} />
    </stack>
    <Heading name={`txt_${kind}_power`} sample="x20" size={38} align="center" width={200} height={48} />
    <Note
      name={`txt_${kind}_times`}
      sample={['今日免费：2次', 'Free today: 2']}
      align="center"
      width={220}
      height={32}
    />
    {children}
  </Card>
)

/** Stamina for a video or for diamonds. */
export const ViewBuyPower = component(
  {},
  <Panel title={['补充体力', 'More stamina']}>
    <row gap={16}>
      <Offer kind="free" size={90}>
        <ButtonAd name="btn_free" title="event_free" />
      </Offer>
      <Offer kind="cost" size={124}>
        <ButtonExchange name="btn_cost" />
      </Offer>
    </row>
  </Panel>,
)
