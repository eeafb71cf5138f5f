import { component } from '#views'
import { bubble } from '../../art/frames'
import { ItemIconInfo } from '../basic_component/ItemIconInfo'

/** What a hero's job means. */
export const ItemHeroProfessionalInfo = component(
  {},
  <column padding={16}>
    <image fill src={bubble('light')} />
    <ItemIconInfo name="item_job" pages={{ line: 'last row' }} />
  </column>,
)
