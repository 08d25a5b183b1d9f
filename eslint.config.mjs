import eslint from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

/** An import from '@ionic/angular' would put the controls of all pages into the first download. */
const controles = {
  regex: '^@ionic/angular$',
  message: "Import each control from its own path, as in '@ionic/angular/ion-button'.",
};

const porSuNombre = {
  regex: String.raw`^\.\.`,
  message: "Import files of other folders from the root, as in 'src/services/ventas'.",
};

/** Forbids the files of one folder to import paths that match these patterns. */
const sinImportar = (carpeta, ...mas) => ({
  files: [`src/${carpeta}/**`],
  rules: { 'no-restricted-imports': ['error', { patterns: [controles, porSuNombre, ...mas] }] },
});

export default defineConfig(
  globalIgnores(['dist/', '.angular/', '.cache/', 'public/', 'android/', 'ios/']),
  eslint.configs.recommended,
  { rules: { 'no-duplicate-imports': 'error' } },
  { files: ['**/*.mjs'], rules: { 'no-undef': 'off' } },
  {
    files: ['**/*.ts'],
    extends: [tseslint.configs.recommended],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      // A method such as `ngOnInit` may be asynchronous, although Angular doesn't wait for it.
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
    // Calling pages may use another name for an `@Input()` than the page itself.
    rules: { '@angular-eslint/no-input-rename': 'off' },
  },
  {
    files: ['src/**/*.ts'],
    ignores: ['**/*.spec.ts', 'src/nucleo/guardar.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            ':function:has([callee.property.name=setItem]) [callee.property.name=stringify]',
          message:
            'Store records with `guardar` of src/nucleo/guardar.ts, which leaves out photos.',
        },
      ],
    },
  },
  {
    files: ['pruebas/**/*.ts'],
    // Playwright requires braces as the first parameter of a fixture, even if they are empty.
    rules: { 'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }] },
  },
  {
    files: ['src/**/*.html'],
    ignores: ['src/index.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },

  // Each folder may only import from those after it.
  sinImportar('app'),
  sinImportar('pages', {
    regex: '^src/(app|pages)/',
    message:
      'Pages open each other by name. Code that they share belongs to components or services.',
  }),
  sinImportar('components', {
    regex: '^src/(app|pages)/',
    message: 'A component must not import a page.',
  }),
  sinImportar('services', {
    regex: '^src/(app|components|pages)/',
    message: 'A service must not import pages or components.',
  }),
  sinImportar('nucleo', {
    regex: '^src/(?!plataforma/)',
    message: 'Files of src/nucleo may only import from src/plataforma.',
  }),
  sinImportar('plataforma', {
    regex: '^src/',
    message: 'Files of src/plataforma must not import from other folders.',
  }),
);
