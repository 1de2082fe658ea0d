interface Channel<Message> {
  send(message: Message): void;
  /** The newest subscriber gets the messages, and first those that nobody has heard yet. */
  subscribe(listener: (message: Message) => void): () => void;
}

/** Carries messages to the component that draws them, which may not be there yet. */
export function createChannel<Message>(): Channel<Message> {
  let waiting: Message[] = [];
  let current: ((message: Message) => void) | undefined;
  return {
    send(message) {
      if (current) current(message);
      else waiting.push(message);
    },
    subscribe(listener) {
      current = listener;
      const unheard = waiting;
      waiting = [];
      unheard.forEach(listener);
      return () => {
        if (current === listener) current = undefined;
      };
    },
  };
}
