// Every word of the menu screens that is not part of a picture.

export interface Page {
  heading: string
  body: string
}

export const howToPlay: Page = {
  heading: 'Instructions',
  body: `Help Nuvi to take good care of her eyes! Look at the little
bubbles: they show you what Nuvi, Mom and the Doctor
need. Tap the right thing to pick it up. Then take it to the
one who wants it, or to where the hand points, and tap
again. Sometimes you have to rub gently, as with a towel.
Mom has some questions too: tap the right answer. Nuvi
gets a little sad when she has to wait. If you get it wrong,
just try again.`,
}

/** By level. Level 2 follows level 1 without a briefing. */
export const briefings: Readonly<Record<1 | 3 | 4 | 5, Page>> = {
  1: {
    heading: 'Level 1',
    body: `Today Nuvi plays in the garden with her friend
Bunny. She likes to skip, swing and fly her kite.
Come and play with her!`,
  },
  3: {
    heading: 'Level 3',
    body: `Nuvi's eyes are still red and itchy, so Mom brings
her to the doctor. He is a very friendly man and will
look into her eyes with great care.
Will you help them?`,
  },
  4: {
    heading: 'Level 4',
    body: `The Doctor puts drops in Nuvi's eyes. You can
dry her tears with the towel. After that he tests how
well she can see: she looks into a big machine,
counts fingers and names shapes, fruit colors and
numbers. Help her to find the right answers!`,
  },
  5: {
    heading: 'Level 5',
    body: `Back at home, Mom reads what is good for Nuvi's
eyes. Answer Mom's questions and help Nuvi to look
after her eyes: with water, eye drops and lots of sleep.
In a few days they will feel great again!`,
  },
}
