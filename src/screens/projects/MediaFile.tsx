/*
 * Draws one sent file and keeps the shared state of the films beside it. The list calls useFilms
 * once and passes the result to its files, and each film compares its own address with the one in
 * that state to learn whether it is current. Taps and reports from the player go back through the
 * same setter, where the helpers from followUp work out the next state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconTile } from '../../components/IconTile';
import { OwnTouches } from '../../components/list/OwnTouches';
import { Picture } from '../../components/Picture';
import { Touch } from '../../components/Touch';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { Film } from '../../platform/Film';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { changed, type Showing, tapped } from './followUp';

/**
 * One shared object, because useFilms compares with it by identity. A fresh object with the same
 * content would count as a change on each render.
 */
const still: Showing = { isPlaying: false };

/** The films of a tab: one plays at a time, and none behind the donor's back. */
export function useFilms(isOpen: boolean) {
  const [showing, onChange] = useState(still);
  // Set during the render, so React renders again at once with the films stopped, without waiting
  // for an effect. The comparison with still ends the loop: the second pass finds the state
  // already reset.
  if (!isOpen && showing !== still) onChange(still);
  // Does nothing on focus itself; the function it returns is the cleanup, and that resets the
  // films.
  useScreenFocus(() => () => onChange(still));
  return { showing, onChange };
}

interface MediaFileProps {
  address: string;
  isFilm: boolean;
  films: ReturnType<typeof useFilms>;
  onOpenPicture: (address: string) => void;
}

/** What the charity has sent from a project: a picture that opens, or a film that plays where it stands. */
export const MediaFile = ({ address, isFilm, films, onOpenPicture }: MediaFileProps) =>
  isFilm ? (
    <FilmFile address={address} {...films} />
  ) : (
    <Touch label={appStrings.ownProjects.openPicture} onPress={() => onOpenPicture(address)}>
      <Picture source={address} contentFit="cover" transition={150} style={styles.media} />
    </Touch>
  );

function FilmFile({ address, showing, onChange }: Pick<MediaFileProps, 'address'> & MediaFileProps['films']) {
  // The address is the film's identity. A film that isn't current has the play tile over it; one
  // that is current but paused has a bare touch layer without the tile; one that plays has no
  // layer at all.
  const isCurrent = showing.film === address;
  const isPlaying = isCurrent && showing.isPlaying;
  return (
    <Box>
      <OwnTouches>
        <Film
          address={address}
          isPlaying={isPlaying}
          onChange={now => onChange(old => changed(old, address, now))}
          style={styles.media}
        />
      </OwnTouches>
      {/* Once it plays, the device's own controls take the taps. */}
      {!isPlaying && (
        <Touch
          label={appStrings.ownProjects.playFilm}
          onPress={() => onChange(now => tapped(now, address))}
          alignItems="center"
          justifyContent="center"
          style={StyleSheet.absoluteFill}
        >
          {!isCurrent && <IconTile icon="play" size={60} isRound filled backgroundColor="White" />}
        </Touch>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 16 / 9, backgroundColor: Colors.Gray_3 },
});
