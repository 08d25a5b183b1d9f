import eslint from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

/** From the common entry every page's controls would end up in the first download. */
const controles = {
  regex: '^@ionic/angular$',
  message: "Import each control from its own path, as in '@ionic/angular/ion-button'.",
};

/** Files of one kind may not import what the pattern names. */
const sinImportar = (files, regex, message) => ({
  files: [files],
  rules: { 'no-restricted-imports': ['error', { patterns: [{ regex, message }, controles] }] },
});

export default defineConfig(
  globalIgnores(['dist/', '.angular/', '.cache/', 'public/']),
  eslint.configs.recommended,
  { files: ['**/*.mjs'], rules: { 'no-undef': 'off' } },
  {
    files: ['**/*.ts'],
    extends: [tseslint.configs.recommended],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      // A page's steps may be asynchronous: nobody waits for them.
      '@typescript-eslint/no-misused-promises': [
        'error',
        { checksVoidReturn: { inheritedMethods: false } },
      ],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    // The names of navigation parameters are shared with their openers.
    rules: { '@angular-eslint/no-input-rename': 'off' },
  },
  {
    files: ['pruebas/**/*.ts'],
    // The first argument of a fixture tells what it needs, be it nothing.
    rules: { 'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }] },
  },
  {
    files: ['src/**/*.html'],
    ignores: ['src/index.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },

  // Who may know whom: pages, components, services, then the platform and the app's records.
  sinImportar(
    'src/pages/**',
    String.raw`^\.\./(?!(\.\./)*(app|components|plataforma|services)/)`,
    'Pages know each other by name only: what several share belongs to components or services.',
  ),
  sinImportar('src/components/**', '/(pages|simulador)/', 'A component knows no page.'),
  sinImportar('src/services/**', '/(components|pages|simulador)/', 'A service knows no screen.'),
  sinImportar('src/app/**', '/simulador/', 'The app knows nothing of its stand-in.'),
  sinImportar('src/plataforma/**', '^[.][.]/', 'The platform knows nothing of the app.'),
);
