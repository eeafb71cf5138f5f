import { component } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Caption } from '../theme/texts'

/** Head of the super levels, with the offer of their pass. */
export const ItemThemeBoxSuperBottom = component(
  { width: 608, height: 110, controllers: { charge: ['VIP missing', 'super VIP missing', 'bought'] } },
  <row gap={12} padding={[0, 20, 6, 20]}>
    <image fill src={banner('purple')} />
    <image src={icon('crown', 64)} />
    <Caption text="themebox_super_pass" size={30} grow={1} height={44} align={undefined} />
    <ButtonMain
      name="btn_superVIP"
      title="themebox_unlock"
      width={180}
      height={66}
      show={{ charge: ['VIP missing', 'super VIP missing'] }}
    />
  </row>,
)
