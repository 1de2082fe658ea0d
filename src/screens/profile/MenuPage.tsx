import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BusyCover } from '../../components/page/BusyCover';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useBack } from '../../hooks/useBack';
import { MenuList } from './MenuList';
import type { MenuSection } from './menu';

interface MenuPageProps {
  /** Under which the way back is reported. */
  name: string;
  title?: string;
  sections: readonly MenuSection[];
  isBusy?: boolean;
  /** Stands above the menu. */
  children?: ReactNode;
}

/** A page that leads to others, or turns things on and off. */
export function MenuPage({ name, title, sections, isBusy, children }: MenuPageProps) {
  const goBack = useBack(name);
  return (
    <LightPage>
      <Header onBack={goBack} title={title} />
      <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
        {children}
        <MenuList sections={sections} />
      </ScrollView>
      {isBusy && <BusyCover />}
    </LightPage>
  );
}
