import { component } from '#views'
import { ItemIconInfo } from '../basic_component/ItemIconInfo'
import { Bubble } from '../theme/Bubble'

/** What a hero's job and element mean. */
export const ItemHeroProfessionalInfo = component(
  { controllers: { element: ['job only', 'element'] }, sample: [{}, { pages: { element: 'element' } }] },
  <Bubble>
    <ItemIconInfo name="item_job" pages={{ line: 'last row' }} />
    <ItemIconInfo name="item_element" pages={{ line: 'last row' }} show={{ element: 'element' }} />
  </Bubble>,
)
