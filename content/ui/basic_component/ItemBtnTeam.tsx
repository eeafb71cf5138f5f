/*
 * Builds a radio tab from a coloured face, a number and small marks around its edge. The face is
 * navy, turns blue when the tab is on and has a gold look for a key team. `index`, `set`, `lock`
 * and `special` each steer their own part, so a locked tab can also carry the exclamation mark.
 * `button` from the frames is imported as `face` because the views export the same name.
 */
import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { numbered, pageLooks } from '../theme/pages'
import { Caption } from '../theme/texts'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/**
 * Serves both as the pages of `index` and as the keys for their looks, so the two can't drift
 * apart. The index starts at zero, hence the `i + 1`: 'team 2' has index 1 and shows 2.
 */
const teams = numbered('team', 20)

/** Team tab of the rune page and of the team pickers. */
export const ItemBtnTeam = button(
  {
    width: 76,
    height: 72,
    mode: 'radio',
    controllers: {
      index: teams,
      set: ['complete', 'hero or gem missing'],
      lock: ['free', 'locked'],
      special: ['normal', 'key team'],
    },
    sample: [
      { pages: { button: 'on' } },
      { pages: { index: 'team 2', set: 'hero or gem missing' } },
      { pages: { index: 'team 3', lock: 'locked' } },
      { pages: { index: 'team 4', special: 'key team' } },
    ],
  },
  <>
    <image
      fill
      src={face('navy')}
      on={{ button: { on: { src: face('blue') } }, special: { 'key team': { src: face('gold') } } }}
    />
    <Caption
      text={['1', '1']}
      size={30}
      left={6}
      right={6}
      top={0}
      bottom={9}
      on={pageLooks('index', teams, (_, i) => ({ text: [`${i + 1}`, `${i + 1}`] }))}
    />
    <loader
      name="loader_key"
      left={-6}
      top={-6}
      width={34}
      height={34}
      sample={icon('old-key', 34)}
      show={{ special: 'key team' }}
    />
    <image src={icon('locked', 32)} right={-4} bottom={0} show={{ lock: 'locked' }} />
    <Caption
      text={['!', '!']}
      size={34}
      color={theme.tints.gold[0]}
      stroke={[6, theme.colours.night]}
      left={-4}
      top={-12}
      width={26}
      height={42}
      show={{ set: 'hero or gem missing' }}
    />
    <ViewTipRedPoint name="redpoint" right={-6} top={-8} />
  </>,
)
