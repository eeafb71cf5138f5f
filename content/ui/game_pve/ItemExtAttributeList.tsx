import { component } from '#views'
import { Quiet } from '../theme/texts'
import { ItemExtAttributeRender } from './ItemExtAttributeRender'

/** What the heroes of one side have gathered. */
export const ItemExtAttributeList = component(
  {
    width: 120,
    height: 200,
    controllers: { is_has: ['nothing gathered', 'something gathered'] },
    sample: { pages: { is_has: 'something gathered' } },
  },
  <>
    <list name="list_extAttribute_me" of={ItemExtAttributeRender} fill scroll={false} sample={2} />
    <Quiet
      text={['无', 'None']}
      align="center"
      left={0}
      right={0}
      top={0}
      height={40}
      show={{ is_has: 'nothing gathered' }}
    />
  </>,
)
