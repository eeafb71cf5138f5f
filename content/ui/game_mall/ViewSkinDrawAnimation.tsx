import { component, type Step } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { picture } from '../../art/svg'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemLiveHero } from '../basic_component/ItemLiveHero'
import { CellCount, QualityFrame } from '../theme/cells'
import { fadeIn, fadeOut, popIn, wiggle } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { allQualities } from '../theme/pages'
import { Caption, Quiet, Title } from '../theme/texts'

const stages = ['ball', 'card', 'hero', 'skin'] as const
const onStage = { stage: ['hero', 'skin'] }
const SKINS = ['blue', 'purple', 'orange', 'red'] as const
const turn = (child: string, ms: number, to: number): Step => ({
  child,
  property: 'rotation',
  ms,
  from: [0],
  to: [to],
})

/** Half of the stage, with a little to spare. */
const CURTAIN = 330

/** Red cloth in folds. */
const curtain = () =>
  picture(
    'curtain',
    CURTAIN,
    64,
    `<defs><linearGradient id="fold" x2="${1 / 6}" spreadMethod="reflect"><stop stop-color="#7a1020"/><stop offset="1" stop-color="#e2304c"/></linearGradient></defs><rect width="${CURTAIN}" height="64" fill="url(#fold)"/>`,
  )

const draw = (child: string, aside: number): Step => ({
  child,
  property: 'move',
  ms: 900,
  from: [0, 0],
  to: [aside, 0],
  ease: 'circIn',
})

/** The show after a skin draw: a ball spins, cards turn, and a skin that stays gets the stage and a light of its quality. */
export const ViewSkinDrawAnimation = component(
  {
    width: 640,
    height: 1136,
    controllers: { stage: stages, quality: allQualities, btn_num: ['confirm', 'with flaunt'] },
    transitions: {
      spin: [...popIn({ child: 'item_spin_ball' }), turn('item_spin_ball', 900, 1080)],
      showDrawOneAni: [
        { child: 'ItemSkinCard', property: 'scale', ms: 260, from: [0, 1.1], to: [1, 1], ease: 'backOut' },
      ],
      showHeroAni_1: [
        draw('curtain_left', -CURTAIN),
        draw('curtain_right', CURTAIN),
        ...fadeIn({ child: 'item_hero', ms: 300 }),
        ...wiggle({ child: 'item_hero', at: 800, ms: 600 }),
        { child: 'item_gather_light', property: 'alpha', ms: 0, to: [0] },
        ...fadeIn({ child: 'item_gather_light', at: 800, ms: 200 }),
        {
          child: 'item_gather_light',
          property: 'scale',
          at: 800,
          ms: 600,
          from: [2.4, 2.4],
          to: [0.3, 0.3],
          ease: 'circIn',
        },
      ],
      showHeroAni_2: [
        {
          child: 'itemLight',
          property: 'scale',
          ms: 500,
          from: [0.2, 0.2],
          to: [2.6, 2.6],
          ease: 'cubicOut',
        },
        ...fadeOut({ child: 'itemLight', at: 100, ms: 500 }),
        ...popIn({ child: 'item_hero', ms: 420 }),
        ...popIn({ child: 'txt_name', at: 300 }),
        ...popIn({ child: 'stars', at: 500 }),
        ...fadeIn({ child: 'txt_kept', at: 700 }),
      ],
      shine: { auto: -1, steps: [turn('itemCycliclight', 14_000, 360)], page: ['stage', 'skin'] },
    },
    sample: stages.map(stage => ({ pages: { stage, quality: 'orange' } })),
  },
  <>
    <Backdrop name="deep" />
    <image
      center
      src={rays('#7fa4ff')}
      width={1200}
      height={1200}
      show={{ stage: ['ball', 'card', 'hero'] }}
    />
    <group name="itemCycliclight" center width={1000} height={1000} show={{ stage: 'skin' }}>
      {SKINS.map(quality => (
        <image fill src={rays(theme.quality[quality])} show={{ quality }} />
      ))}
      {/* The best shine twice. */}
      <image
        center
        src={rays(theme.tints.gold[0])}
        width={700}
        height={700}
        show={{ quality: ['orange', 'red'] }}
      />
    </group>
    <image center src={glow(theme.colours.white)} width={560} height={560} />
    <image name="item_spin_ball" center src={icon('mirror-ball', 280)} show={{ stage: 'ball' }} />
    <group
      name="ItemSkinCard"
      center
      width={280}
      height={360}
      align="center"
      justify="center"
      show={{ stage: 'card' }}
    >
      <QualityFrame pages={allQualities} />
      <loader name="loader_award_card" width={210} height={210} sample={icon('scarf', 210)} />
      <Caption
        name="txt_time_limit"
        sample={['7天', '7 days']}
        size={24}
        left={10}
        right={10}
        top={14}
        height={34}
      />
      <CellCount size={72} left={14} right={16} bottom={18} height={84} />
    </group>
    <ItemLiveHero name="item_hero" center pages={{ size: 'large' }} show={onStage} />
    <image name="item_gather_light" center src={glow()} width={420} height={420} show={{ stage: 'hero' }} />
    <image
      name="itemLight"
      center
      src={glow(theme.colours.white)}
      width={420}
      height={420}
      show={{ stage: 'skin' }}
    />
    <image
      name="curtain_left"
      left={0}
      top={0}
      bottom={0}
      width={CURTAIN}
      src={curtain()}
      show={{ stage: 'hero' }}
    />
    <image
      name="curtain_right"
      right={0}
      top={0}
      bottom={0}
      width={CURTAIN}
      src={curtain()}
      show={{ stage: 'hero' }}
    />
    <column center="x" bottom={250} gap={4} width={560}>
      <row name="stars" live justify="center" gap={4} height={44} show={{ stage: 'skin' }}>
        {SKINS.map((_, at) => (
          <image src={icon('star', 40)} show={{ quality: SKINS.slice(at) }} />
        ))}
      </row>
      <Title
        name="txt_name"
        sample={['暗夜忍者', 'Night ninja']}
        height={56}
        show={{ stage: ['card', 'skin'] }}
      />
      <stack height={36}>
        <Caption
          name="txt_kept"
          sample="mall_skin_again"
          width={560}
          color={theme.tints.gold[0]}
          show={{ stage: 'skin' }}
        />
        <Quiet
          name="txt_place"
          sample="3/10"
          size={24}
          align="center"
          width={400}
          height={34}
          show={{ stage: 'card' }}
        />
      </stack>
    </column>
    <graph name="mask" fill />
    <row live center="x" bottom={130} width={600} gap={16} justify="center" show={{ stage: 'skin' }}>
      <ButtonSecond name="btn_flaunt" title={['炫耀', 'Show off']} show={{ btn_num: 'with flaunt' }} />
      <ButtonMain name="btn_confirm" title="common_ensure" width={240} />
    </row>
    <ButtonSecond
      name="skipBtn"
      title={['跳过', 'Skip']}
      right={20}
      top={40}
      width={150}
      height={60}
      show={{ stage: ['ball', 'card'] }}
    />
  </>,
)
