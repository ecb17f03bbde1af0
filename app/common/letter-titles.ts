/** What stands after "Re:" at the head of each cover letter. */
export const letterTitles = {
  petition: 'I-130, Petition for Alien Relative',
  adjustment: 'I-485, Application to Register Permanent Residence or Adjust Status',
};
