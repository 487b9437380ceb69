/** How a line is said. */
export type Tone =
  | 'calm'
  | 'friendly'
  | 'asking'
  | 'praising'
  | 'proud'
  | 'joyful'
  | 'cheering'
  | 'calling'
  | 'sad'
  | 'stubborn'
  | 'worried'
  | 'firm'
  | 'startled'
  | 'sleepy'
  | 'whispered'

/**
 * One line of speech: its sound's id, the words, the tone, and the seconds that the pose and the story leave for it.
 * A line break counts only where the words are written, such as in a speech box.
 */
export type Line = readonly [id: string, words: string, tone: Tone, most: number]

/**
 * Lines are grouped by speaker, but an id must be unique across all four groups: wordsOf puts them
 * into one flat object, where a later duplicate silently wins. A second 'OkSound' under doctor,
 * say, would replace the words of the girl's. The type check does not catch this. It does reject
 * an unknown tone or a row without its four values, while `as const` keeps each id as a literal
 * instead of a plain string. Ids are keys, so spellings such as 'FourtThreeSay' have to match
 * wherever they are used; the words can change without touching them.
 */
export const voices = {
  girl: [
    ['Backyard', 'Backyard', 'proud', 1.4],
    ['Beach', 'Beach', 'proud', 1.1],
    ['CallMomSound', 'Mom', 'calling', 1.5],
    ['CircleSay', 'Circle', 'proud', 1],
    ['FiftyFiveSay', 'Fifty-five', 'proud', 1],
    ['FiveSay', 'Five', 'proud', 1],
    ['FourSay', 'Four', 'proud', 1],
    ['FourtThreeSay', 'Forty-three', 'proud', 1],
    ['GoodNight', 'Good night', 'sleepy', 1],
    ['GreenSay', 'Green', 'proud', 1],
    ['HiBunnyletsflythekite', "Hi Bunny,\nlet's fly\nthe kite!", 'cheering', 2.2],
    ['HumdredSay', 'A hundred', 'proud', 1],
    ['HurrayMyitchyeyesarehealed', 'My itchy eyes\nare healed!', 'joyful', 2.3],
    ['Iamhavingirritationinmyeyes', 'Mom, my eyes\nfeel itchy\nand sore.', 'sad', 2.5],
    ['IhaveclearedTest', 'I have passed\nthis test!', 'proud', 1.7],
    ['NoSound', 'Oh no!', 'startled', 0.9],
    ['NowIdontwearglasses', "Now I don't\nneed glasses.\nLet's dance!", 'joyful', 2.7],
    ['NuviFocus_DONE', 'Let me focus!', 'firm', 1.3],
    ['NuviHurray', 'Hip, hip,\nhurray!', 'cheering', 1.3],
    ['NuviTalk', 'Mom, my eyes\nare still red.', 'sad', 1.9],
    ['NuviWrong', 'Oops, wrong!', 'startled', 1.4],
    ['OkSound', 'OK', 'friendly', 0.9],
    ['OneSay', 'One', 'proud', 1],
    ['OrangeSay', 'Orange', 'proud', 1],
    ['PinkSay', 'Pink', 'proud', 1],
    [
      'PrayerSound',
      'Thank you for this lovely day. Thank you for Mom, and for all my friends. Please help my eyes to get well soon. And let us all sleep well tonight.',
      'sleepy',
      10,
    ],
    ['RectangleSay', 'Rectangle', 'proud', 1],
    ['RedSay', 'Red', 'proud', 1],
    ['SevenSay', 'Seven', 'proud', 1],
    ['SixtyEightSay', 'Sixty-eight', 'proud', 1],
    ['SquareSay', 'Square', 'proud', 1],
    ['StarSay', 'Star', 'proud', 1],
    ['ThreeSay', 'Three', 'proud', 1],
    ['TriangleSay', 'Triangle', 'proud', 1],
    ['TwoSay', 'Two', 'proud', 1],
    ['WontTreatment', 'No, no!\nI will not have\nany treatment!', 'stubborn', 2.8],
    ['YellowSay', 'Yellow', 'proud', 1],
  ],
  mom: [
    ['Dontplayvideogame', "Don't play video\ngames at bedtime.\nIt makes your eyes\ntired.", 'firm', 3.9],
    ['DontwatchTV', "Don't watch TV\nfor very long.", 'firm', 2.3],
    ['Goodmom', 'Good', 'praising', 0.8],
    ['GoodNightSweetie', 'Good night,\nsweetie.', 'whispered', 1.2],
    ['MomCorrect', "That's right!", 'praising', 0.8],
    ['MomHi', 'Hi', 'friendly', 0.8],
    ['MomNo', 'No!', 'calm', 0.52],
    ['Momok', 'OK', 'worried', 0.9],
    ['Nuvirinseyoureyesproperly', 'Nuvi, rinse\nyour eyes\nproperly.', 'friendly', 2.4],
    ['OhYouneedtorinseyoureyes', 'Oh! You need\nto rinse\nyour eyes.', 'startled', 2.4],
    ['ShouldtheTVview', 'Do we watch TV up close, or far away?', 'asking', 2.5],
    ['Shouldwegoforselfmedi', 'Should we choose our own medicine\nor listen to the doctor?', 'asking', 4],
    ['Whathelpsinquickrec', 'What helps our eyes to heal fast:\nvideo games or going to bed?', 'asking', 4.3],
    ['WhatshouldwedoCh1', 'What do we do when our eyes itch?', 'asking', 2.3],
    ['Youreyesarestillred', 'Your eyes are still\nred. We should go\nto see the doctor.', 'worried', 3.6],
  ],
  doctor: [
    ['CheckupNtPainFull', "Don't worry, Nuvi!\nThe test won't hurt.", 'calm', 4],
    ['Checkyouranothereye', 'Now let me see\nyour other eye.', 'friendly', 2.1],
    ['Closeyourrighteye', 'Close your\nright eye,\nplease.', 'friendly', 2],
    ['Coloroffruits', 'What colors\nare the fruits?', 'asking', 2.3],
    ['Dontrubyoureyes', "Don't rub\nyour eyes!", 'worried', 1.5],
    ['Givemetheprescription', 'Please give me\nthe letter.', 'friendly', 1.7],
    ['glassesTalk', 'Wear your glasses\nwhen you are\nplaying outside.', 'firm', 3.2],
    ['Gooddoc', 'Good', 'praising', 1.4],
    ['Hidoctor', 'Hi', 'friendly', 0.8],
    ['Letmecheckyoureyes', 'Hi Nuvi, let me\ncheck your eyes.', 'friendly', 2.4],
    ['Letmepoureyedrop', 'Let me put drops\nin your eyes.', 'calm', 2.3],
    ['Nameshape', 'Tell me the name\nof the shape.', 'asking', 1.9],
    ['Nuvicloseyourlefteye', 'Nuvi,\nclose your\nleft eye.', 'friendly', 2.5],
    ['Nuvihasinfectioninhereyes', 'Nuvi has an infection\nin her eyes.', 'worried', 2.3],
    ['Pourantibiotic', 'Use these drops\nevery day.', 'firm', 2.6],
    ['Seetestwasnt', 'You see,\nit did not hurt!', 'praising', 2.1],
    ['Sheneedsanurgent', 'She needs\nurgent treatment.', 'worried', 2],
    ['Taketheseprecaution', 'Take these\nprecautions at\nhome to get well.', 'calm', 4.2],
    ['TellmeCount', 'How many fingers\ncan you see?', 'asking', 2.2],
    ['TrytoreadNo', 'Try to read\nthe number.', 'friendly', 1.9],
    ['WellDoneNuvi', 'Well done,\nNuvi!', 'praising', 1.8],
    ['Whatdidyousee', 'What did\nyou see?', 'asking', 1.9],
    ['Youreyesightisnormal', 'Your eyesight\nis normal.', 'praising', 1.8],
  ],
  narrator: [['AfterFewDaysText', 'After a few days...', 'calm', 2.5]],
} as const satisfies Record<string, readonly Line[]>

/**
 * The union of all ids, taken from the table in three steps: a speaker's list, any row of it, then
 * the row's first value. The narrator's single row thus contributes 'AfterFewDaysText'. A new row
 * extends this type and wordsOf together, and a renamed id makes typed uses of the old one fail to
 * compile. Without `as const` on the table this would widen to string and check nothing. The cast
 * on wordsOf relies on both being derived from the same rows. Line breaks are kept there, so
 * 'GoodNightSweetie' gives two lines of text, and a reader that wants running text has to replace
 * them.
 */
export type VoiceId = (typeof voices)[keyof typeof voices][number][0]

/** The words of each line, for the speech boxes and the lips. */
export const wordsOf = Object.fromEntries(
  Object.values<readonly Line[]>(voices).flatMap(lines => lines.map(([id, words]) => [id, words])),
) as Record<VoiceId, string>
