/*
 * Supplies the chest event's window with its rules text and its pages. MakePage picks the page by
 * module name: tasks, the chest itself, or the packs listed in the config. An unknown name is
 * logged and yields null.
 */
using ChestHDUI;

namespace Game.Events;

/// <summary>The event with the snowed-in chests.</summary>
public sealed class ChestHDWindow(ChestHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override string? Rules => data.config.Rules;

    protected override EventPage? MakePage(string module)
    {
        switch (module)
        {
            case HDModule.Task:
                return TaskPage();
            case HDModule.Chest:
                return ChestHDChestNode.CreateInstance();
            case HDModule.Store:
                return StorePage(data.config.packList);
            default:
                Log.Error($"不存在的ChestHDModule:{module}");
                return null;
        }
    }
}
