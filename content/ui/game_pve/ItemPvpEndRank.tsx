import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { gradeBadge } from '../../art/badges'
import { capsule, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { fadeIn, fadeOut, popIn, wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'

const { tints } = theme
const streak = { streak: 'streak' }
const risen = { step: 'risen' }
const GROWS_MS = 600
const SHRINKS_AT = 1500

/** The player's trophies as they change, the streak, and the way to the ladder's next step. */
export const ItemPvpEndRank = component(
  {
    width: 600,
    height: 146,
    passThrough: true,
    controllers: {
      change: ['none', 'gain', 'loss'],
      streak: ['no streak', 'streak'],
      step: ['as before', 'risen'],
    },
    transitions: {
      rise: {
        auto: 1,
        page: ['step', 'risen'],
        steps: [
          ...['badge_light', 'badge_rays'].flatMap(child => [
            {
              child,
              property: 'scale' as const,
              ms: GROWS_MS,
              from: [0.2, 0.2],
              to: [1, 1],
              ease: 'cubicOut' as const,
            },
            ...fadeIn({ child, ms: 200 }),
            ...fadeOut({ child, at: SHRINKS_AT }),
          ]),
          { child: 'badge_rays', property: 'rotation', ms: SHRINKS_AT + 240, from: [0], to: [60] },
          {
            child: 'loader_badge',
            property: 'scale',
            ms: GROWS_MS,
            from: [1, 1],
            to: [2, 2],
            ease: 'backOut',
          },
          ...wiggle({ child: 'loader_badge', at: GROWS_MS }),
          {
            child: 'loader_badge',
            property: 'scale',
            at: SHRINKS_AT,
            ms: 260,
            from: [2, 2],
            to: [1, 1],
            ease: 'cubicInOut',
          },
          ...['img_risen', 'txt_risen'].flatMap(child => popIn({ child, at: 200 })),
        ],
      },
    },
    sample: [{ pages: { change: 'gain', ...streak, ...risen } }, { pages: { change: 'loss' } }],
  },
  <column fill gap={6} align="center">
    <row width={460} height={62}>
      <image fill src={capsule()} />
      <row live grow={1} gap={10} justify="center">
        <image src={icon('trophy', 44)} />
        <Caption name="txt_score" sample="1286" size={36} />
        <Caption
          name="txt_change"
          sample="+30"
          size={32}
          color={tints.green[0]}
          on={{ change: { loss: { color: tints.red[0] } } }}
          show={{ change: ['gain', 'loss'] }}
        />
        <image src={icon('fire', 40)} show={streak} />
        <Caption name="txt_streak" sample={['12连胜', '12 in a row']} size={24} show={streak} />
      </row>
    </row>
    <row width={504} height={78}>
      <ProgressCommon name="progress_step" left={64} right={0} bottom={6} pages={{ tint: 'gold' }} />
      <image
        name="badge_light"
        src={glow(tints.gold[0])}
        left={-81}
        top={-81}
        width={240}
        height={240}
        alpha={0}
        touchable={false}
      />
      <image
        name="badge_rays"
        src={rays(tints.gold[0], 260)}
        left={-91}
        top={-91}
        width={260}
        height={260}
        alpha={0}
        touchable={false}
      />
      <loader name="loader_badge" width={78} height={78} sample={gradeBadge('#c9814a', 'dagger', 2)} />
      <Caption
        name="txt_grade"
        sample="grade_platinum"
        size={24}
        align={undefined}
        left={88}
        top={4}
        width={240}
        height={32}
      />
      <image name="img_risen" right={0} top={2} width={140} height={36} src={plate('green')} show={risen} />
      <Caption
        name="txt_risen"
        text={['晋级！', 'Promoted!']}
        size={22}
        right={6}
        top={3}
        width={128}
        height={30}
        show={risen}
      />
    </row>
  </column>,
)
