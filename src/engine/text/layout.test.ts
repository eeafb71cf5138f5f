/*
 * Checks layoutText from outside, through the lines, sizes, positions and colours it returns. Most
 * cases set text at size 20, where a Chinese sign is 20 points wide, so a box's width divided by
 * 20 tells how many fit. The line cases cover breaking, balancing, pauses and whole words; those
 * after them cover fitting into a box and colour marks. Helpers reduce a layout to plain strings
 * or pairs, and no state passes between cases.
 */
import { describe, expect, it } from 'vitest'
import { escapeMarkup } from '../escapeMarkup'
import { layoutText, type TextStyle } from './layout'

const style: TextStyle = { size: 20, color: '#ffffff' }
/**
 * A line's range keeps the space at which it was broken, though its width leaves that out; hence
 * the trimming.
 */
const lines = (text: string, width: number, more: Partial<TextStyle> = {}, height = 0, rich = false) =>
  layoutText(text, { ...style, ...more }, width, height, rich).lines.map(line =>
    line.runs
      .map(run => run.text)
      .join('')
      .trimEnd(),
  )

describe('lines', () => {
  // In 60 points three signs fit. With "一二三。四" the fourth is a full stop, which may not begin a
  // line, so the break falls back to before 三.
  it.each<[string, string, number, string[]]>([
    ['one line where it fits exactly', '一二三', 60, ['一二三']],
    ['a unit stays with its figure', 'WWW 8 s', 85, ['WWW', '8 s']],
    ['Chinese breaks anywhere', '东南西北', 60, ['东南西', '北']],
    ['but no line begins with a full stop', '一二三。四', 60, ['一二', '三。四']],
    ['nor ends with an opening bracket', '一二（三四', 60, ['一二', '（三四']],
    ['words stay whole, the space between lines goes', 'hello big world', 95, ['hello big', 'world']],
    ['a word wider than the box is cut', 'WWWWWWWW', 60, ['WWW', 'WWW', 'WW']],
    ['line ends are kept, empty lines too', 'a\n\nb\n', 0, ['a', '', 'b', '']],
    ['a family of joined signs is not torn', '一👨\u200d👩一', 40, ['一', '👨\u200d👩', '一']],
    ['an empty text is one empty line', '', 60, ['']],
  ])('%s', (_, text, width, expected) => {
    expect(lines(text, width)).toEqual(expected)
  })

  // Filled lines would hold three signs and one; the first limit balance tries, 2.25 signs,
  // already gives two and two.
  it('makes centred lines about equally long, and keeps line ends', () => {
    expect(lines('东南西北\n一', 60, { align: 'center' })).toEqual(['东南', '西北', '一'])
  })

  // A line holds twelve signs at 240. In the last case the comma would leave two signs beside
  // twelve, less than the 0.3 share, so the even seven and seven stay.
  it('ends a line of a short Chinese text at a pause rather than within a word', () => {
    const broken = (text: string, align?: 'center') => lines(text, 240, { align })
    const text = '每天的游戏时间是有限的，请你们安排好'
    for (const align of ['center', undefined] as const)
      expect(broken(text, align)).toEqual(['每天的游戏时间是有限的，', '请你们安排好'])
    // What follows is spread anew.
    expect(lines('攻击最强的怪物，对首领的伤害提高五成。', 160, { align: 'center' })).toEqual([
      '攻击最强的怪物，',
      '对首领的伤害',
      '提高五成。',
    ])
    // A pause that leaves too little on a line is none.
    expect(broken('好，一二三四五六七八九十一二', 'center')).toEqual(['好，一二三四五', '六七八九十一二'])
  })

  // A sentence's end outranks a comma, however much nearer the comma is to the old break.
  it.each<[string, string, number, Partial<TextStyle>, string[]]>([
    [
      'where a sentence ends rather than at a comma',
      'Drop by every day. More days, better prizes!',
      320,
      {},
      ['Drop by every day.', 'More days, better prizes!'],
    ],
    [
      'in each paragraph by itself',
      'Pay for it?\nIt is play money: nothing is charged.',
      300,
      { align: 'center' },
      ['Pay for it?', 'It is play money:', 'nothing is charged.'],
    ],
    [
      'so that no word stays alone',
      'Too bad, nobody is here to play with you',
      320,
      {},
      ['Too bad, nobody is', 'here to play with you'],
    ],
  ])('breaks short texts %s', (_, text, width, more, expected) => {
    expect(lines(text, width, more)).toEqual(expected)
  })

  // These need Intl.Segmenter; without it keepWords leaves the break inside 伤害.
  it('keeps Chinese words whole where both lines have the room', () => {
    expect(lines('冰霜使怪物受到的伤害提高五成', 180)).toEqual(['冰霜使怪物受到的', '伤害提高五成'])
    expect(lines('确定花费彩虹豆购买冰雪之岛吗？', 180, { align: 'center' })).toEqual([
      '确定花费彩虹豆',
      '购买冰雪之岛吗？',
    ])
    // The break between 10 and 次 moves before the whole figure, as no word starts between its
    // digits.
    expect(lines('每日可多购买10次体力', 160)).toEqual(['每日可多购买', '10次体力'])
  })

  // Fifteen signs fit. Moving 整 down would make the second line sixteen, so everything after the
  // first line is broken anew, within two lines.
  it('keeps them whole in full lines, too, where that takes no more lines', () => {
    const letter = '怪物正向城堡逼近，英雄们已经整装待发。请收下这份见面礼，带领他们赢得第一场胜利吧！'
    expect(lines(letter, 300)).toEqual([
      '怪物正向城堡逼近，英雄们已经',
      '整装待发。请收下这份见面礼，',
      '带领他们赢得第一场胜利吧！',
    ])
  })

  // Filled, the second paragraph would be thirteen signs and two; the comma makes it seven and
  // eight.
  it('leaves no sign or two alone on the last line of a longer Chinese text', () => {
    expect(lines('一套阵容打三局。\n每局派出一套，先赢两局者获胜。', 260)).toEqual([
      '一套阵容打三局。',
      '每局派出一套，',
      '先赢两局者获胜。',
    ])
  })

  // Four lines exceed SHORT, so neither balancing nor the sentence's end moves a break.
  it('fills the lines of a list, whose edge would be ragged otherwise', () => {
    const rule = 'Drop by every day. More days, better prizes!'
    expect(lines(`${rule}\n${rule}`, 320)).toEqual([
      'Drop by every day. More days, better',
      'prizes!',
      'Drop by every day. More days, better',
      'prizes!',
    ])
  })

  // Height is two lines of 24 and one gap of 6; the single sign starts at 60 - 20.
  it('aligns lines among themselves', () => {
    const { lines, width, height } = layoutText('一二三\n一', { ...style, align: 'right', lineGap: 6 })
    expect([width, height, lines[0].x, lines[1].x]).toEqual([60, 54, 0, 40])
  })
})

describe('shrinking', () => {
  // Unbroken text may shrink from 30 to 23, as 22.5 is the bound. Six signs in 100 points would
  // need 16, so they break at 30 instead: two lines of 36 fit into 80.
  it.each<[string, string, [number, number], number, number]>([
    ['full size where it fits', '确定确定', [120, 40], 30, 1],
    ['a little smaller rather than broken', '确定确定', [100, 80], 25, 1],
    ['broken where it would get small', '确定确定确定', [100, 80], 30, 2],
    ['never below 18', '确定确定确定确定确定', [40, 20], 18, 1],
    ['too low a box counts as well', '确定', [200, 24], 20, 1],
    ['an amount rather smaller still than cut off', '12345678901', [80, 30], 13, 1],
  ])('%s', (_, text, [width, height], size, count) => {
    const layout = layoutText(text, { ...style, size: 30, fit: 'shrink' }, width, height)
    expect([layout.size, layout.lines.length]).toEqual([size, count])
  })

  // At 18, five signs' width fits into 90, the dots included. In the second case two lines would
  // fit the height, but the long word would be cut, so one line is kept.
  it('ends a name in "…" where it has room for a part of it', () => {
    expect(lines('霹雳雷霆大战神', 90, { fit: 'shrink' }, 30)).toEqual(['霹雳雷霆…'])
    expect(lines('WWWWWW WWWWWWWWWWW', 130, { fit: 'shrink' }, 60)).toEqual(['WWWWWW…'])
  })

  // Two lines take 72 at size 30 and 60 at 25; a most of 10 still stops at 18.
  it('takes the height that it needs, up to the most', () => {
    const size = (most?: number): number =>
      layoutText('一二三四五六', { ...style, size: 30, fit: 'height', most }, 90).size
    expect([size(), size(72), size(60), size(10)]).toEqual([30, 30, 25, 18])
  })
})

describe('marks', () => {
  // With no box, only line ends and marks can break a line.
  const runs = (text: string, rich = true) =>
    layoutText(text, style, 0, 0, rich).lines.map(line => line.runs.map(run => [run.text, run.color]))

  it('colours and breaks in rich fields only', () => {
    const text = 'a[color=#FF0000]b[color=#00ff00]c[/color]d[/color]e<br>f'
    expect(runs(text)).toEqual([
      [
        ['a', undefined],
        ['b', '#FF0000'],
        ['c', '#00ff00'],
        ['d', '#FF0000'],
        ['e', undefined],
      ],
      [['f', undefined]],
    ])
    expect(runs(text, false)).toEqual([[[text, undefined]]])
  })

  it('leaves unknown and broken marks as text', () => {
    const text = '[color=red]a[b]</br>[color=#ff0000'
    expect(runs(text)).toEqual([[[text, undefined]]])
  })

  it.each(['[color=#ff0000]x', 'x[/color]', '<br>', '[', '[color=#ff00<br>00]', '\\[color=#ff0000]x'])(
    'what another player wrote marks nothing: %s',
    name => {
      // The text behind the name would complete a mark that the name leaves open, as "[" does.
      const line = runs(`[color=#0000ff]${escapeMarkup(name)}color=#ff0000]`)
      expect(line).toHaveLength(1)
      // Neighbours of one colour merge into one run, so a single entry shows that the colour never
      // changed.
      expect(line[0].map(([, color]) => color)).toEqual(['#0000ff'])
    },
  )
})
