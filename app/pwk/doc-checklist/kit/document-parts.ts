import { ExpandItemComponent } from '../../cards/kit/expand-item';
import { RecommendedLawyerComponent } from '../../cards/kit/recommended-lawyer';
import { SourceLineComponent } from '../../cards/kit/source-line';
import { SourceNoteComponent } from '../../cards/kit/source-note';
import { CountryRulesComponent } from './country-rules';
import { DocumentCardComponent } from './document-card';
import { DownloadLinkComponent } from './download-link';
import { PhotoGuideComponent } from './photo-guide';
import { SecondaryEvidenceComponent } from './secondary-evidence';
import { TranslationRuleComponent } from './translation-rule';
import { VisaCenterNotesComponent, VisaCenterSourcesComponent } from './visa-center-notes';

/** What the template of a document card is made of: `imports: [DocumentParts]`. */
export const DocumentParts = [
  CountryRulesComponent,
  DocumentCardComponent,
  DownloadLinkComponent,
  ExpandItemComponent,
  PhotoGuideComponent,
  RecommendedLawyerComponent,
  SecondaryEvidenceComponent,
  SourceLineComponent,
  SourceNoteComponent,
  TranslationRuleComponent,
  VisaCenterNotesComponent,
  VisaCenterSourcesComponent,
] as const;
