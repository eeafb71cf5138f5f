import { component } from '#views'
import { banner } from '../../art/frames'
import { ButtonAd } from '../basic_component/ButtonAd'
import { Amounts, rewardCounts } from '../theme/results'
import { Caption, Count } from '../theme/texts'

/** One more reward for watching a video. */
export const PanelAddAdditional = component(
  {
    width: 600,
    height: 200,
    controllers: { reward_num: rewardCounts },
    sample: { pages: { reward_num: '3 rewards' } },
  },
  <column fill padding={[20, 24, 20, 24]} gap={6}>
    <image fill src={banner('navy')} />
    <Caption name="txt_extra" sample="UI_describe_78" size={28} height={44} />
    <row justify="between">
      <Amounts justify="start" />
      <ButtonAd name="btn_ad" title={['观看', 'Watch']} width={190} />
    </row>
    <row live justify="center" alignSelf="end" width={190} height={26} gap={2}>
      <Count name="txt_num" sample="2" />
      <Count text={['/', '/']} />
      <Count name="txt_numMax" sample="3" />
    </row>
  </column>,
)
