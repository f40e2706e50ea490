using System.Numerics;

namespace Engine.Collision;

/// <summary>Two touching colliders, and which of them have been told.</summary>
internal struct Pair
{
    public Collider Older;
    public Collider Younger;
    public long OlderEnabling;
    public long YoungerEnabling;
    public bool OlderTold;
    public bool YoungerTold;
    public bool IsTrigger;
    public int PointCount;
    public Vector2 First;
    public Vector2 Second;

    /// <summary>Whether it is the same contact: neither collider was disabled and enabled in between.</summary>
    public readonly bool IsSameAs(in Pair other) => OlderEnabling == other.OlderEnabling && YoungerEnabling == other.YoungerEnabling;
}

/// <summary>
/// All touching pairs of one step, sorted by the number of the younger collider and then of the older one, so that the same
/// battle always reports its hits in the same order.
/// </summary>
internal sealed class Pairs
{
    private Pair[] pairs = new Pair[256];
    private ulong[] keys = new ulong[256];
    private int[] order = new int[256];
    private int noted;

    public int Count { get; private set; }

    public ref Pair this[int index] => ref pairs[order[index]];

    public ulong KeyOf(int index) => keys[index];

    public ref Pair Add(Collider a, Collider b)
    {
        if (noted == pairs.Length)
        {
            Array.Resize(ref pairs, noted * 2);
            Array.Resize(ref keys, noted * 2);
            Array.Resize(ref order, noted * 2);
        }

        var (older, younger) = a.Number < b.Number ? (a, b) : (b, a);
        keys[noted] = (ulong)younger.Number << 32 | older.Number;
        order[noted] = noted;
        ref var pair = ref pairs[noted++];
        (pair.Older, pair.Younger) = (older, younger);
        (pair.OlderEnabling, pair.YoungerEnabling) = (older.EnabledAs, younger.EnabledAs);
        return ref pair;
    }

    public void Sort()
    {
        Array.Sort(keys, order, 0, noted);

        // Colliders of several pieces may touch several times; that counts as one contact.
        Count = 0;
        for (var i = 0; i < noted; i++)
        {
            if (Count > 0 && keys[Count - 1] == keys[i])
            {
                ref var first = ref this[Count - 1];
                if (first.PointCount == 1 && pairs[order[i]].PointCount > 0)
                    (first.PointCount, first.Second) = (2, pairs[order[i]].First);
                continue;
            }

            (keys[Count], order[Count]) = (keys[i], order[i]);
            Count++;
        }
    }

    public void Clear()
    {
        Array.Clear(pairs, 0, noted);
        Count = noted = 0;
    }
}
