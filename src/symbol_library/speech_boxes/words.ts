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
  texbnuviSTEP1: {
    1: 'Mom',
    2: 'Mom, my eyes\nfeel itchy\nand sore.',
    3: 'Mom, my eyes\nare still red.',
    4: 'OK',
    5: 'I have passed\nthis test!',
    6: "Hi Bunny,\nlet's fly\nthe kite!",
  },
  texbnuvi: { 0: 'No, no!\nI will not have\nany treatment!' },
}
