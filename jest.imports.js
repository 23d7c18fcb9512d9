// A Babel plugin for unit tests, since jest cannot run `import()`: it becomes an async `require`.
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const [source] = call.node.arguments;
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${source}))`);
    },
  },
});
