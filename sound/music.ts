/*
 * Builds the pieces of music as plain data: chords bar by bar, and rows of steps for the
 * instruments that play over them. A row that names notes, such as g5, belongs to its own chords,
 * while a row of digits or of r and f names none and can be used again under other chords. The
 * functions spread small lists of parts into larger ones, and `music` calls them once, on import.
 * `bounce` and `strings` are the same objects in several pieces, so a change to either is heard in
 * each piece that spreads or lists it.
 */
import type { Part, Piece } from './score'

/** Bass on the first and third beat, chords in between. */
const bounce: Part[] = [
  { instrument: 'bass', plays: 'r - . . f - . .', level: -7 },
  { instrument: 'ukulele', plays: '. . 234 . . . 234 .', level: -14, pan: -0.35 },
]

/** A soft chord through each bar. */
const strings: Part = { instrument: 'strings', plays: '135', level: -17 }

/** The title: a march for toy instruments. */
function title(): Piece {
  // Bars are parted by |, and two chords in one bar share it: Dm and G take half of the seventh
  // bar each.
  const verse = 'C | C/E | F | G | C | Am | Dm G | C'
  // Eight bars of eight steps, one bar for each bar of `verse`. In the seventh, f5 a5 f5 d5 lies
  // over Dm and b4 d5 g5 f5 over G, so a change to the chords needs a change here too. The line
  // break is part of the string and stands where a space could.
  const tune = `g5 . e5 . g5 a5 g5 . | e5 . c5 . e5 - . . | f5 . a5 . c6 a5 f5 . | g5 - f5 e5 d5 - . .
    | g5 . e5 . g5 a5 g5 . | e5 . c5 . a5 - . . | f5 a5 f5 d5 b4 d5 g5 f5 | e5 . c5 . c5 - . .`
  // Rows need not have equally many steps: the kick has four to a bar where the shaker has eight,
  // so its x falls on the first and third beat.
  const beat: Part[] = [
    { instrument: 'shaker', plays: 'o x o x o x o x', level: -12, pan: 0.4 },
    { instrument: 'kick', plays: 'x . x .', level: -9 },
  ]
  const first: Part[] = [{ instrument: 'celesta', plays: tune, pan: 0.15 }, ...bounce, ...beat]
  // Everything in `first` goes on, and the marimba doubles the tune an octave below the celesta.
  const full: Part[] = [...first, { instrument: 'marimba', plays: tune, octave: -1, level: -5, pan: -0.2 }, strings]
  // Four sections of eight bars. The third has its own tune and ends on G7, which leads back to
  // the C of the verse.
  return {
    tempo: 126,
    beats: 4,
    swing: 0.25,
    sections: [
      { chords: verse, parts: first },
      { chords: verse, parts: full },
      {
        chords: 'F | Em | Dm | C | F | Em | D7 | G7',
        parts: [
          {
            instrument: 'ocarina',
            plays: `a5 - - g5 f5 - c5 - | g5 - - a5 g5 - e5 - | f5 - - e5 d5 - a4 - | e5 - g5 - c6 - . .
              | a5 - - g5 f5 - a5 - | g5 - - e5 b5 - g5 - | a5 - f#5 - d5 e5 f#5 - | g5 - a5 b5 g5 - . .`,
          },
          { instrument: 'marimba', plays: '3 . 5 . 4 . 5 .', level: -9, pan: 0.35 },
          ...bounce,
          ...beat,
        ],
      },
      { chords: verse, parts: full },
    ],
  }
}

/** The garden: flute and guitar in a skipping rhythm. */
function garden(): Piece {
  // The tune below is played over this row in four of the six sections, so both have to stay eight
  // bars long.
  const verse = 'G | C | G | D | G | C | D7 | G'
  // Six steps fill a bar of two beats, three to a beat. A note held for two steps and then a short
  // one make the skipping, so this piece sets no swing.
  const tune = `b5 - a5 g5 - d5 | e5 - g5 g5 - . | b5 - a5 g5 - b5 | a5 - - - . . | b5 - a5 g5 - d5 | e5 - g5 c6 - b5 | a5 b5 a5 f#5 - d5 | g5 - - - . .`
  // Each of these rows is one bar of six steps, as in the tune. They name no notes, and so they
  // also carry the two sections with other chords.
  const ground: Part[] = [
    { instrument: 'bass', plays: 'r - . f - .', level: -7 },
    { instrument: 'guitar', plays: '1 3 4 5 4 3', rings: true, level: -10, pan: -0.35 },
    { instrument: 'shaker', plays: 'x o o x o o', level: -12, pan: 0.4 },
  ]
  // Kept apart from `both`, because the first section takes this part over for another instrument.
  const flute: Part = { instrument: 'flute', plays: tune }
  const both: Part[] = [flute, { instrument: 'marimba', plays: tune, octave: -1, level: -6, pan: 0.25 }, ...ground]
  // The first section copies the flute's part and replaces its instrument: `instrument` has to
  // come after the spread, or the flute would win. The sections between the verses end on D and
  // D7, which lead back to G.
  return {
    tempo: 100,
    beats: 2,
    sections: [
      { chords: verse, parts: [{ ...flute, instrument: 'marimba' }, ...ground] },
      { chords: verse, parts: both },
      {
        chords: 'Em | Bm | C | G | Am | Em | A7 | D',
        parts: [
          {
            instrument: 'flute',
            plays: `g5 f#5 e5 b5 - - | f#5 e5 d5 b5 - - | e5 - g5 c6 - b5 | b5 a5 g5 d5 - -
              | c6 - b5 a5 - e5 | b5 - a5 g5 - e5 | c#5 - e5 g5 - e5 | f#5 - g5 a5 - .`,
          },
          ...ground,
        ],
      },
      { chords: verse, parts: both },
      {
        chords: 'C | G/B | Am | G | C | G/B | A7 | D7',
        parts: [
          {
            instrument: 'celesta',
            plays: `g5 - - e5 - - | d5 - - g5 - - | e5 - - c5 - - | d5 - - b4 - -
              | g5 - - c6 - - | b5 - - g5 - - | a5 - g5 e5 - c#5 | d5 - e5 f#5 - a5`,
            pan: 0.15,
          },
          strings,
          ...ground,
        ],
      },
      { chords: verse, parts: both },
    ],
  }
}

/** The bathroom: kalimba and marimba, with drops between the notes. */
function bathroom(): Piece {
  // Gm and C7 share the seventh bar, so the kalimba's bb5 a5 g5 belongs to the first half of it
  // and e5 f5 g5 to the second.
  const verse = 'F | Dm | Bb | C | F | Dm | Gm C7 | F'
  // The drops have a pattern of two bars where the others have one, so it fits four times into
  // eight bars. They fall on the fourth step of one bar and on the second and sixth of the next,
  // away from the bass on the first and fifth.
  const ground: Part[] = [
    { instrument: 'bass', plays: 'r - - - f - - -', level: -7 },
    { instrument: 'marimba', plays: '1 . 3 . 5 . 4 .', level: -8, pan: -0.35 },
    { instrument: 'drop', plays: '. . . 4 . . . . | . 6 . . . 5 . .', level: -6, pan: 0.45 },
  ]
  // The tune and its ground in one list, so that the last section can add strings without
  // repeating either.
  const bubbly: Part[] = [
    {
      instrument: 'kalimba',
      plays: `a5 - c6 - a5 f5 - . | a5 - f5 - d5 - . . | bb5 - d6 - bb5 f5 - . | g5 - e5 - c5 - . .
        | a5 - c6 - a5 f5 - . | f5 - a5 - d6 - . . | bb5 a5 g5 - e5 f5 g5 - | f5 - - - c5 - . .`,
      pan: 0.1,
    },
    ...ground,
  ]
  // The strings enter with the flute in the middle section and stay for the last verse. The middle
  // ends on C7, which leads back to F.
  return {
    tempo: 96,
    beats: 4,
    swing: 0.15,
    sections: [
      { chords: verse, parts: bubbly },
      {
        chords: 'Bb | F/A | Gm | F | Bb | Am | G7 | C7',
        parts: [
          {
            instrument: 'flute',
            plays: `d5 - - f5 bb5 - - . | a5 - - g5 f5 - - . | g5 - - a5 bb5 - d5 - | c5 - - - f5 - - .
              | d5 - - f5 bb5 - - . | c6 - - a5 e5 - - . | b5 - - a5 g5 - d5 - | e5 - g5 - bb5 - g5 -`,
          },
          strings,
          ...ground,
        ],
      },
      { chords: verse, parts: [...bubbly, strings] },
    ],
  }
}

/** The clinic: slow and calm, with vibraphone and celesta. */
function clinic(): Piece {
  // G and A share the seventh bar, where the tune has b5 g5 for the one and e5 after a5 for the
  // other.
  const verse = 'D | A/C# | Bm | G | D | A/C# | G A | D'
  // Four steps to a bar, one for each beat, keep this piece calmer than those with eight. The
  // strings are part of the ground here, so they sound in all three sections.
  const ground: Part[] = [
    { instrument: 'bass', plays: 'r - f -', level: -7 },
    { instrument: 'piano', plays: '1 3 5 3', rings: true, level: -7, pan: -0.3 },
    strings,
  ]
  const tune = 'f#5 - a5 - | e5 - - c#5 | d5 - f#5 - | b4 - - - | f#5 - a5 - | e5 - a5 c#6 | b5 g5 a5 e5 | d5 - - .'
  // One tune for two instruments: the vibraphone plays it an octave lower, and the celesta as
  // written but softer.
  const bells: Part[] = [
    { instrument: 'vibraphone', plays: tune, octave: -1, pan: 0.1 },
    { instrument: 'celesta', plays: tune, level: -5, pan: 0.2 },
    ...ground,
  ]
  // The middle section has four bars, half as many as the verses, and its flute has four as well.
  // The last verse adds a celesta with eight steps to a bar over two bars, which goes four times
  // into the verse.
  return {
    tempo: 80,
    beats: 4,
    sections: [
      { chords: verse, parts: bells },
      {
        chords: 'G | D/F# | Em | A7',
        parts: [{ instrument: 'flute', plays: 'b5 - a5 g5 | a5 - f#5 - | g5 - f#5 e5 | c#5 - e5 -' }, ...ground],
      },
      { chords: verse, parts: [...bells, { instrument: 'celesta', plays: '. . . 6 . . . . | . . . . . 5 . .', level: -8, pan: 0.45 }] },
    ],
  }
}

/** The eye test: a clarinet in short notes, answered by a marimba. */
function eyeTest(): Piece {
  // F turns into Fm from the fifth bar to the sixth, and the clarinet follows with a5 in the one
  // and ab5 in the other.
  const verse = 'C | C | D7 | D7 | F | Fm | C G7 | C'
  // The woodblock's x is on the seventh step, where the clarinet rests in its first six bars.
  const ground: Part[] = [
    { instrument: 'bass', plays: 'r . . . f . . .', level: -7 },
    { instrument: 'pizzicato', plays: '. . 24 . . . 24 .', level: -12, pan: -0.35 },
    { instrument: 'woodblock', plays: 'o . . . . . x .', level: -10, pan: 0.45 },
  ]
  // The notes are written an octave higher than they are played, because of `octave: -1`.
  const question: Part[] = [
    {
      instrument: 'clarinet',
      plays: `. e5 . g5 c5 - . . | . e5 . g5 b5 - . . | . f#5 . a5 c6 - . . | a5 . f#5 . d5 - . .
        | . f5 . a5 c6 - . . | ab5 . f5 . c5 - . . | e5 . g5 . f5 . d5 . | c5 - . . g4 . c5 .`,
      octave: -1,
      pan: 0.1,
    },
    ...ground,
  ]
  // In the third section a celesta puts two notes into every second bar, on the steps where the
  // clarinet has just stopped in bars one, three and five. The last section has only four bars and
  // ends on G7, which leads to the C that the piece begins with.
  return {
    tempo: 108,
    beats: 4,
    swing: 0.3,
    sections: [
      { chords: verse, parts: question },
      {
        chords: 'Am | E7/G# | Am | D7 | F | C/E | D7 | G7',
        parts: [
          {
            instrument: 'marimba',
            plays: `a4 c5 e5 . a5 . . . | g#4 b4 e5 . g#5 . . . | a4 c5 e5 . a5 . c6 . | f#5 - a5 - d5 - . .
              | a5 . f5 . c5 . . . | g5 . e5 . c5 . . . | f#5 . a5 . c6 . a5 . | b5 - . . g5 - . .`,
          },
          ...ground,
        ],
      },
      { chords: verse, parts: [...question, { instrument: 'celesta', plays: '. . . . . . 5 6 | . . . . . . . .', level: -6, pan: 0.3 }] },
      {
        chords: 'C | D7 | Fm | G7',
        parts: [
          {
            instrument: 'celesta',
            plays: 'c5 . e5 . g5 - . . | f#5 . a5 . c6 - . . | c6 . ab5 . f5 - . . | d5 . f5 . b5 - . .',
          },
          ...ground,
        ],
      },
    ],
  }
}

/** Home: a slow waltz for piano and guitar. */
function home(): Piece {
  const verse = 'G | D/F# | Em | C | G/B | Am | D7 | G'
  // Seven bars that stay the same, and an eighth from the caller. `end` has to be one bar of six
  // steps without a |, such as 'b4 - - - . .'.
  const tune = (end: string) =>
    `d5 - - e5 d5 b4 | a4 - - - d5 - | b4 - - d5 b4 g4 | c5 - - - e5 - | d5 - - e5 g5 d5 | e5 - - d5 c5 a4 | a4 - b4 - c5 - | ${end}`
  // The guitar leaves the first step of the bar to the bass.
  const ground: Part[] = [
    { instrument: 'bass', plays: 'r - -', level: -7 },
    { instrument: 'guitar', plays: '. 2 3 4 3 2', rings: true, level: -8, pan: -0.35 },
  ]
  const warm: Part[] = [...ground, strings]
  // The first verse ends on b4, which leaves the tune open, and the later ones on g4, the root of
  // the chord, which closes it. In the last verse the celesta must get the same ending as the
  // piano, since it plays along an octave higher.
  return {
    tempo: 96,
    beats: 3,
    sections: [
      { chords: verse, parts: [{ instrument: 'piano', plays: tune('b4 - - - . .'), pan: 0.15 }, ...ground] },
      { chords: verse, parts: [{ instrument: 'piano', plays: tune('g4 - - - . .'), pan: 0.15 }, ...warm] },
      {
        chords: 'C | G/B | Am | G | C | G/B | A7 | D7',
        parts: [
          {
            instrument: 'flute',
            plays: `e5 - - f#5 g5 - | d5 - - - b4 - | c5 - - d5 e5 - | b4 - - - d5 -
              | e5 - - f#5 g5 a5 | b5 - - - g5 - | a5 - - g5 e5 c#5 | d5 - - - . .`,
          },
          ...warm,
        ],
      },
      {
        chords: verse,
        parts: [
          { instrument: 'piano', plays: tune('g4 - - - . .'), pan: 0.15 },
          { instrument: 'celesta', plays: tune('g4 - - - . .'), octave: 1, level: -10, pan: 0.35 },
          ...warm,
        ],
      },
    ],
  }
}

/** From the music player: dance music with a strong beat. */
function dance(): Piece {
  // The kick marks each beat, the clap the second and fourth, and the shaker the steps between
  // beats. The ukulele is not that of `bounce`: its second chord comes on the sixth step rather
  // than the seventh.
  const ground: Part[] = [
    { instrument: 'kick', plays: 'x x x x', level: -6 },
    { instrument: 'clap', plays: '. x . x', level: -7 },
    { instrument: 'shaker', plays: '. x . x . x . x', level: -12, pan: 0.4 },
    { instrument: 'bass', plays: 'r . r r . r f .', level: -7 },
    { instrument: 'ukulele', plays: '. . 234 . . 234 . .', level: -14, pan: -0.35 },
  ]
  // The last bar is split into C and G, so that G leads back to the C of the first section.
  return {
    tempo: 120,
    beats: 4,
    sections: [
      {
        chords: 'C | G | Am | F | C | G | Am | F',
        parts: [
          {
            instrument: 'kalimba',
            plays: `e5 . e5 . g5 . e5 d5 | d5 . d5 . g5 . . . | c5 . c5 . e5 . c5 b4 | a4 . c5 . f5 - . .
              | e5 . e5 . g5 . a5 g5 | d5 . g5 . b5 . . . | c6 . a5 . e5 . c5 . | f5 . a5 . g5 - . .`,
          },
          ...ground,
        ],
      },
      {
        chords: 'F | G | Em | Am | F | G | C | C G',
        parts: [
          {
            instrument: 'accordion',
            plays: `a5 - f5 a5 - f5 a5 - | b5 - g5 b5 - g5 b5 - | g5 - e5 g5 - e5 b5 - | a5 - - e5 c5 - . .
              | a5 - f5 a5 - f5 a5 - | b5 - g5 b5 - d6 b5 - | c6 - - g5 e5 - g5 - | c6 . c6 . b5 . g5 .`,
            octave: -1,
          },
          { instrument: 'kalimba', plays: '4 . 5 6 . 5 4 .', level: -8, pan: 0.3 },
          ...ground,
        ],
      },
    ],
  }
}

/** On the television: a song with claps at the end of each line. */
const television = (): Piece => ({
  tempo: 120,
  beats: 4,
  sections: [
    {
      chords: 'G | G | D | D | D7 | D7 | G | G | C | G | D7 | G',
      parts: [
        {
          instrument: 'recorder',
          plays: `g5 g5 b5 b5 a5 - g5 - | d5 - . . . . . . | a5 a5 c6 c6 b5 - a5 - | f#5 - . . . . . .
            | d5 e5 f#5 a5 c6 - a5 - | f#5 - . . . . . . | b5 - g5 - d5 - g5 - | b5 - . . . . . .
            | c6 - b5 a5 g5 - e5 - | d5 - g5 - b5 - - . | a5 - b5 a5 f#5 - d5 - | g5 - . . . . . .`,
        },
        {
          instrument: 'clap',
          plays: '. . . . | . . x x | . . . . | . . x x | . . . . | . . x x | . . . . | . . x x | . . . . | . . . . | . . . . | . . x x',
          level: -5,
        },
        { instrument: 'tom', plays: 'x . o .', level: -12 },
        ...bounce,
      ],
    },
  ],
})

/** The win screen: a party. */
function party(): Piece {
  // Am and D share the seventh bar: c6 b5 a5 c6 goes with Am, and a5 g5 f#5 a5 with D.
  const verse = 'G | G | C | D | G | Em | Am D | G'
  const tune = `d5 g5 b5 . b5 . a5 g5 | b5 - g5 - d5 - . . | e5 g5 c6 . c6 . b5 a5 | a5 - f#5 - d5 - . .
    | d5 g5 b5 . b5 . a5 g5 | e5 - g5 - b5 - . . | c6 b5 a5 c6 a5 g5 f#5 a5 | g5 . g5 . g5 - . .`
  // The tom plays just the last two steps of a bar, as a run into the next. The shaker has its x
  // on the beat, the other way round from the title.
  const ground: Part[] = [
    { instrument: 'kick', plays: 'x . x .', level: -9 },
    { instrument: 'tom', plays: '. . . . . . x o', level: -12, pan: -0.2 },
    { instrument: 'clap', plays: '. x . x', level: -9 },
    { instrument: 'shaker', plays: 'x o x o x o x o', level: -12, pan: 0.4 },
    ...bounce,
  ]
  // The same tune twice, an octave apart. The last section adds a third octave on top with the
  // celesta.
  const all: Part[] = [
    { instrument: 'accordion', plays: tune, octave: -1, pan: -0.1 },
    { instrument: 'marimba', plays: tune, level: -4, pan: 0.2 },
    ...ground,
  ]
  return {
    tempo: 132,
    beats: 4,
    sections: [
      { chords: verse, parts: all },
      {
        chords: 'C | G/B | Am | G | C | G/B | A7 | D7',
        parts: [
          {
            instrument: 'ocarina',
            plays: `g5 - e5 g5 - c6 - . | g5 - d5 g5 - b5 - . | e5 - c5 e5 - a5 - . | d5 - b4 d5 - g5 - .
              | g5 - e5 g5 - c6 - . | b5 - g5 b5 - d6 - . | c#6 - a5 e5 - a5 - g5 | f#5 . a5 . d6 - . .`,
          },
          strings,
          ...ground,
        ],
      },
      { chords: verse, parts: [...all, { instrument: 'celesta', plays: tune, octave: 1, level: -9, pan: 0.35 }] },
    ],
  }
}

/** In decibels, for music that nobody speaks over. Parents set the volume by the title's music, so it is nearly as loud as a voice. */
const inFront = 7

/**
 * Built while the module loads, so `bounce`, `strings`, `television` and `inFront` must be defined
 * above: they are constants, and using one earlier would throw. The functions set no level of
 * their own, so the spread pieces get theirs here. `satisfies` checks each piece but keeps the
 * exact names as keys.
 */
export const music = {
  DanceLoop: { ...dance(), level: inFront },
  Ifyouare: { ...television(), thin: true },
  IngameSound1: garden(),
  IngameSound1A: bathroom(),
  IngameSound2: clinic(),
  IngameSound3: eyeTest(),
  IngameSound4: home(),
  WelcomeSound: { ...title(), level: inFront },
  WinSound: { ...party(), level: inFront },
} satisfies Record<string, Piece>
