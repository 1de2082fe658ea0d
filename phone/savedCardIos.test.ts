import { testSavedCard } from './savedCard';

testSavedCard('ios');
