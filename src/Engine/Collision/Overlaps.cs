using System.Runtime.InteropServices;

namespace Engine.Collision;

/// <summary>
/// Finds the overlapping colliders of which at least one is a trigger: nearly every hit of a battle. The field is long, so the
/// colliders are kept sorted from left to right, and each is compared only with those that begin before it ends.
/// </summary>
internal static class Overlaps
{
    private static readonly List<Entry> FromLeftToRight = [];

    public static void Add(Piece piece)
    {
        if (piece.IsListed)
            return;

        piece.IsListed = true;
        FromLeftToRight.Add(new Entry { Piece = piece });
    }

    public static void Find()
    {
        var entries = Refresh();
        Sort(entries);
        for (var i = 0; i < entries.Length; i++)
        {
            ref readonly var entry = ref entries[i];
            for (var j = i + 1; j < entries.Length && entries[j].Left <= entry.Right; j++)
            {
                ref readonly var other = ref entries[j];
                if ((entry.Touches & other.Layer) != 0 && entry.Bottom <= other.Top && other.Bottom <= entry.Top
                    && entry.Piece.Owner.MayTouch(other.Piece.Owner) && entry.Piece.Touches(other.Piece))
                    Contacts.Note(entry.Piece.Owner, other.Piece.Owner);
            }
        }
    }

    public static void Forget() => FromLeftToRight.Clear();

    /// <summary>Drops the pieces of destroyed colliders and reads the positions of the others.</summary>
    private static Span<Entry> Refresh()
    {
        var entries = CollectionsMarshal.AsSpan(FromLeftToRight);
        var count = 0;
        foreach (ref readonly var entry in entries)
        {
            var piece = entry.Piece;
            if (piece.IsOutdated || !piece.Owner.IsWorking)
            {
                piece.IsListed = false;
                continue;
            }

            var layer = piece.Owner.Owner.Layer;
            entries[count++] = new Entry
            {
                Piece = piece,
                Left = piece.Min.X,
                Right = piece.Max.X,
                Bottom = piece.Min.Y,
                Top = piece.Max.Y,
                Layer = piece.IsEmpty ? 0 : 1 << layer,
                Touches = piece.IsEmpty ? 0 : Physics.LayersTouchedBy(layer),
            };
        }

        FromLeftToRight.RemoveRange(count, FromLeftToRight.Count - count);
        return entries[..count];
    }

    /// <summary>Insertion sort: nothing moves far in one step, so the order is nearly right already.</summary>
    private static void Sort(Span<Entry> entries)
    {
        for (var i = 1; i < entries.Length; i++)
        {
            if (entries[i - 1].Left <= entries[i].Left)
                continue;

            var entry = entries[i];
            var at = i;
            for (; at > 0 && entries[at - 1].Left > entry.Left; at--)
                entries[at] = entries[at - 1];
            entries[at] = entry;
        }
    }

    private struct Entry
    {
        public Piece Piece;
        public float Left;
        public float Right;
        public float Bottom;
        public float Top;
        public int Layer;
        public int Touches;
    }
}
