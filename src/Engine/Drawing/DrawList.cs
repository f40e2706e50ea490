using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Renderers and groups in drawing order. The order is kept from frame to frame and repaired, since usually only the fighters'
/// heights have changed.
/// </summary>
internal sealed class DrawList
{
    private Item[] items = new Item[16];
    private int count;
    private int sorted;

    public ReadOnlySpan<Item> Items => items.AsSpan(0, count);

    /// <summary>The item is drawn from the next <see cref="Repair"/> on, which also drops items that were disabled.</summary>
    public void Add(Sorted thing)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        items[count++] = new Item { Thing = thing, EnabledAs = thing.EnabledAs };
    }

    public void Repair()
    {
        var kept = 0;
        var inOrder = 0;
        for (var i = 0; i < count; i++)
        {
            var item = items[i];
            // An item that was disabled and enabled again has a second entry further on.
            if (item.Thing.List != this || item.Thing.EnabledAs != item.EnabledAs)
                continue;

            item.Refresh();
            items[kept++] = item;
            if (i < sorted)
                inOrder = kept;
        }

        Array.Clear(items, kept, count - kept);
        count = kept;
        if (count - inOrder > 64 || !SortNearlySorted())
            items.AsSpan(0, count).Sort(new BackToFront());
        sorted = count;
    }

    /// <summary>Returns false when too much has moved: then sorting anew is cheaper.</summary>
    private bool SortNearlySorted()
    {
        var movesLeft = count * (BitOperations.Log2((uint)count) + 2);
        for (var i = 1; i < count; i++)
        {
            if (!items[i].IsBehind(items[i - 1]))
                continue;

            var item = items[i];
            var at = i;
            do
            {
                items[at] = items[at - 1];
                at--;
            }
            while (at > 0 && item.IsBehind(items[at - 1]));
            items[at] = item;
            movesLeft -= i - at;
            if (movesLeft < 0)
                return false;
        }

        return true;
    }

    private readonly struct BackToFront : IComparer<Item>
    {
        public int Compare(Item a, Item b) => a.IsBehind(b) ? -1 : b.IsBehind(a) ? 1 : 0;
    }

    internal struct Item
    {
        public Sorted Thing;
        public long EnabledAs;
        private long rank;
        private float height;

        public void Refresh()
        {
            rank = (long)Thing.LayerPlace << 32 | (uint)(Thing.SortingOrder ^ int.MinValue);
            height = Thing.Transform.ToWorld.M32 + ((Thing as SortingGroup)?.DrawnAside.Y ?? 0);
        }

        public readonly bool IsBehind(in Item other)
        {
            if (rank != other.rank)
                return rank < other.rank;

            return height == other.height ? EnabledAs < other.EnabledAs : height > other.height;
        }
    }
}
