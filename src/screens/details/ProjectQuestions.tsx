import { ScrollView } from 'react-native';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { useBack } from '../../hooks/useBack';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { type Question, QuestionList } from './blocks/Questions';

interface ProjectQuestionsProps {
  faqArray?: readonly Question[];
  projectType?: unknown;
}

/** Every question about one cause. */
export default function ProjectQuestions({ faqArray = [] }: ProjectQuestionsProps) {
  const leave = useBack('Project FAQ');
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header left={{ icon: 'arrowBack', onPress: leave }} title={appStrings.componentsStrings.faq} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 40 }}>
        <QuestionList questions={faqArray} />
      </ScrollView>
    </Box>
  );
}
