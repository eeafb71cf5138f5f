import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { energy, flash } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { flare, punch, swing } from '../theme/battle'
import { ButtonFace, OnButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'
import { ProgressSummon } from './ProgressSummon'

const summons = { recover: 'summon button' }
const ready = { ...summons, isGray: 'affordable' }
const waiting = { ...summons, isGray: 'too little energy' }
const recycles = { recover: 'recycle area' }

/** The summon button. While energy lacks it fills up; it glows when it is full, and takes a carried hero back. */
export const ItemPVPRandomDice = button(
  {
    width: 216,
    height: 82,
    press: 0.94,
    sound: false,
    controllers: {
      isGray: ['affordable', 'too little energy'],
      recover: ['summon button', 'recycle area'],
    },
    transitions: {
      breathe: {
        auto: -1,
        page: ['isGray', 'affordable'],
        steps: swing('halo', 'alpha', [0.25], [0.9], 650),
      },
      call: [
        ...flare('light', 0.4, 300),
        { child: 'aura', property: 'visible', ms: 0, to: [1] },
        { child: 'aura', property: 'scale', ms: 800, from: [0.8, 0.8], to: [1.25, 1.25], ease: 'quadOut' },
        { child: 'aura', property: 'alpha', ms: 800, from: [1], to: [0], ease: 'quadIn' },
        { child: 'aura', property: 'visible', at: 800, ms: 0, to: [0] },
        { property: 'scale', ms: 180, from: [1, 1], to: [1.14, 1.14], ease: 'quadOut' },
        { property: 'scale', at: 180, ms: 420, from: [1.14, 1.14], to: [1, 1], ease: 'backOut' },
      ],
      ready: [...punch(undefined, 1.08, 300), ...flare('light', 0.6, 300)],
      summon: [...punch(undefined, 1.1, 240), ...punch('sp', 1.3, 300), ...flare('light', 0.75, 220)],
    },
    sample: [{}, { pages: waiting }, { pages: recycles }],
  },
  <>
    <image name="halo" center src={glow(theme.tints.green[0])} width={330} height={150} show={ready} />
    <image name="aura" center src={glow(theme.tints.gold[0])} width={340} height={190} hidden />
    <ButtonFace tint="green" show={ready} />
    <ButtonFace tint="grey" show={waiting} />
    <ButtonFace tint="red" show={recycles} />
    <ProgressSummon name="progress" left={18} right={18} bottom={13} show={waiting} on={pressed} />
    <OnButton>
      <Caption text={['召唤', 'Summon']} size={25} show={summons} on={pressed} />
      <image src={energy()} width={26} height={26} margin={[0, -8, 0, -6]} show={summons} on={pressed} />
      <Caption name="sp" sample="120" size={30} show={summons} on={pressed} />
      <image src={icon('wastebasket', 44)} show={recycles} />
      <Caption text={['回收', 'Recycle']} size={30} show={recycles} />
    </OnButton>
    <image name="light" fill src={flash()} hidden />
  </>,
)
