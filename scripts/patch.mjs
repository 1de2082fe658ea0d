// Changes in installed packages what they have no switch for. Runs after each installation.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** A web page would get microphone and camera without a question, once the app may use them. */
const file =
  'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
const place = 'for (String requestedResource : request.getResources()) {\n';
const refusal = '            if (!requestedResource.equals(PermissionRequest.RESOURCE_PROTECTED_MEDIA_ID)) continue;\n';

const code = readFileSync(file, 'utf8');
if (!code.includes(place + refusal)) {
  if (!code.includes(place))
    throw new Error(`${file} answers web pages in another way now: look there, and change this`);
  // A new file, since the old one may belong to other copies of the package, too.
  rmSync(file);
  writeFileSync(file, code.replace(place, place + refusal));
}
