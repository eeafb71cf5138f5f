import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { PanelChampionShip } from './PanelChampionShip'
import { PanelFirstWin } from './PanelFirstWin'
import { PanelMatchButton } from './PanelMatchButton'
import { PanelOperate } from './PanelOperate'
import { PanelSpeedUp } from './PanelSpeedUp'

const Figure = ({
  name,
  picture,
  text,
}: {
  name: string
  picture: string
  text: readonly [string, string]
}) => (
  <row grow={1} gap={8} justify="center">
    <image src={icon(picture, 52)} />
    <column width={116}>
      <Heading name={name} sample="16/16" size={30} height={38} />
      <Note text={text} size={18} height={24} />
    </column>
  </row>
)

/** Where a co-op battle is prepared. */
export const ViewSelectCooperation = component(
  { controllers: { scene_buff: ['no season buffs', 'season buffs'] } },
  <Panel title={['合作模式', 'Co-op']} width={616} padding={[14, 4, 14, 4]}>
    <column align="center" gap={8}>
      <row width={576} height={72}>
        <Figure name="txt_best" picture="water-wave" text={['最佳波数', 'Best wave']} />
        <Figure name="txt_num" picture="handshake" text={['剩余次数', 'Battles left']} />
        <Figure name="txt_reward_times" picture="wrapped-gift" text={['剩余奖励', 'Rewards left']} />
      </row>
      <PanelFirstWin name="panel_firstWin" />
      <column live height={442} gap={8} justify="center" align="center">
        <PanelChampionShip name="panel_championship" />
        <ItemHeroList name="item_hero_list" height={146} />
        <PanelOperate name="panel_operate" />
        <row live width={576} height={60} justify="center" gap={12}>
          <PanelSpeedUp name="panel_speedup" />
          <CheckBoxCommon
            name="check_double"
            title={['周卡双倍，计两场', 'Double, for 2 battles']}
            width={280}
          />
        </row>
      </column>
      <PanelMatchButton name="panel_button" />
      <ButtonIcon
        name="loader_buff"
        title={['赛季', 'Season']}
        icon={icon('fire', 76)}
        left={0}
        top={-106}
        scale={0.75}
        show={{ scene_buff: 'season buffs' }}
      />
      <ItemPartnerDrop name="itemPartnerDrop" left={96} top={-90} hidden />
    </column>
  </Panel>,
)
