import type { Children, CommonProps, ComponentOptions, InstanceProps, Label, ListProps } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { teamOf, teamsMeet } from '../../art/leagueForms'
import type { GameEvent } from '../../gameEvent'
import type { HeroName } from '../../heroes'
import { theme } from '../../theme'
import type { WordKey } from '../../words'
import { ButtonIconSmall } from '../basic_component/ButtonIconSmall'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { ItemRevival } from '../game_playassemble/ItemRevival'
import { ItemStoneFigthShow } from '../game_pve/ItemStoneFigthShow'
import { eventPage, type Face } from './events'
import { HeroRow } from './HeroRow'
import { Card } from './Panel'
import { Caption, Count, Heading, Title } from './texts'

// What the pages of the timed modes are composed from.

interface ModeFrame extends Pick<ComponentOptions, 'controllers' | 'transitions' | 'sample'> {
  line: Label
  lineName?: string
  purse?: Children
  head?: Children
  /** Above the content, as a share of what is left above its buttons. */
  room?: number
}

/** What a tall phone has to spare belongs between the things on it, not all above the buttons. */
export const Room = ({ share = 0.5 }: { share?: number }) => <column grow={share} margin={[0, 0, -12, 0]} />

type Trio = readonly [HeroName, HeroName, HeroName]

/** Two teams that meet, in the room that only long phones have: it needs `Actions` that are `high`. */
export const Rivals = ({
  teams: [left, right],
  ...props
}: CommonProps & { teams: readonly [Trio, Trio] }) => (
  <loader
    src={teamsMeet(teamOf(...left), teamOf(...right))}
    grow={1}
    height={0}
    margin={[30, 0, -12, 0]}
    {...props}
  />
)

/** It wears the face of the mode's card. */
export const modePage = (
  { card, clientType }: Pick<GameEvent, 'clientType'> & { card?: Face },
  { room = 0.5, ...frame }: ModeFrame,
  children: Children,
) =>
  eventPage(
    { face: card, title: `event_${clientType}` as WordKey, alone: true, help: true, ...frame },
    <>
      <Room share={room} />
      {children}
    </>,
  )

/** The player's points and rank, and beside them ways to the rank list and the like. */
export const ModeScore = ({
  name,
  sample,
  children,
}: {
  name: string
  sample: string
  children: Children
}) => (
  <row height={140} padding={[4, 10, 10, 22]} gap={2}>
    <image fill src={banner('navy')} />
    <column grow={1}>
      <Count text={['总积分', 'Points']} align={undefined} height={28} />
      <Title name={name} sample={sample} size={46} align={undefined} height={54} />
      <Count
        name="txt_rank"
        sample={['我的排名：未上榜', 'My rank: 12']}
        size={20}
        align={undefined}
        color={theme.tints.gold[0]}
        height={28}
      />
    </column>
    {children}
  </row>
)

/** For `showTeam`. */
export const Team = (props: ListProps) => <HeroRow name="list_hero" gap={14} {...props} />

/** For `showTeam` and `showTeamGem`. */
export const TeamWithGem = (props: CommonProps) => (
  <stack height={122} {...props}>
    <Team gap={6} width={544} left={-36} top={0} scale={0.86} />
    <ItemStoneFigthShow name="item_gem" right={2} top={12} />
  </stack>
)

/** The ways to the mode's rank list, prizes, tasks and shop, beside its head. */
export const ModeButtons = (props: ListProps) => (
  <list
    name="list_button"
    of={ButtonIconSmall}
    layout="row"
    gap={4}
    align="end"
    selection="none"
    right={0}
    top={-10}
    width={322}
    height={100}
    padding={[10, 10, 0, 0]}
    sample={2}
    {...props}
  />
)

/** For `showSteps`: so many rows of five. */
export const Prizes = ({
  title,
  rows = 2,
  of = ItemRewardCell,
  children,
  ...props
}: CommonProps & { title: Label; rows?: number; of?: typeof ItemRewardCell; children?: Children }) => (
  <Card padding={[12, 12, 14, 12]} gap={0} {...props}>
    <Heading text={title} height={38} margin={[0, 0, 0, 12]} />
    <list
      name="list_prize"
      of={of}
      layout={rows > 1 ? 'grid' : 'row'}
      align={rows > 1 ? 'center' : undefined}
      gap={[8, 20]}
      padding={[8, 8, 0, 8]}
      selection="none"
      height={rows * 126 + 4}
      sample={5 * rows}
    />
    {children}
  </Card>
)

export const WIN_PRIZES = ['胜场奖励', 'Rewards for wins'] as const

export const MatchButton = (props: InstanceProps) => (
  <ButtonMain
    name="btn_match"
    title={['开始对战', 'Battle']}
    icon={icon('crossed-swords', 42)}
    width={320}
    height={88}
    {...props}
  />
)

/** With a friend, or with whoever is there. */
export const PartnerButtons = (props: CommonProps) => (
  <row justify="center" gap={16} height={88} {...props}>
    <ButtonSecond name="btn_friend" title={['邀请好友', 'With a friend']} width={250} height={88} />
    <ButtonMain name="btn_quick" title={['快速匹配', 'Quick match']} width={310} height={88} />
  </row>
)

export const runStates = ['running', 'not joined', 'no lives', 'all won'] as const

/** Of a run that can get its lives back, by the controller `state` with `runStates`. */
export const RunActions = ({ children }: { children?: Children }) => (
  <>
    <row gap={16} show={{ state: 'running' }}>
      {children}
      <MatchButton />
    </row>
    <ItemRevival name="item_revival" show={{ state: 'no lives' }} />
    <Caption text="mode_all_won" size={32} width={580} height={60} show={{ state: 'all won' }} />
  </>
)

/** The room at the foot of a page; what stands in it takes turns. `high`: it takes all that a short phone has to spare. */
export const Actions = ({ high, children }: { high?: boolean; children: Children }) => (
  <column grow={high ? 0.5 : 1} height={high ? 178 : undefined} justify="end">
    <stack height={120}>{children}</stack>
  </column>
)
