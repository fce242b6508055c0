const { join, relative, sep } = require('node:path');
const {
  precomputeChunkFilenames,
} = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const serializer = require('@expo/metro-config/build/serializer/serializeChunks');

const intersection = (a, b) => new Set([...a].filter((item) => b.has(item)));

/** A module, all that it imports, and the modules that these load later with `import()`. */
function reach(start, graph) {
  const modules = new Set([start]);
  const later = new Set();
  for (const module of modules) {
    for (const { absolutePath, data } of module.dependencies.values()) {
      const target = graph.dependencies.get(absolutePath);
      if (target) (data.data.asyncType ? later : modules).add(target);
    }
  }
  return { modules, later };
}

/**
 * Splits the graph: the entry, and one part for each module that is loaded with `import()`. A part
 * holds what it needs except what is there for certain whenever it is asked for. Returns the entry
 * first, each as {start, modules}.
 */
function split(entry, graph) {
  const parts = new Map([[entry, reach(entry, graph)]]);
  for (const { later } of parts.values()) {
    for (const start of later) if (!parts.has(start)) parts.set(start, reach(start, graph));
  }

  // What is there before a part: the modules common to all ways that lead to it.
  const before = new Map([[entry, new Set()]]);
  const changed = new Set([entry]);
  for (const start of changed) {
    changed.delete(start);
    const { modules, later } = parts.get(start);
    const after = new Set([...before.get(start), ...modules]);
    for (const next of later) {
      if (next === entry) continue;
      const known = before.get(next);
      const common = known ? intersection(known, after) : after;
      if (known?.size === common.size) continue;
      before.set(next, common);
      changed.add(next);
    }
  }

  return [...parts].map(([start, { modules }]) => ({
    start,
    modules: new Set([...modules].filter((module) => !before.get(start).has(module))),
  }));
}

/**
 * Makes the browser build load a screen's code with the screen. The bundler's own way moves all
 * that two screens share into one file, which the page then loads before its first text, so that
 * start-up would grow with every screen. Here shared modules come with each screen that needs them;
 * the module registry keeps the first copy.
 */
function loadSharedCodeLate() {
  const original = serializer.graphToSerialAssetsAsync;
  serializer.graphToSerialAssetsAsync = async (config, settings, ...bundle) => {
    const [entryFile, preModules, graph, options] = bundle;
    if (!settings.splitChunks) return original(config, settings, ...bundle);

    const chunks = new Set();
    const chunksByPath = new Map();
    for (const { start, modules } of split(graph.dependencies.get(entryFile), graph)) {
      if (modules.size === 0) continue;
      const isEntry = start.path === entryFile;
      // Named by its whole path, such as phone-albums-Album.
      const place = relative(options.projectRoot, start.path).split(sep).join('-');
      const name = join(options.projectRoot, place);
      const chunk = new serializer.Chunk(name, [start], graph, options, !isEntry, false, isEntry);
      chunk.deps = modules;
      if (isEntry) chunk.preModules = new Set(preModules);
      chunks.add(chunk);
    }
    for (const chunk of chunks) {
      for (const start of chunk.entries) {
        if (chunk.deps.has(start)) chunksByPath.set(start.path, chunk);
      }
    }
    for (const chunk of chunks) {
      for (const { path } of chunk.deps) if (!chunksByPath.has(path)) chunksByPath.set(path, chunk);
    }

    const filenamesByChunk = precomputeChunkFilenames({
      chunks,
      chunksByPath,
      serializerConfig: config.serializer,
      recomputeChunkNames: Boolean(options.serializerOptions?.exporting),
    });
    const scripts = await Promise.all(
      [...chunks].map((chunk) =>
        chunk.serializeToAssetsAsync(config.serializer, chunksByPath, filenamesByChunk, settings),
      ),
    );
    // Given no entry, the original lists the pictures and styles alone.
    const { artifacts, assets } = await original(config, settings, '', preModules, graph, options);
    return { artifacts: [...scripts.flat(), ...artifacts], assets };
  };
}

module.exports = { loadSharedCodeLate, split };
