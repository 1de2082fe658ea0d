import { DetailPage } from '../../components/page/DetailPage';
import { useBack } from '../../hooks/useBack';
import { appStrings } from '../../localization/strings';
import { type Question, QuestionList } from './blocks/Questions';

interface ProjectQuestionsProps {
  faqArray?: readonly Question[];
  projectType?: unknown;
}

/** Every question about one cause. */
export default function ProjectQuestions({ faqArray = [] }: ProjectQuestionsProps) {
  const leave = useBack('Project FAQ');
  return (
    <DetailPage title={appStrings.componentsStrings.faq} onBack={leave}>
      <QuestionList questions={faqArray} />
    </DetailPage>
  );
}
