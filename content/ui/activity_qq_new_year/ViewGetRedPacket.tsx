import { type BoxProps, component } from '#views'
import { glow } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Caption, Title } from '../theme/texts'

/** A pop-up in red, with a picture that stands out above it. */
export const Packet = ({ picture, children, ...box }: BoxProps & { picture: string }) => (
  <column width={500} align="center" gap={12} padding={[0, 24, 40, 24]} {...box}>
    <image left={0} right={0} top={110} bottom={0} src={banner('red')} />
    <stack height={210}>
      <image center src={glow()} width={340} height={340} />
      <image src={icon(picture, 200)} />
    </stack>
    {children}
  </column>
)

export const Sum = ({ sample }: { sample: string }) => (
  <Title name="txt_money_num" sample={sample} size={80} color={theme.tints.gold[0]} />
)

/** What a packet has held. */
export const ViewGetRedPacket = component(
  {},
  <Packet picture="red-envelope">
    <Title text={['恭喜发财！', 'Good fortune!']} />
    <row live width={440} height={104} justify="center" gap={8}>
      <Sum sample="0.58" />
      <Caption text={['元', 'yuan']} size={30} />
    </row>
    <Caption
      name="txt_withdraw"
      sample={['满1.00元即可提现', 'Withdraw from 1.00 yuan']}
      width={440}
      height={44}
    />
    <ButtonMain name="btn_get" title={['收下', 'Keep it']} width={280} />
  </Packet>,
)
