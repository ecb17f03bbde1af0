import processOverviewImg from './process-overview.jpg';
import registerImg from './register.jpg';
import step1IntroImg from './step-1-intro.jpg';
import welcomeImg from './welcome.jpg';

/** Pictures of the first pages, compiled in so that they show as soon as their page does. */
export const base64images = { welcomeImg, registerImg, processOverviewImg, step1IntroImg };
