import { component } from '#views'
import type { WordKey } from '../../words'
import { fadeIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { PANEL, panelNames, storyPanel } from './art'

const byPanel = <Look,>(look: (name: string) => Look) => ({
  panel: Object.fromEntries(panelNames.map(name => [name, look(name)])),
})

/** One picture of the opening story, with its sentence. */
export const ItemOpeningPage = component(
  {
    ...PANEL,
    controllers: { panel: panelNames },
    transitions: {
      play: [
        ...fadeIn({ ms: 300 }),
        { property: 'scale', ms: 400, from: [0.85, 0.85], to: [1, 1], ease: 'backOut' },
        ...fadeIn({ child: 'txt_word', at: 200, ms: 300 }),
      ],
    },
  },
  <>
    <image fill src={storyPanel(panelNames[0])} on={byPanel(name => ({ src: storyPanel(name) }))} />
    <Caption
      name="txt_word"
      left={20}
      right={20}
      bottom={8}
      height={72}
      size={25}
      text="openingShow_word_1_1"
      on={byPanel(name => ({ text: `openingShow_word_${name}` as WordKey }))}
    />
  </>,
)
