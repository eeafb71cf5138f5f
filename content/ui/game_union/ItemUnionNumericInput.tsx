import { component } from '#views'
import { capsule } from '../../art/frames'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { Caption } from '../theme/texts'

/** A number between arrows, or a word in its place. */
export const ItemUnionNumericInput = component(
  { width: 330, height: 58, controllers: { kind: ['number', 'word'] } },
  <>
    <image left={46} right={46} top={6} bottom={6} src={capsule()} />
    <Caption
      name="txt_plugs_title"
      sample="600"
      left={62}
      right={62}
      top={0}
      bottom={0}
      show={{ kind: 'number' }}
    />
    <Caption
      name="txt_plugs_title_1"
      sample="union_enter_type_examine"
      size={24}
      left={62}
      right={62}
      top={0}
      bottom={0}
      show={{ kind: 'word' }}
    />
    <ButtonLeft name="btn_plugs_left2" left={0} center="y" />
    <ButtonRight name="btn_plugs_right2" right={0} center="y" />
  </>,
)
