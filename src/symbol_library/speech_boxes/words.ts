// What is said, as it stands in the speech boxes: a box holds the lines of one speaker, each on a frame of its own.
export const spokenWords: Readonly<Record<string, Readonly<Record<number, string>>>> = {
  texbmom1: {
    0: 'Oh! You need\nto rinse\nyour eyes.',
    1: "Let's go to\nthe doctor.",
    2: 'Nuvi, rinse\nyour eyes\nproperly.',
    3: 'Your eyes are still\nred. We should go\nto see the doctor.',
  },
  texbmom3: {
    0: 'Hi, Doctor!\nThis is my Nuvi.',
    1: 'Dust went into\nher eyes\nand they itch.',
    2: 'She rubs them\nall day.\nPlease help her.',
    3: 'OK',
    9: 'Hi',
  },
  texbmom4: {
    0: "Don't watch TV\nfor very long.",
    1: "Don't play video\ngames at bedtime.\nIt makes your eyes\ntired.",
    2: 'Good',
    3: 'Good night,\nsweetie.',
  },
  texbdoctor: {
    0: 'Hi Nuvi, let me\ncheck your eyes.',
    1: "Don't rub\nyour eyes!",
    2: 'Poor Nuvi has\nan eye infection.',
    3: 'She needs\nurgent treatment.',
    5: 'Please give me\nthe letter.',
  },
  texbdoctorstp_3: {
    0: "Don't worry, Nuvi!\nThe test won't hurt.",
    1: 'Close your\nright eye.',
    2: 'What did\nyou see?',
    3: 'Good',
    4: 'Nuvi, close\nyour left eye.',
    5: "See, that test\nwasn't painful!",
    6: 'How many fingers\ncan you see?',
    8: 'Well done,\nNuvi!',
    9: 'Your eyesight\nis normal.',
    10: 'Take these\nprecautions at\nhome to get well.',
    12: 'Wear your glasses\nwhen you are\nplaying outside.',
    13: 'Use these eye\ndrops every day.',
    14: 'Now let me see\nyour other eye.',
    15: 'Let me put eye\ndrops in your eyes.',
    16: 'What colors\nare the fruits?',
    17: 'Try to read\nthe number.',
    19: 'Hi',
  },
  texbnuviSTEP1: {
    1: 'Mom',
    2: 'Mom, my eyes\nfeel itchy\nand sore.',
    3: 'Mom, my eyes\nare still red.',
    4: 'OK',
    5: 'I have passed\nthis test!',
    6: "Hi Bunny,\nlet's fly\nthe kite!",
  },
  texbnuviSTEP4: {
    0: 'OK',
    1: 'Good night',
    2: 'My itchy eyes\nare healed!',
    3: "Now I don't\nneed glasses.\nLet's dance!",
  },
  texbnuviSTEP3: { 0: 'Beach', 1: 'OK', 3: 'Backyard', 4: 'Hip, hip,\nhurray!' },
  texbnuvi: { 0: 'No, no!\nI will not have\nany treatment!' },
}

/** The boxes of these lines hang below their tail. */
export const hangingLines: Readonly<Record<string, readonly number[]>> = { texbdoctorstp_3: [1, 4] }
