import { testSavedCard } from './savedCard';

testSavedCard('android');
