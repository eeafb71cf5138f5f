import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemLiveHero } from '../basic_component/ItemLiveHero'
import { endStart } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { Sheet } from '../theme/Panel'
import { byQuality, qualities } from '../theme/pages'
import { Body, Heading, Title } from '../theme/texts'

const child = 'item_hero'

/** A tutorial battle was won: the new hero flies in from `pos_1` or `pos_2`. */
export const ViewPvpRewardHero = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: { quality: qualities },
    sample: { pages: { quality: 'orange' } },
    transitions: {
      show: [
        ...endStart('card'),
        { child, property: 'move', ms: 600, from: [0, 0], to: [0, 0], ease: 'cubicOut', label: 'startPos' },
        { child, property: 'scale', ms: 600, from: [0.2, 0.2], to: [1, 1], ease: 'backOut' },
      ],
    },
  },
  <>
    <Backdrop name="rays" />
    <column center width={640} height={1136}>
      <Title
        text={['胜利！', 'Victory!']}
        color={theme.tints.gold[0]}
        center="x"
        top={60}
        width={600}
        height={80}
        size={64}
      />
      <Title
        text={['新英雄加入！', 'A new hero joins you!']}
        center="x"
        top={142}
        width={600}
        height={60}
        size={38}
      />
      <image center="x" top={160} src={glow(undefined, 240)} width={480} height={480} />
      <graph name="pos_1" left={180} top={165} width={1} height={1} />
      <graph name="pos_2" left={460} top={-60} width={1} height={1} />
      <ItemLiveHero name={child} center="x" top={270} />
      <Sheet name="card" center="x" top={610} width={560} padding={[24, 24, 26, 24]}>
        <row gap={20}>
          <stack width={108} height={108}>
            <image fill src={cell('orange')} on={byQuality()} />
            <loader
              name="loader_icon"
              width={84}
              height={84}
              margin={[0, 0, 6, 0]}
              sample={icon('panda', 140)}
            />
          </stack>
          <column grow={1} gap={4}>
            <Heading name="text_name" size={34} height={46} sample="hero_name_110" />
            <Body name="text_desc" size={24} fit="height" most={116} height={116} sample="hero_info_110" />
          </column>
        </row>
      </Sheet>
      <ButtonMain name="btn_ensure" title="common_ensure" center="x" bottom={170} width={320} height={84} />
    </column>
  </>,
)
