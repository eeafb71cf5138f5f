import {
  type BoxProps,
  type Children,
  type CommonProps,
  type ComponentOptions,
  component,
  type Label,
  type Picture,
  type SampleText,
} from '#views'
import { glow, intoShade, rays } from '../../art/backgrounds'
import { farLand } from '../../art/homeland'
import { HOSTED } from '../../art/hosts'
import { icon, toned } from '../../art/icons'
import { gradient, lighter, picture, rect } from '../../art/svg'
import type { HeroName } from '../../heroes'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { Host, HostBelow } from './Host'
import { TimeLeft } from './lists'
import { Caption, Title } from './texts'

// All events share one frame, and each has a face of its own.

/** The height of the hub's strip of icons. */
export const HUB_STRIP = 150
const HEAD = 290

export interface Face {
  /** The ground, from light at the top to dark at the foot. */
  readonly colour: string
  /** The hero who receives the player here, beside what `picture` shows: whoever fits what the page is about. */
  readonly host?: HeroName
  /** The large drawing in the head. Empty: code fills "loader_face". People stand there as `portrait` draws them. */
  readonly picture: string | Picture
  /** Small drawings that float around it. */
  readonly motif: readonly [string, string]
  /** Nobody stands in the head: the page has a figure further down, in a `Spotlight` of its own. */
  readonly figureBelow?: boolean
}

const ground = (colour: string): Picture =>
  picture(
    `event-ground-${colour}`,
    4,
    284,
    `<defs>${gradient('ground', ...intoShade(colour))}</defs>${rect({ x: 0, y: 0, width: 4, height: 284, radius: 0 }, 'url(#ground)')}`,
  )

/** From the right, from the top, size, turn. */
const SPOTS = [
  [212, 18, 46, -16],
  [14, 196, 54, 14],
  [226, 206, 40, 10],
  [156, 10, 32, 20],
] as const

/** The motif goes on down the page, faintly: from the left, from the top. */
const PATTERN = Array.from({ length: 24 }, (_, at) => {
  const row = Math.floor(at / 3)
  return [(at % 3) * 230 + (row % 2) * 115 - 40, row * 138 + 300] as const
})

const drawn = (thing: string | Picture): Picture => (typeof thing === 'string' ? icon(thing, 190) : thing)

const HeadPicture = ({ face: { host, picture } }: { face: Face }) => {
  // Below the close button, under which a raised weapon would reach.
  const place = { right: 40, top: 80 }
  if (host) return <Host hero={host} thing={picture} {...place} />
  if (!picture) return <loader name="loader_face" {...place} {...HOSTED} />
  return <image right={44} top={58} width={190} height={190} src={drawn(picture)} />
}

/** The light behind whoever receives the player. */
export const Spotlight = (place: CommonProps) => (
  <stack width={500} height={500} {...place}>
    <image fill src={rays(theme.colours.white, 240)} />
    <image center src={glow()} width={280} height={280} alpha={0.55} />
  </stack>
)

/** The ground and the head's pictures. A page with several faces shows one for each page of a controller. */
export const FaceOf = ({ face, show }: { face: Face } & Pick<BoxProps, 'show'>) => (
  <stack fill show={show}>
    <image fill src={ground(face.colour)} />
    {PATTERN.map(([left, top], at) => (
      <image
        key={String(at)}
        left={left}
        top={top}
        width={104}
        height={104}
        rotation={at % 2 ? 14 : -14}
        alpha={0.2}
        src={toned(face.motif[at % 2], lighter(face.colour, 0.35), 80)}
      />
    ))}
    {/* Long screens, and pages with few rows, end in a place and not in bare ground. */}
    <image
      left={0}
      right={0}
      bottom={0}
      height={520}
      src={farLand()}
      color={lighter(intoShade(face.colour)[2], 0.16)}
      alpha={0.75}
    />
    {!face.figureBelow && <Spotlight right={-110} top={-100} />}
    {SPOTS.map(([right, top, size, rotation], at) => (
      <image
        key={String(at)}
        right={right}
        top={top}
        width={size}
        height={size}
        rotation={rotation}
        src={icon(face.motif[at % 2], 54)}
      />
    ))}
    {!face.figureBelow && <HeadPicture face={face} />}
  </stack>
)

/** Who stands below the rows of a page in the hub, above its strip. */
export const HubHost = (who: { hero: HeroName; thing: string }) => (
  <HostBelow {...who} bottom={HUB_STRIP + 24} />
)

/** For `eventPage`: a face for each page of a controller. `more` are the page's other controllers. */
export const facesBy = (
  controller: string,
  faces: Record<string, Face>,
  more?: ComponentOptions['controllers'],
) => ({
  face: Object.entries(faces).map(([page, face]) => (
    <FaceOf key={page} face={face} show={{ [controller]: page }} />
  )),
  controllers: { [controller]: Object.keys(faces), ...more },
})

interface EventFrame extends Omit<ComponentOptions, 'width' | 'height'> {
  /** One face; or one `FaceOf` for each that it can wear. */
  face: Face | Children
  /** Without one, code writes "txt_title". */
  title?: Label
  titleSample?: SampleText
  /** One sentence under the title. */
  line?: Label
  lineName?: string
  /** The line tells only what money brings. */
  lineForMoney?: boolean
  /** The name of the text that counts down to its end; false: none. */
  time?: string | false
  /** It has rules to tell. */
  help?: boolean
  /** Beside the time: an amount. */
  purse?: Children
  /** Under the time: another clock, a button. */
  head?: Children
  /** It stands by itself, with its own close button, and not in the hub. */
  alone?: boolean
}

const isFace = (face: Face | Children): face is Face => !!face && typeof face === 'object' && 'motif' in face

/** The page of an event: its head, and under it what it offers, 608 wide. */
export const eventPage = (
  {
    face,
    title,
    titleSample,
    line,
    lineName,
    lineForMoney,
    time = 'txt_time',
    help,
    purse,
    head,
    alone,
    ...options
  }: EventFrame,
  children: Children,
) => {
  // It is hidden in an event without an end, and what stands below moves up.
  const clock = time && <TimeLeft name={time} holder="time_left" />
  return component(
    { ...theme.stage, clip: true, ...options },
    <column fill padding={[0, 16, alone ? 24 : HUB_STRIP + 12, 16]} gap={12}>
      {isFace(face) ? <FaceOf face={face} /> : face}
      <column
        live
        height={HEAD}
        width={360}
        align="start"
        alignSelf="start"
        padding={[30, 0, 0, 10]}
        gap={10}
      >
        <Title
          name="txt_title"
          text={title}
          sample={titleSample}
          size={48}
          fit="shrink"
          align={undefined}
          width={340}
          height={68}
        />
        {line && (
          <Caption
            name={lineName}
            forMoney={lineForMoney}
            text={line}
            size={22}
            align={undefined}
            valign={undefined}
            width={340}
            most={66}
          />
        )}
        {purse ? (
          <row live gap={8} width={350} height={58}>
            {clock}
            {purse}
          </row>
        ) : (
          clock
        )}
        {head}
      </column>
      {children}
      {/* Beside the close button, as on other pages: a host would reach under it. */}
      {help && <ButtonHelp name="btn_help" right={88} top={10} />}
      {alone && <ButtonClose name="btn_close" right={12} top={12} />}
    </column>,
  )
}
