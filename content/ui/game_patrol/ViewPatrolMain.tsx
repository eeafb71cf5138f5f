import { type AutoTransition, component } from '#views'
import { sky } from '../../art/backgrounds'
import { capsule } from '../../art/frames'
import { cloud } from '../../art/homeland'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { SkipBox } from '../theme/drawing'
import { homeBars } from '../theme/home'
import { Caption } from '../theme/texts'
import { hills } from './art'
import { ButtonPatrolPrize } from './ButtonPatrolPrize'
import { ButtonPatrolWay } from './ButtonPatrolWay'
import { ItemPatrol } from './ItemPatrol'
import { ItemPatrolBox } from './ItemPatrolBox'
import { ItemPatrolScenery } from './ItemPatrolScenery'

/** A cloud leaves the screen on the left and comes back from the right. */
function drift(child: string, { left, width, seconds }: (typeof clouds)[number]): AutoTransition {
  const msPerPoint = (seconds * 1000) / (640 + width)
  const at = Math.round((left + width) * msPerPoint)
  return {
    auto: -1,
    page: ['life', 'walking'],
    steps: [
      { child, property: 'move', ms: at, from: [0, 0], to: [-left - width, 0], ease: 'linear' },
      {
        child,
        property: 'move',
        at,
        ms: seconds * 1000 - at,
        from: [640 - left, 0],
        to: [0, 0],
        ease: 'linear',
      },
    ],
  }
}

/** A strip is two screens wide and repeats, so it begins anew unseen. */
const passing = (ms: number, ...children: string[]): AutoTransition => ({
  auto: -1,
  page: ['life', 'walking'],
  steps: children.map(child => ({
    child,
    property: 'move',
    ms,
    from: [0, 0],
    to: [-640, 0],
    ease: 'linear',
    label: `${child} begins`,
  })),
})

const clouds = [
  { left: 60, bottom: 800, width: 150, seconds: 46 },
  { left: 300, bottom: 850, width: 110, seconds: 64 },
]

const walking: AutoTransition = {
  auto: -1,
  page: ['life', 'walking'],
  steps: [
    { child: 'item_avatar', property: 'move', ms: 220, from: [0, 0], to: [0, -12], ease: 'cubicOut' },
    { child: 'item_avatar', property: 'move', at: 220, ms: 200, from: [0, -12], to: [0, 0] },
  ],
}

/** The patrol: the land passes behind the player's figure, and below lie the boxes. */
export const ViewPatrolMain = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { life: ['still', 'walking'] },
    transitions: {
      ...Object.fromEntries(clouds.map((one, i) => [`wind_${i}`, drift(`cloud_${i}`, one)])),
      far: passing(40_000, 'far'),
      near: passing(9000, 'near', 'here', 'next'),
      steps: walking,
    },
  },
  <>
    <image fill src={sky('day')} />
    {clouds.map(({ left, bottom, width }, i) => (
      <image
        name={`cloud_${i}`}
        src={cloud()}
        left={left}
        bottom={bottom}
        width={width}
        height={width * 0.46}
        alpha={0.9}
      />
    ))}
    <image name="far" left={0} bottom={620} src={hills('#9cc7e8', '#7fb0dc', 260)} />
    <image name="near" left={0} bottom={570} src={hills('#7ccb6a', '#3f9450', 170)} />
    <ItemPatrolScenery name="here" left={0} bottom={596} />
    <ItemPatrolScenery name="next" left={640} bottom={596} />
    <image left={0} right={0} bottom={0} height={572} src={sky('night')} />
    <graph left={0} right={0} bottom={548} height={56} color="#e2c08b" />
    <ItemRoleFigure name="item_avatar" left={178} bottom={594} scale={1.55} />
    <ItemPatrol name="item_patrol" right={90} bottom={566} />
    <row left={16} right={16} top={homeBars.top + 8} gap={8} align="start">
      <ButtonPatrolWay name="btn_farm" icon={icon('seedling', 66)} title={['农场', 'Farm']} />
      <ButtonPatrolWay name="btn_buy_vip" forMoney icon={icon('crown', 66)} title={['特权', 'Pass']} />
      <stack grow={1} height={56}>
        <image fill src={capsule()} />
        <Caption
          name="txt_time"
          left={12}
          right={12}
          center="y"
          size={24}
          sample={['已巡逻：7小时59分', 'Patrolled: 7h59m']}
        />
      </stack>
      <ButtonHelp name="btn_info_1" />
    </row>
    <column left={16} top={homeBars.top + 126} gap={4}>
      <ButtonPatrolWay name="btn_rank" icon={icon('trophy', 66)} title={['魅力榜', 'Charm']} />
      <ButtonPatrolWay name="btn_preview" icon={icon('open-book', 66)} title={['图鉴', 'All looks']} />
    </column>
    <column right={16} top={homeBars.top + 76} gap={4}>
      <ButtonPatrolWay name="btn_closet" icon={icon('t-shirt', 66)} title="closet_title" />
      <ButtonPatrolWay name="btn_boutique" icon={icon('ribbon', 66)} title={['衣橱商店', 'Boutique']} />
    </column>
    <column left={24} right={24} bottom={homeBars.bottom + 22} gap={10}>
      <row gap={10}>
        <image src={icon('compass', 60)} />
        <ProgressCommon name="progress" grow={1} />
        <ButtonPatrolPrize name="btn_prize" />
      </row>
      <list
        name="list_box"
        of={ItemPatrolBox}
        layout="row"
        gap={16}
        align="center"
        height={178}
        scroll={false}
        selection="none"
        sample={3}
      />
      <Caption name="txt_info" size={22} height={28} sample="patrol_text_info_reward_info_" />
      <row justify="between">
        <SkipBox name="btn_skip" width={200} />
        <ButtonHelp name="btn_info_2" />
        <ButtonMain name="btn_receive" width={280} sample={{ title: ['开启10个', 'Open 10'] }} />
      </row>
    </column>
  </>,
)
