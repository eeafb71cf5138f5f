import { component } from '#views'
import { icon } from '../../art/icons'
import { landscapeCard } from '../../art/landscapes'
import { done } from '../../art/marks'
import { chapters } from '../../braveTrials'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

const locked = { lock: 'locked' }

/** The picture of a chapter; a locked one lies in shadow. Its name stands above, where chapters are chosen. */
export const ItemRoguelikeChapter = component(
  {
    width: 608,
    height: 300,
    controllers: { lock: ['locked', 'open', 'cleared'] },
    sample: [{ pages: { lock: 'cleared' } }, {}],
  },
  <>
    <loader
      name="loader_chapter"
      center
      width={600}
      height={300}
      sample={landscapeCard(chapters[0], 600, 300)}
    />
    <graph
      center
      width={600}
      height={300}
      radius={28}
      color={theme.colours.nightDeep}
      opacity={0.65}
      show={locked}
    />
    <image center="x" top={80} src={icon('locked', 96)} show={locked} />
    <image src={done(56)} right={22} top={16} show={{ lock: 'cleared' }} />
    <Caption
      name="txt_tip"
      sample={['通关烈日沙漠', 'Clear Scorching Dunes']}
      center="x"
      bottom={24}
      width={460}
      height={40}
      show={locked}
    />
    <Caption
      name="txt_max_survival"
      sample={['最长生存：2分', 'Best time: 2 min']}
      center="x"
      bottom={20}
      width={460}
      height={40}
      show={{ lock: ['open', 'cleared'] }}
    />
  </>,
)
