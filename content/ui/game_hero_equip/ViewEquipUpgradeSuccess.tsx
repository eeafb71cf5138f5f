import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemAttr } from '../basic_component/ItemAttr'
import { popIn } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemForgeStar } from './ItemForgeStar'

/** Celebrates a forged star or a completed relic. */
export const ViewEquipUpgradeSuccess = component(
  { transitions: { play: popIn({ child: 'loader_icon', at: 150, ms: 400 }) } },
  <Panel titleName="txt_title" sample="equip_forged" tint="gold" close={false} gap={8}>
    <stack height={220}>
      <image center src={rays(theme.tints.gold[1])} width={280} height={280} />
      <loader name="loader_icon" width={170} height={170} sample={icon('axe', 170)} />
    </stack>
    <Heading name="txt_name" sample="Mithril Boomerang" align="center" height={40} />
    <stack height={64} align="stretch">
      <list
        name="list_star"
        of={ItemForgeStar}
        layout="row"
        align="center"
        gap={8}
        scroll={false}
        height={52}
        sample={2}
      />
      <Body name="txt_info" sample="" size={23} color={theme.tints.purple[1]} align="center" fill />
    </stack>
    <list name="list_attr" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
    <Foot>
      <ButtonMain name="btn_close" title="common_ensure" width={280} />
    </Foot>
  </Panel>,
)
