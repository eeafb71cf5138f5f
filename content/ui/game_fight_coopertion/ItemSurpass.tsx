import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemHead } from '../basic_component/ItemHead'
import { punch } from '../theme/battle'
import { Caption, Count } from '../theme/texts'

/** Whom the player is about to overtake in the championship. */
export const ItemSurpass = component(
  { width: 366, height: 52, transitions: { overtaken: punch(undefined, 1.35, 420) } },
  <>
    <image fill src={capsule()} />
    <image src={icon('chequered-flag', 32)} left={12} top={10} />
    <ItemHead name="itemHead" left={48} top={3} width={46} height={46} />
    <Count
      name="txt_name"
      sample="小火龙勇士"
      size={20}
      align={undefined}
      left={102}
      top={8}
      width={160}
      height={36}
    />
    <Caption
      name="txt_round"
      sample={['第38波', 'Wave 38']}
      size={20}
      color={theme.tints.gold[0]}
      right={12}
      top={8}
      width={90}
      height={36}
    />
  </>,
)
