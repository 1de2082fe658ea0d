import { plainText } from '../../domain/common/plainText';
import { Block } from '../page/Block';
import { ReadMore } from './ReadMore';

interface AboutTextProps {
  title: string;
  /** As the service sends it, with its markup. */
  text?: string;
}

export const AboutText = ({ title, text }: AboutTextProps) => (
  <Block title={title}>
    <ReadMore text={plainText(text)} />
  </Block>
);
