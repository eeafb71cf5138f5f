import type { BoxProps, CommonProps, Label, ListProps, Picture, Step } from '#views'
import { glow } from '../../art/backgrounds'
import { gradeBadge } from '../../art/badges'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { banned, duelOf, teamOf, teamsMeet } from '../../art/leagueForms'
import { type Tint, theme } from '../../theme'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { ItemRoundResult } from '../basic_component/ItemRoundResult'
import { ItemTopRank } from '../basic_component/ItemTopRank'
import { ItemWinStep } from '../game_playassemble/ItemWinStep'
import { captionButton } from './buttons'
import { popIn } from './motion'
import { Card } from './Panel'
import { pressed } from './pages'
import { Caption, Count, Heading } from './texts'

// What the screens of both leagues and of their matches are composed from.

/** The first three of a ranking, the winner in the middle and highest: for `showPodium`, which gets the step's height. */
export const Podium = ({
  height = 240,
  step = 20,
  ...box
}: Omit<BoxProps, 'height'> & { height?: number; step?: number }) => (
  <row justify="center" align="end" gap={12} height={height} {...box}>
    <ItemTopRank name="item_second" height={height - step} pages={{ rank: 'second' }} />
    <ItemTopRank name="item_first" height={height} data={String(step)} />
    <ItemTopRank name="item_third" height={height - 2 * step} pages={{ rank: 'third' }} />
  </row>
)

/** The prizes for wins, and how many there are yet: for `showWinPrizes`. `on` may give it another title. */
export const WinPrizes = ({ on }: Pick<CommonProps, 'on'>) => (
  <Card gap={0} padding={[6, 8, 10, 8]}>
    <row height={32} padding={[0, 10, 0, 10]}>
      <Heading text={['胜场奖励', 'Win rewards']} on={on} grow={1} />
      <Heading name="txt_wins" sample="Wins: 12" align="right" width={200} />
    </row>
    <list
      name="list_prize"
      of={ItemWinStep}
      layout="row"
      align="center"
      gap={6}
      selection="none"
      height={124}
      padding={[6, 3, 0, 3]}
      sample={6}
    />
  </Card>
)

export const formPages = { battleMode: ['plain', 'ban-pick', 'three teams'] } as const

type Scene = readonly [tint: Tint, title: Label, picture: Picture]

/** Under the scenes stands what they don't tell. */
const forms: Record<string, { scenes: readonly Scene[]; line: Label }> = {
  'ban-pick': {
    scenes: [
      ['navy', ['禁用一名', 'Ban one'], banned('koala')],
      ['blue', ['选出五名', 'Pick five'], teamOf('owl', 'robot', 'frog')],
      ['gold', ['开战', 'Fight'], duelOf('tiger', 'panda')],
    ],
    line: ['禁用的英雄，双方都不能选', 'Neither of you can pick a banned hero'],
  },
  'three teams': {
    scenes: [
      ['blue', ['第1局', 'Round 1'], teamOf('fox', 'penguin', 'elf')],
      ['purple', ['第2局', 'Round 2'], teamOf('wizard', 'ninja', 'rabbit')],
      ['gold', ['第3局', 'Round 3'], teamOf('lion', 'dragon', 'sun')],
    ],
    line: ['每局换一套阵容，先胜两局者获胜', 'A new team each round. First to two wins!'],
  },
}

/** Above the team of the plain form, in the room that only long phones have. `gap` is that of its column. */
export const TeamsMeet = ({ gap }: { gap: number }) => (
  <loader
    src={teamsMeet(teamOf('fox', 'wizard', 'elf'), teamOf('princess', 'tiger', 'robot'))}
    grow={1}
    height={0}
    margin={[0, 0, -gap, 0]}
  />
)

/** Where the plain form shows its team, the others show how they are played. On long phones the scenes are larger. */
export const FormRules = () => (
  <>
    {Object.entries(forms).map(([battleMode, { scenes, line }]) => (
      <column key={battleMode} fill show={{ battleMode }}>
        <column grow={0.7} />
        <row gap={8} height={140} grow={1} align="stretch">
          {scenes.map(([tint, title, picture]) => (
            <column key={picture.key} grow={1} width={0} padding={[6, 4, 14, 4]}>
              <image fill src={banner(tint)} />
              <stack grow={1} height={0}>
                <loader fill src={glow()} alpha={0.6} />
                <loader fill src={picture} />
              </stack>
              <Caption text={title} size={24} height={30} margin={[-4, 0, 0, 0]} />
            </column>
          ))}
        </row>
        <Caption text={line} size={22} height={38} />
        <column grow={0.7} />
      </column>
    ))}
  </>
)

/** Where two teams meet, as before a battle of the ladder: red above, blue below. Code gives it the picture `DUEL`. */
export const DuelGround = (props: Pick<CommonProps, 'show'>) => (
  <loader name="loader_duel" center width={theme.stage.width} height={theme.tallest} mode="fill" {...props} />
)

/** The other team's card rushes in from the side, and the word between them slams down. */
export const duelStart = (other: string, sign: string): Step[] => [
  { child: other, property: 'move', ms: 300, from: [theme.stage.width, 0], to: [0, 0], ease: 'quadIn' },
  { child: other, property: 'shake', at: 300, ms: 300, to: [10] },
  ...popIn({ child: sign, at: 200, ms: 400 }),
]

export const RoundMarks = (list: ListProps) => (
  <list
    of={ItemRoundResult}
    layout="row"
    gap={6}
    align="center"
    scroll={false}
    selection="none"
    width={150}
    height={46}
    sample={3}
    {...list}
  />
)

export const SideButton = ({ picture, ...props }: CommonProps & { title: Label; picture: string }) => (
  <ButtonIcon icon={icon(picture, 76)} {...props} />
)

/** For `showMatchButton`. One league counts the matches played, the other those left, so each says which. */
export const matchButton = (counted: Label) =>
  captionButton({
    tint: 'green',
    width: 300,
    height: 96,
    controllers: { match: ['possible', 'refused'] },
    sample: [{}, { pages: { match: 'refused' } }],
    children: (
      <stack width={268} height={76}>
        <column align="center" width={268} touchable={false} show={{ match: 'possible' }} on={pressed}>
          <Caption text={['匹配', 'Play']} size={34} />
          <row live justify="center" align="center" gap={6} width={268} height={28}>
            <Caption text={counted} size={20} />
            <Caption name="txt_times" sample="(12/15)" size={22} />
          </row>
        </column>
        <Caption
          name="txt_refusal"
          sample="kings_league_tip_settle"
          size={22}
          fit="height"
          most={72}
          width={264}
          height={72}
          show={{ match: 'refused' }}
        />
      </stack>
    ),
  })

export const sidePages = { side: ['own', 'other'] } as const

/** A player of a match on their side's colour, for `showRival`; what stands on its right are the children. */
export const RivalCard = ({ children }: Pick<BoxProps, 'children'>) => (
  <row fill gap={14} padding={[8, 20, 14, 20]}>
    <image fill src={banner('blue')} on={{ side: { other: { src: banner('red') } } }} />
    <ItemHead name="item_head" width={76} height={76} />
    <column grow={1} gap={2}>
      <Caption
        name="txt_name"
        sample={['勇敢的小火龙', 'Brave Dragonling']}
        size={28}
        align={undefined}
        height={38}
      />
      <row live gap={6} height={36}>
        <ItemLv name="itemLv" />
        <ItemGender name="item_gender" />
        <loader name="loader_score" width={36} height={36} sample={gradeBadge('#c9814a', 'dagger', 2)} />
        <Count name="txt_sociaty" sample="星辰" />
      </row>
    </column>
    {children}
  </row>
)
