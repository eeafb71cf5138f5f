import { component, type Step } from '#views'
import { icon } from '../../art/icons'
import { opening, titleHeroes } from '../../load/opening'
import { theme } from '../../theme'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonStart } from '../basic_component/ButtonStart'
import { toAndFro } from '../theme/motion'
import { Scenery } from '../theme/Scenery'
import { STATES, StateLamp } from '../theme/StateLamp'
import { Caption, Count, Quiet } from '../theme/texts'
import { ButtonServe } from './ButtonServe'
import { ItemTitleClouds } from './ItemTitleClouds'

const BREATH_MS = 1200

/** Only upwards: below each hero lies the same one, painted. */
const breath = (at: number): Step[] => {
  const ms = 2300 + at * 190
  const child = `hero_${at}`
  return [
    ...toAndFro({ child, property: 'scale' }, ms, [1, 1], [1, 1.035]),
    ...toAndFro({ child, property: 'move' }, ms, [0, 0], [0, -0.0175 * titleHeroes[at].size]),
  ]
}

/** The title screen: the chosen zone, the way to the others, and the way in. */
export const ViewGameServeChoose = component(
  {
    ...theme.stage,
    controllers: { serve_state: STATES },
    transitions: {
      breathe: {
        auto: -1,
        steps: toAndFro({ child: 'btn_begin', property: 'scale' }, BREATH_MS, [1, 1], [1.03, 1.03]),
      },
      ...Object.fromEntries(titleHeroes.map((_, at) => [`breath_${at}`, { auto: -1, steps: breath(at) }])),
    },
    sample: { pages: { serve_state: 'smooth' }, btn_begin: { title: 'servechoose_btn_begin' } },
  },
  <>
    <Scenery sample={opening('chinese')} />
    <stack center width={theme.stage.width} height={theme.tallest} touchable={false}>
      <ItemTitleClouds />
      {titleHeroes.map(({ left, top, size }, at) => (
        <loader name={`hero_${at}`} left={left} top={top} width={size} height={size} />
      ))}
    </stack>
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
          'Play in moderation, take breaks\nand never share your password.',
        ]}
      />
    </column>
  </>,
)
