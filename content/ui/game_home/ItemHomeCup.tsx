import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemLv } from '../basic_component/ItemLv'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Caption } from '../theme/texts'
import { ItemHomeExp } from './ItemHomeExp'
import { ProgressHomeStep } from './ProgressHomeStep'

/** How far the player has come: level and experience, trophies and the way to their next step. */
export const ItemHomeCup = component(
  { width: 518, height: 58 },
  <>
    <ProgressCommon
      name="progress_roleExp"
      left={36}
      top={7}
      width={152}
      height={30}
      pages={{ tint: 'green' }}
      sample={{ title: '' }}
    />
    <ItemHomeExp name="txtExp" left={54} top={6} />
    <ItemLv name="itemLv" left={0} top={5} />
    <image left={200} right={0} top={5} height={48} src={capsule()} />
    <loader name="loader_cup" left={210} top={10} width={38} height={38} src={icon('trophy', 38)} />
    <Caption
      name="txt_cup"
      sample="12,860"
      color={theme.tints.gold[0]}
      left={250}
      top={5}
      width={78}
      height={48}
    />
    <ProgressHomeStep name="progress_exp" left={334} right={46} top={20} />
    <loader name="loader_level" right={2} top={2} width={52} height={52} sample={icon('sports-medal', 52)} />
  </>,
)
