import { component } from '#views'
import { capsule, strip } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { battleBars } from '../theme/battle'
import { Caption, Title } from '../theme/texts'
import { Bag } from '../theme/trials'
import { ButtonPause } from './ButtonPause'

/** Trophy level, clock, fight value and bag. Its bar covers the one that a second player would have. */
export const ViewFightShowInfo = component(
  {
    width: 640,
    height: 270,
    passThrough: true,
    controllers: { is_show_equip: ['bag closed', 'bag open'] },
    sample: { pages: { is_show_equip: 'bag open' } },
  },
  <>
    <image left={0} right={0} top={0} height={battleBars.top} src={strip('top')} />
    <ProgressCommon name="progress_exp" left={66} top={24} width={390} pages={{ tint: 'gold' }} />
    <image src={icon('trophy', 66)} left={12} top={8} />
    <Caption name="txt_exp_lv" sample="12" size={28} left={20} top={14} width={50} height={36} />
    <ButtonPause name="button_pause" right={10} top={12} />
    <image src={capsule()} center="x" top={98} width={190} height={66} />
    <Title name="txt_last_time" sample="02:48" size={46} center="x" top={100} width={170} height={60} />
    <Amount
      held
      left={16}
      top={108}
      width={180}
      picture={icon('crossed-swords', 36)}
      text="txt_fight_value"
      sample="12,680"
    />
    <Amount
      held
      right={16}
      top={108}
      width={180}
      picture={icon('chequered-flag', 36)}
      text="txt_percent"
      sample="56%"
    />
    <Bag name="list_equip" center="x" top={176} width={540} show={{ is_show_equip: 'bag open' }} />
  </>,
)
