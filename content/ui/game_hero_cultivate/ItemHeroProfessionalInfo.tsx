import { component } from '#views'
import { bubble } from '../../art/frames'
import { ItemIconInfo } from '../basic_component/ItemIconInfo'

/** What a hero's job and element mean. */
export const ItemHeroProfessionalInfo = component(
  { controllers: { element: ['job only', 'element'] }, sample: [{}, { pages: { element: 'element' } }] },
  <column padding={16}>
    <image fill src={bubble('light')} />
    <ItemIconInfo name="item_job" pages={{ line: 'last row' }} />
    <ItemIconInfo name="item_element" pages={{ line: 'last row' }} show={{ element: 'element' }} />
  </column>,
)
