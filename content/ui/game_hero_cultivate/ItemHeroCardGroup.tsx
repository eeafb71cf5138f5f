import { component } from '#views'
import { HeroRow } from '../theme/HeroRow'
import { Card } from '../theme/Panel'
import { pageLooks } from '../theme/pages'
import { Heading, Note } from '../theme/texts'

const LABELS = { easy: ['简单', 'Easy'], medium: ['进阶', 'Medium'], hard: ['高手', 'Hard'] } as const
const difficulty = Object.keys(LABELS)

/** One idea for a team. */
export const ItemHeroCardGroup = component(
  { width: 572, height: 226, controllers: { difficulty } },
  <Card fill gap={8}>
    <row gap={12} height={58}>
      <Heading
        text={LABELS.easy}
        width={116}
        on={pageLooks('difficulty', difficulty, page => ({ text: LABELS[page as 'easy'] }))}
      />
      <Note name="txt_info" sample="hero_team_idea_2" grow={1} height={58} />
    </row>
    <HeroRow name="list_hero" gap={5} />
  </Card>,
)
