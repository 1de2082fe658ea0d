import { createService } from './service.ts';

// The folder of the built browser app may follow as the one argument.
const port = Number(process.env.PORT ?? 4600);
const host = process.env.HOST ?? '127.0.0.1';

createService({ staticFolder: process.argv[2], log: line => console.log(line) }).listen(port, host, () =>
  console.log(`Stand-in service on http://localhost:${port}`),
);
