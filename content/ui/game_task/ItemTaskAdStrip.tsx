import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemTaskStep } from './ItemTaskStep'

/** Prizes for the videos watched today. */
export const ItemTaskAdStrip = component(
  { width: 540, height: 236 },
  <Card fill gap={10} padding={[12, 14, 14, 14]}>
    <row gap={8} height={76}>
      <image src={icon('popcorn', 56)} />
      <Heading
        name="txt_num"
        sample={['今日已看视频：3', 'Videos today: 3']}
        size={24}
        grow={1}
        height={40}
      />
      <ButtonAd name="btn_video" title={['观看', 'Watch']} width={180} />
    </row>
    <list
      name="list_step"
      of={ItemTaskStep}
      layout="row"
      scroll={false}
      align="center"
      gap={8}
      selection="none"
      height={124}
      sample={5}
    />
  </Card>,
)
