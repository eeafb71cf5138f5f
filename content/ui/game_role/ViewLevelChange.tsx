import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemHead } from '../basic_component/ItemHead'
import { popIn } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Heading, Title } from '../theme/texts'
import { ItemLevelFunc } from './ItemLevelFunc'

const pages = ['an unlocked function is open now', 'nothing unlocked, or still locked'] as const
const { gold } = theme.tints

/** The player has risen a level. */
export const ViewLevelChange = component(
  {
    width: 540,
    height: 700,
    controllers: { open: pages },
    transitions: { rise: popIn({ child: 'txt_new_level', at: 300, ms: 400 }) },
    sample: pages.map(open => ({ pages: { open } })),
  },
  <Panel fill tint="gold" title={['等级提升', 'Level up!']} close={false} gap={10}>
    <stack height={150}>
      <image center src={rays(gold[1], 260)} />
      <image center src={glow()} width={220} height={220} />
      <ItemHead name="itemHead" scale={1.4} />
    </stack>
    <row justify="center" gap={12} height={84}>
      <Heading name="txt_old_level" sample="11" size={48} align="center" width={110} height={64} />
      <image src={mark('right', 48, theme.tints.green[0])} />
      <Title
        name="txt_new_level"
        sample="12"
        size={68}
        color={gold[1]}
        stroke={[7, theme.colours.night]}
        width={110}
        height={84}
      />
    </row>
    <stack grow={1} align="stretch">
      <Card fill look="warm" align="center" gap={8} show={{ open: pages[0] }}>
        <Heading text={['新功能开启', 'Now open']} align="center" />
        <list
          name="list_func"
          of={ItemLevelFunc}
          layout="row"
          gap={12}
          align="center"
          scroll={false}
          selection="none"
          width={440}
          height={130}
          sample={3}
        />
      </Card>
      <loader name="loader_func_info" fill sample={icon('party-popper', 160)} show={{ open: pages[1] }} />
    </stack>
    <Foot>
      <ButtonMain name="btn_confirm" title="common_ensure" width={260} />
    </Foot>
  </Panel>,
)
