// A Babel plugin for unit tests, where jest runs no `import()`: it becomes a `require`, a turn later.
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const [source] = call.node.arguments;
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${source}))`);
    },
  },
});
