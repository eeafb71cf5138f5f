import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { bubble, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { pointer } from '../../art/marks'
import { BLESSING_MULTIPLES } from '../../events/benediction'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { popIn } from '../theme/motion'
import { Body, Caption, Title } from '../theme/texts'

const gem = icon('gem-stone', 84)
const gone = { god_isshow: 'gone' }
/** By multiple: how precious it is. */
const TINTS = ['blue', 'purple', 'gold'] as const

/** A god of wealth with his sayings; once he has been asked, the diamonds that he has left. */
export const itemGodOfWealth = component(
  {
    width: 200,
    height: 340,
    controllers: {
      god_isshow: ['stands', 'gone'],
      show_tips: ['silent', 'speaks'],
      dia_num: ['small', 'middle', 'large'],
    },
    transitions: { showDiaAwardAni: popIn({ child: 'txt_num', ms: 450 }) },
  },
  <>
    <image center="x" top={100} src={glow()} width={240} height={240} alpha={0.6} />
    <ItemBoneBase name="bone_base" center="x" top={160} />
    <image left={18} top={186} rotation={-14} src={gem} show={{ ...gone, dia_num: ['middle', 'large'] }} />
    <image right={18} top={186} rotation={14} src={gem} show={{ ...gone, dia_num: ['middle', 'large'] }} />
    <image center="x" top={126} src={gem} show={{ ...gone, dia_num: 'large' }} />
    <image center="x" top={196} src={gem} show={gone} />
    <Title name="txt_num" sample="+300" center="x" top={280} width={180} height={56} show={gone} />
    <row
      live
      justify="center"
      left={6}
      right={6}
      top={292}
      height={36}
      gap={4}
      show={{ god_isshow: 'stands' }}
    >
      {BLESSING_MULTIPLES.map((times, at) => (
        <stack key={String(times)} name={`strike_${times}`} width={60} height={36}>
          <image fill src={plate(TINTS[at])} />
          <Caption text={[`×${times}`, `×${times}`]} size={20} fill bottom={4} />
        </stack>
      ))}
    </row>
    <stack
      left={0}
      right={0}
      top={10}
      height={92}
      touchable={false}
      show={{ show_tips: 'speaks', god_isshow: 'stands' }}
    >
      <image fill src={bubble('light')} />
      <image center="x" bottom={-12} src={pointer('down')} />
      <Body
        name="txt_beless_tips"
        sample="benediction_say_2"
        size={22}
        align="center"
        width={176}
        height={72}
      />
    </stack>
  </>,
)
