import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPictureDropDown } from '../basic_component/ButtonPictureDropDown'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { ItemFightValueRight } from '../basic_component/ItemFightValueRight'
import { ItemMoney } from '../basic_component/ItemMoney'
import { HostBelow } from '../theme/Host'
import { Foot, Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ButtonRuneCloset } from './ButtonRuneCloset'
import { ItemRuneStone } from './ItemRuneStone'
import { ItemRuneStonePart } from './ItemRuneStonePart'

const tools = [
  ['btn_shuxingyulan', 'bar-chart', ['属性', 'Bonus']],
  ['btn_citiaoyulan', 'open-book', ['词条', 'Effects']],
  ['btn_down', 'outbox-tray', ['卸下', 'Take out']],
  ['btn_all_down', 'broom', ['全部卸下', 'Take all out']],
  ['btn_draw', 'rune-stone', ['抽取', 'Draw']],
] as const

/** An array's slots over the player's stones; while old runes wait, only the way to convert them. */
export const ViewRuneStoneMain = component(
  {
    width: 640,
    height: 1136,
    controllers: { transform: ['stones', 'old runes'], empty: ['stones', 'none such', 'none yet'] },
  },
  <Page
    title="rune_stone_title"
    head={
      <>
        <ItemMoney name="item_cost_1" width={140} />
        <ItemMoney name="item_cost_2" width={120} />
      </>
    }
  >
    <group name="group_stones" grow={1} gap={8} show={{ transform: 'stones' }}>
      <row gap={8}>
        <list
          name="list_team"
          of={ItemBtnTeam}
          layout="row"
          gap={4}
          grow={1}
          height={80}
          padding={[8, 6, 0, 0]}
          sample={5}
        />
        <ItemFightValueRight name="itemFightValue" />
      </row>
      <column padding={[6, 10, 12, 10]}>
        <image fill src={groove()} />
        <list
          name="list_part"
          of={ItemRuneStonePart}
          layout="grid"
          gap={[0, 12]}
          scroll={false}
          selection="none"
          height={264}
          sample={6}
        />
      </column>
      <row justify="between">
        {tools.map(([name, drawing, title]) => (
          <ButtonIcon name={name} icon={icon(drawing, 76)} title={title} />
        ))}
        <ButtonRuneCloset name="btn_closet" />
      </row>
      <row gap={6}>
        <ButtonPictureDropDown name="combox_part" width={196} />
        <ButtonPictureDropDown name="combox_attr" width={204} />
        <ButtonDropDown name="btn_inlay" width={196} />
      </row>
      <stack grow={1}>
        <image fill src={groove()} />
        <HostBelow hero="statue" thing="rune-stone" bottom={16} />
        <list
          name="list_rune_stone"
          of={ItemRuneStone}
          layout="grid"
          gap={6}
          padding={12}
          selection="none"
          fill
          sample={14}
        />
        <Quiet text={['没有这样的符石', 'No such stones']} size={26} show={{ empty: 'none such' }} />
        <Quiet
          text={['还没有符石，去抽取吧', 'No stones yet. Draw some']}
          size={26}
          show={{ empty: 'none yet' }}
        />
      </stack>
      <Foot justify="between">
        <CheckBoxCommon
          name="checkbox"
          title={['保留各类最优符石', 'Keep the best of each']}
          pages={{ ground: 'dark' }}
          width={340}
        />
        <ButtonMain name="btn_compound" title={['合成', 'Combine']} width={240} />
      </Foot>
    </group>
    <group name="group_transform" center align="center" gap={28} show={{ transform: 'old runes' }}>
      <image src={icon('alembic', 240)} />
      <Caption text="rune_convert_tips_info" width={520} height={90} />
      <ButtonMain name="btn_transform" title={['转换', 'Convert']} width={300} />
    </group>
  </Page>,
)
