import { component } from '#views'
import { theme } from '../../theme'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ItemFightBlood } from '../game_pve/ItemFightBlood'
import { battleBars } from '../theme/battle'
import { ButtonFightSpeed } from './ButtonFightSpeed'
import { ViewFightShowInfo } from './ViewFightShowInfo'

/** Lies over the bars of a roguelike battle. */
export const ViewGameFightPve = component(
  { ...theme.stage, passThrough: true },
  <>
    <ViewFightShowInfo name="item_info" left={0} right={0} top={0} />
    <ButtonFightSpeed name="button_speed" right={80} top={12} />
    <ItemFightBlood name="blood_me" left={12} bottom={battleBars.bottom - 74} touchable={false} />
    <ItemContainer name="topLayer_container" fill touchable={false} />
  </>,
)
