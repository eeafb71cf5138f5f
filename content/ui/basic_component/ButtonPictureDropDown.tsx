import { dropDown } from '../theme/dropDown'

/** Its choices have pictures. */
export const ButtonPictureDropDown = dropDown(true)
