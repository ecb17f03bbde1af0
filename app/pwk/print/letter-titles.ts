/** What stands at the head of each cover letter. */
export const letterTitles = {
  petition: 'Re: I-130, Petition for Alien Relative',
  adjustment: 'Re: I-485, Application to Register Permanent Residence or Adjust Status',
};
