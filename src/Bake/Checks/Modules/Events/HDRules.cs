/*
 * Checks the common part of an event, whatever modules it runs: links in the written tables first,
 * then the loaded config through FaultOf, which tests the cycle, the module names and the tasks in
 * turn and reports the first fault.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>A common event has a window, a content for each run, modules that exist and tasks that can be done.</summary>
internal sealed class HDRules : ContentRules
{
    protected override void Check()
    {
        Need("hd.config.*.name", "hd.config.*.open", "hd.config.*.cycle");
        Link("hd.config.*.content.*.storePackList.*", "store.config");

        Judge("hd.config", HDDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(HDConfig config)
    {
        // An empty cycle is refused as well, since it would name no content for any run.
        if (config.cycle.list.Count == 0 || config.cycle.list.Exists(id => config.getConfig(id) == null))
            return "its cycle must name contents that it has";
        if (config.activeModule.Find(static module => HDSection.Of(module) == null) is { } unknown)
            return $"there is no module '{unknown}'";
        // Looks through the tasks of all contents, not only those in the cycle. A type of 0 counts
        // as unknown.
        return config.configList.SelectMany(static content => content.tasks.Values)
            .FirstOrDefault(static task => task.type == 0 || task.list.Count == 0) is { } broken
            ? $"task {broken.id} needs a known type and a step"
            : null;
    }
}
