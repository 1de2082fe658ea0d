import type { IconName } from '../../assets/icons';
import type { Device } from '../../platform/device';
import type { ShareApp } from '../../platform/shareWith';

export interface ShareTarget {
  /** An app's own name; the clipboard is named in the donor's language. */
  name?: string;
  /** What the charity's service calls it. */
  service: string;
  /** Without one the link goes to the clipboard. */
  app?: ShareApp;
  icon: IconName;
  color: `#${string}`;
  isAndroidOnly?: true;
}

const targets: readonly ShareTarget[] = [
  { name: 'Whatsapp', service: 'whatsapp', app: 'whatsapp', icon: 'whatsapp', color: '#1FA855' },
  // The service knows copied links by this name.
  { service: 'facebook', icon: 'link', color: '#074C83' },
  {
    name: 'Messenger',
    service: 'messenger',
    app: 'messenger',
    icon: 'messenger',
    color: '#0A7CFF',
    isAndroidOnly: true,
  },
  { name: 'Facebook', service: 'facebook', app: 'facebook', icon: 'facebook', color: '#1877F2' },
  { name: 'Instagram', service: 'instagram', app: 'instagram', icon: 'camera', color: '#C13584' },
  { name: 'Snapchat', service: 'snapchat', app: 'snapchat', icon: 'snapchat', color: '#E8B900', isAndroidOnly: true },
  { name: 'Linkedin', service: 'linkedin', app: 'linkedin', icon: 'linkedin', color: '#0A66C2', isAndroidOnly: true },
];

export const targetsOn = (os: Device['os']): readonly ShareTarget[] =>
  targets.filter(({ isAndroidOnly }) => os === 'android' || !isAndroidOnly);
