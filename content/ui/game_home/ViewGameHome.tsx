import { component } from '#views'
import { dusk, sky } from '../../art/backgrounds'
import { ItemContainer } from '../basic_component/ItemContainer'
import { ItemMoney } from '../basic_component/ItemMoney'
import { homeBars } from '../theme/home'
import { ButtonHomeSetting } from './ButtonHomeSetting'
import { ItemHomeCup } from './ItemHomeCup'
import { ItemHomeUserInfo } from './ItemHomeUserInfo'
import { PanelButtons } from './PanelButtons'

/** Shell of the home: the page of the chosen tab, under the top bar and the bar of tabs. */
export const ViewGameHome = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: { state_bg: ['normal background', 'guild background'] },
  },
  <>
    <image
      name="img_bg"
      fill
      src={sky('night')}
      on={{ state_bg: { 'guild background': { src: sky('deep') } } }}
    />
    <ItemContainer name="view_container" fill />
    <group name="top_bar" left={0} right={0} top={0} height={homeBars.top}>
      <image left={0} right={0} top={0} height={170} src={dusk('top')} alpha={0.6} touchable={false} />
      <ItemHomeUserInfo name="panel_userInfo" left={12} top={12} />
      <ItemMoney name="item_gold" left={310} top={14} width={164} />
      <ItemMoney name="item_dimand" left={482} top={14} width={146} />
      <ItemHomeCup name="item_cup" left={110} top={65} />
      <ButtonHomeSetting name="btn_setting" right={9} top={65} hidden />
    </group>
    <PanelButtons name="panel_button" left={0} right={0} bottom={0} />
    <graph name="topUILayer" fill touchable={false} />
  </>,
)
