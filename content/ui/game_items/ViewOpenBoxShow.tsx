import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { Backdrop } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemHeroCard } from './ItemHeroCard'

/** A chest opens, and its heroes come out card by card. A special one comes with a flash and a quake. */
export const ViewOpenBoxShow = component(
  {
    width: 640,
    height: 1136,
    controllers: { special: ['normal chest', 'special chest'] },
    transitions: {
      special_show: [
        { child: 'flash', property: 'alpha', at: 900, ms: 60, from: [0], to: [1] },
        { child: 'flash', property: 'alpha', at: 960, ms: 500, from: [1], to: [0] },
        { child: 'itemBox', property: 'shake', at: 300, ms: 900, to: [14] },
      ],
      legend: [
        { child: 'flash', property: 'alpha', ms: 500, from: [0.9], to: [0] },
        ...['itemBox', 'itemCard'].map(child => ({ child, property: 'shake' as const, ms: 500, to: [12] })),
      ],
    },
  },
  <>
    <Backdrop name="rays" />
    <graph name="mask" fill color="#000000" opacity={0.2} />
    <stack center width={640} height={1000} touchable={false}>
      <graph name="itemHero" left={320} top={300} width={1} height={1} />
      <graph name="itemBox" left={320} top={880} width={1} height={1} />
      <ItemHeroCard name="itemCard" center="x" top={80} />
      <Caption
        name="txt_left"
        sample={['剩余3张', '3 cards left']}
        center="x"
        top={900}
        width={300}
        height={40}
      />
    </stack>
    <graph name="flash" fill color="#fff3c4" alpha={0} touchable={false} />
    <CheckBoxCommon
      name="nomore_checkbox"
      title={['本次登录不再播放', 'Skip until next login']}
      pages={{ ground: 'dark' }}
      left={24}
      bottom={30}
      width={330}
    />
    <ButtonSecond name="btn_skip" title="UI_describe_147" right={24} bottom={24} width={240} height={66} />
  </>,
)
