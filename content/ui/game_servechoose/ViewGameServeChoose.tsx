import { component } from '#views'
import { icon } from '../../art/icons'
import { opening } from '../../load/opening'
import { theme } from '../../theme'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonStart } from '../basic_component/ButtonStart'
import { Scenery } from '../theme/Scenery'
import { STATES, StateLamp } from '../theme/StateLamp'
import { Caption, Count, Quiet } from '../theme/texts'
import { ButtonServe } from './ButtonServe'

/** The title screen: the chosen zone, the way to the others, and the way in. */
export const ViewGameServeChoose = component(
  {
    ...theme.stage,
    controllers: { serve_state: STATES },
    sample: { pages: { serve_state: 'smooth' }, btn_begin: { title: 'servechoose_btn_begin' } },
  },
  <>
    <Scenery sample={opening()} />
    <Count name="txt_version" align={undefined} left={14} top={10} width={200} sample="3.1.1" />
    <ButtonIcon
      name="btn_annoucement"
      title="servechoose_btn_annoucement"
      icon={icon('loudspeaker', 76)}
      right={12}
      bottom={82}
    />
    <column left={0} right={0} bottom={16} align="center" gap={16}>
      <stack width={540} height={92}>
        <ButtonServe name="btn_select" title="servechoose_btn_select" />
        <row left={18} right={166} top={0} bottom={0} gap={14} touchable={false}>
          <StateLamp controller="serve_state" textName="txt_serve_state" />
          <column live grow={1} height={80} justify="center">
            <Caption name="txt_serve_name" size={30} align={undefined} height={42} sample="1区 翠绿草原" />
            <Quiet name="txt_role" height={28} sample="勇敢的骑士  Lv.12" />
          </column>
        </row>
      </stack>
      <ButtonStart name="btn_begin" />
      <Quiet
        name="txt_licence1"
        size={18}
        align="center"
        width={600}
        height={50}
        text={[
          '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
          'Play in good measure, take breaks,\nand never tell anybody your password.',
        ]}
      />
    </column>
  </>,
)
