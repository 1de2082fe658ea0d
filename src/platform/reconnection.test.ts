/*
 * Plays rows of connection states to a fresh listener and counts the restarts. An "unknown"
 * neither counts as offline nor wipes out an earlier "disconnected", as the second and fourth rows
 * show.
 */
import { expect, test } from 'vitest';
import type { Connection } from './network';
import { onReconnection } from './reconnection';

test.each<[Connection[], number]>([
  [['connected', 'connected'], 0],
  [['unknown', 'connected', 'unknown', 'connected'], 0],
  [['disconnected', 'connected', 'connected'], 1],
  [['disconnected', 'unknown', 'connected'], 1],
])('%s restarts %i times', (connections, times) => {
  let restarts = 0;
  const hear = onReconnection(() => restarts++);
  for (const connection of connections) hear(connection);
  expect(restarts).toBe(times);
});
