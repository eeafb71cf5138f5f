import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Caption } from '../theme/texts'

/** Stands in place of the battle button when no life is left. */
export const ItemRevival = component(
  { width: 608, height: 120 },
  <column fill gap={6}>
    <Caption
      text={['生命不会自动恢复，恢复后继续挑战', "Lives don't come back by themselves"]}
      size={24}
      height={36}
    />
    <row live justify="center" gap={10} height={76}>
      <ButtonSecond name="btn_vip" title={['通行证', 'Pass']} icon={icon('crown', 42)} width={196} />
      <ButtonAd name="btn_ad" title="event_free" width={196} />
      <ButtonCost name="btn_cost" width={196} />
    </row>
  </column>,
)
