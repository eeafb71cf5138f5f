/*
 * Drop-down button with the default choices; passing `true` gives them pictures.
 */
import { dropDown } from '../theme/dropDown'

export const ButtonDropDown = dropDown()
