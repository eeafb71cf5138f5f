import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'

/** Small line on a chest that tells its season bonus; its data is the chest id. */
export const ItemSeasonAdd = component(
  { width: 130, height: 34, passThrough: true },
  <Amount
    fill
    size={20}
    icon="loader_seasonAdd_icon"
    picture={icon('sun', 28)}
    text="txt_seasonAdd"
    sample="+20%"
    color="#9df57a"
  />,
)
