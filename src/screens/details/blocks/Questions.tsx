/*
 * Lists questions whose answers unfold on a press, and a shortened form of that list for the page
 * of a cause. The short form cuts the list, and its button hands the uncut one to the page of all
 * questions. Which answer is open is kept inside the list itself, so each list on screen has its
 * own.
 */
import { useState } from 'react';
import { Icon } from '../../../components/Icon';
import { Block } from '../../../components/page/Block';
import { TextButton } from '../../../components/TextButton';
import { Touch } from '../../../components/Touch';
import { useNavigation } from '../../../hooks/useNavigation';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Box, Text } from '../../../theme/kit';

/**
 * One entry of a record's FAQ; NonNullable is needed because the field may be absent.
 */
export type Question = NonNullable<ProjectItem['FAQ']>[number];

/** Questions that open to show their answer, one at a time. */
export function QuestionList({ questions }: { questions: readonly Question[] }) {
  // The index of the open question, or undefined while all are closed. Holding a single index is
  // what closes one answer when another opens.
  const [open, setOpen] = useState<number>();
  return (
    <Box paddingHorizontal="l">
      {questions.map(({ Question: question, Answer: answer }, index) => {
        // With question 0 open, a press on question 2 sets 2 and so closes 0; a second press on 2
        // sets undefined. The comparison is strict, so index 0 counts as open like the others.
        const isOpen = open === index;
        return (
          <Box key={question} borderBottomWidth={1} borderColor="LightStrock">
            <Touch
              onPress={() => setOpen(isOpen ? undefined : index)}
              aria-expanded={isOpen}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap="m"
              paddingVertical="m"
            >
              <Text variant="bodyMeduim" flex={1}>
                {question}
              </Text>
              <Icon name={isOpen ? 'minus' : 'plus'} size={18} />
            </Touch>
            {isOpen && (
              <Text variant="bodyRegular" paddingBottom="m" paddingEnd="l">
                {answer}
              </Text>
            )}
          </Box>
        );
      })}
    </Box>
  );
}

/**
 * The limit for both the cut and the button: 5 questions are all shown without a button, 6 show
 * the first 5 and the button.
 */
const SHOWN = 5;

interface QuestionsProps {
  questions: readonly Question[];
  /** Goes on to the page of all questions. */
  projectType: unknown;
}

/** The first questions, and the way to the others. */
export function Questions({ questions, projectType }: QuestionsProps) {
  // The navigation passes `questions` whole; `slice` makes a copy for the short list and leaves
  // the original as it was. `projectType` is handed on unread.
  const { navigate } = useNavigation();
  return (
    <Block
      isWide
      title={appStrings.componentsStrings.faq}
      end={
        questions.length > SHOWN && (
          <TextButton
            title={appStrings.projects.viewAll}
            leadsOn
            onPress={() => navigate('ProjectFAQ', { faqArray: questions, projectType })}
          />
        )
      }
    >
      <QuestionList questions={questions.slice(0, SHOWN)} />
    </Block>
  );
}
