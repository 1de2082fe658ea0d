import { AppRegistry } from 'react-native';

/** A message for a closed app runs the code, too, and nobody looks. */
export const onOpening = (begin: () => void): void =>
  AppRegistry.setComponentProviderInstrumentationHook(app => {
    begin();
    return app();
  });
