import type { Place } from './place';

/** "25.29 51.53, 25.30 51.52": places as the city's table writes them. */
export const placesOf = (line: string): Place[] =>
  line.split(', ').map(place => {
    const [latitude = 0, longitude = 0] = place.split(' ').map(Number);
    return { latitude, longitude };
  });
