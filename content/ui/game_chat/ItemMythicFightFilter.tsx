import { component } from '#views'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'

/** Key, level and power of the rooms that are listed. */
export const ItemMythicFightFilter = component(
  { width: 608, height: 76 },
  <row fill gap={8}>
    {['btn_key', 'btn_level', 'btn_fight'].map(name => (
      <ButtonDropDown name={name} grow={1} />
    ))}
  </row>,
)
