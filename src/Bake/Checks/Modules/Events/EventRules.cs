/*
 * Finds live events by their shape instead of by a list of modules, then checks what they name.
 * Two sets are built first, the packages under ui and the fids of resources in the object table,
 * and each candidate path is tested against them. A new module is therefore covered without a
 * change here, as long as its events have an appearance.
 */
using Game.Meta;

namespace Bake.Checks;

/// <summary>
/// The window, condition, packs and points that a live event names exist, whichever module it is in. An event with an unknown window would always
/// be open.
/// </summary>
internal sealed class EventRules : ContentRules
{
    protected override void Check()
    {
        var packages = Tables.Folder.Folders("ui");
        var resources = Tables.At("object.config.*").Where(static row => row["type"]?.AsText() == "resource")
            .Select(static row => row["fid"]?.AsWhole()).ToHashSet();
        // An event may be the module itself or a row under "config" or "configs", so three paths
        // are tried for each module.
        foreach (var path in Tables.Modules.SelectMany(module => new[] { $"{module}", $"{module}.config.*", $"{module}.configs.*" }))
        {
            // The appearance marks an event. Other tables may use the same keys in another sense
            // and are left out.
            if (Tables.At($"{path}.appearance").Count == 0)
                continue;

            Link($"{path}.open", "open.config");
            Link($"{path}.openId", "open.config");
            Link($"{path}.unlockId", "unlockSystem.config");
            Link($"{path}.packList.*", "store.config");
            foreach (var (name, at) in Tables.Named($"{path}.appearance.packageName").Where(package => !packages.Contains(package.Name)))
                Refuse(at, $"there is no package content/ui/{name}");
            foreach (var (name, at) in Tables.Named($"{path}.resourceType"))
            {
                // Existence is tested first, so an unknown fid gets one message and not also the
                // one about the button.
                if (!resources.Contains(at.AsWhole()))
                    Refuse(at, $"no resource of the object table has the fid {name}");
                else if (!Resource.isHDPoint((int)at.AsWhole()))
                    Refuse(at, $"resource {name} isn't in Resource.HDPointResource: it would not fly to the events' button");
            }
        }
    }
}
