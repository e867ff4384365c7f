/** What people tell the makers of the app. */
export const feedback = {
  send: 'Send',
  sorry: 'Not sent yet',
  'thank-you': 'Thank you',
  'feedback.leave-a-comment': 'How do you like the app?',
  'feedback.rating': 'Your rating',
  'feedback.write-feedback': 'What do you like, and what’s missing?',
  'feedback.need-support': 'I need help with something',
  'feedback.review-on-play-store': 'Tell others on Google Play',
  'feedback.review-on-app-store': 'Tell others in the App Store',
  'feedback.received': 'We read every word, and count every star.',
  'feedback.error-submitting':
    'We couldn’t send your feedback, but it’s still here. Check your internet connection, then try again.',
  'feedback.send-email': 'Send an email',
  'feedback.info': 'This helps us help you:',
  'feedback.reply-prompt': 'Please write below this line.',
};
