import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Chip, Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** A lucky box: taken for a video, or given up. */
export const ViewLuckyTime = component(
  { controllers: { is_buy_luxury_card: ['no luxury card', 'luxury card active'] } },
  <Panel title={['幸运时刻', 'Lucky time']} tint="green" close={false}>
    <stack height={240}>
      <image fill src={banner('blue')} />
      <image center src={rays('#ffcf3e', 240)} width={236} height={236} />
      <Host center hero="pixiu" thing="wrapped-gift" />
      <image left={120} top={20} src={icon('four-leaf-clover', 64)} rotation={-14} />
      <image right={130} bottom={10} src={icon('four-leaf-clover', 48)} rotation={18} />
      <ButtonIcon
        name="btn_luxury_card"
        title={['月卡', 'Month card']}
        icon={icon('credit-card', 76)}
        right={20}
        top={4}
        show={{ is_buy_luxury_card: 'no luxury card' }}
      />
    </stack>
    <Body name="txt_info" text="lucky_time_txt" align="center" height={72} />
    <DropList align="center" />
    <Chip width={300} alignSelf="center">
      <Body text={['今日剩余', 'Left today']} size={24} />
      <Heading name="txt_num" sample="3" />
    </Chip>
    <row justify="center" gap={16}>
      <ButtonSecond name="btn_giveUp" title={['不用了', 'No, thanks']} width={210} />
      <ButtonAd name="btn_try" title={['领取', 'Claim']} width={280} />
    </row>
  </Panel>,
)
