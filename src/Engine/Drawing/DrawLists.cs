using System.Runtime.InteropServices;

namespace Engine.Drawing;

/// <summary>Knows all enabled renderers and groups, and puts each into the list in which it is sorted.</summary>
internal static class DrawLists
{
    private static readonly List<Sorted> All = [];

    /// <summary>Everything that the cameras draw: whatever is in no group and not shown by a screen.</summary>
    public static DrawList Scene { get; private set; } = new();

    public static void Add(Sorted thing)
    {
        thing.IndexInAll = All.Count;
        All.Add(thing);
    }

    public static void Remove(Sorted thing)
    {
        var last = All[^1];
        All[thing.IndexInAll] = last;
        last.IndexInAll = thing.IndexInAll;
        All.RemoveAt(All.Count - 1);
        thing.List = null;
    }

    /// <summary>Called once before drawing: puts every item into the right list and every list in order.</summary>
    public static void Refresh()
    {
        foreach (var thing in CollectionsMarshal.AsSpan(All))
        {
            var list = ListFor(thing);
            if (thing.List == list)
                continue;

            thing.List = list;
            list.Add(thing);
        }

        Scene.Repair();
        SceneObjectView.RepairAll();
        foreach (var thing in CollectionsMarshal.AsSpan(All))
        {
            if (thing is SortingGroup group)
                group.Members.Repair();
        }
    }

    public static void Reset()
    {
        All.Clear();
        Scene = new DrawList();
    }

    private static DrawList ListFor(Sorted thing)
    {
        // A sorting group belongs to the list around it, not to its own.
        var at = thing is SortingGroup ? thing.Transform.Parent : thing.Transform;
        for (; at != null; at = at.Parent)
        {
            if (at.Owner.DrawList is { } list)
                return list;
        }

        return Scene;
    }
}
