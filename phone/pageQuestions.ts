/* What web pages ask the app before they load an address. Like all answers of a phone, this needs nothing of Node's. */

/** The first question is number 1. */
const questions: ((mayLoad: boolean) => void)[] = [];

export const answerPage = (mayLoad: boolean, question: number) => questions[question - 1](mayLoad);

/** Whether the app lets a page load what `ask` asks for by this number. */
export const mayLoad = (ask: (question: number) => void): Promise<boolean> =>
  new Promise(resolve => ask(questions.push(resolve)));
